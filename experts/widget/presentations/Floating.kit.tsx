/*
 * Shows the floating widget in boxes of three heights. The last two use `FlyoutWithLauncher`
 * directly, so the window's size can't turn them into the bar.
 */
import { View } from 'react-native';
import { Floating, FlyoutWithLauncher } from './Floating';
import { sampleWidget } from './sampleWidget';

export default {
  'in a small window': (
    <View style={{ height: 120 }}>
      <Floating {...sampleWidget()} />
    </View>
  ),
  'in a large window': (
    <View style={{ height: 420 }}>
      <FlyoutWithLauncher {...sampleWidget()} />
    </View>
  ),
  'nobody available': (
    <View style={{ height: 300 }}>
      <FlyoutWithLauncher {...sampleWidget(null)} />
    </View>
  ),
};

/*
 * Shows the bar twice in a low box: with the sample expert, and still loading with no expert yet.
 */
import { View } from 'react-native';
import { MobileBar } from './MobileBar';
import { sampleWidget } from './sampleWidget';

export default {
  'with an expert': (
    <View style={{ height: 120 }}>
      <MobileBar {...sampleWidget()} />
    </View>
  ),
  loading: (
    <View style={{ height: 120 }}>
      <MobileBar {...sampleWidget(null)} loadingInitialData />
    </View>
  ),
};

/*
 * Samples of the emoji keyboard in boxes of fixed height, which give its `flex: 1` a space to
 * fill. The second one divides 340 points into eight columns, so its cells are 42.5 wide.
 */
import { View } from 'react-native';
import { authSource, nothing } from '../kitSamples';
import { EmojiInput } from './EmojiInput';

export default {
  'with animated emoji': (
    <View style={{ height: 360 }}>
      <EmojiInput
        onEmojiSelected={nothing}
        environment="dev"
        authSource={authSource}
        defaultFrequentlyUsedEmoji={['heart', 'tada', '+1', 'partyparrot']}
      />
    </View>
  ),
  'without search': (
    <View style={{ height: 240 }}>
      <EmojiInput
        onEmojiSelected={nothing}
        environment="dev"
        authSource={authSource}
        showAnimatedEmojis={false}
        enableSearch={false}
        width={340}
        numColumns={8}
      />
    </View>
  ),
};

/*
 * Sample grids of emoji cells, one with the whole animated set and one with the first eight flags,
 * all sharing one look and one press handler.
 */
import { View } from 'react-native';
import { authSource, nothing } from '../kitSamples';
import { animatedEmojiLib } from './animatedEmojis';
import { EmojiCell } from './EmojiCell';
import { emojisByCategory } from './emojiRows';

/**
 * Without `as const` the values would widen to `string`, which the style types reject.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap' } as const;
const cell = { width: 64, height: 64 };
const look = { onPress: nothing, size: 48, authSource, environment: 'dev', style: cell };

export default {
  animated: (
    <View style={row}>
      {Object.values(animatedEmojiLib).map((emoji) => (
        <EmojiCell key={emoji.key} data={emoji} {...look} />
      ))}
    </View>
  ),
  characters: (
    <View style={row}>
      {emojisByCategory.flags.slice(0, 8).map((emoji) => (
        <EmojiCell key={emoji.lib.short_name} data={emoji} {...look} />
      ))}
    </View>
  ),
};

/*
 * Shows the whole icon set twice, large in the theme's colour and at the default size in a fixed
 * one. The names come from the font selection, so a new glyph appears here by itself.
 */
import { View } from 'react-native';
import { AppColors } from '@/common/theme';
import { CustomIcon, IconSize, isGlyphName } from './CustomIcon';
import selection from './selection.json';

/**
 * The filter also narrows plain strings to `GlyphName`, which `CustomIcon` requires.
 */
const glyphs = selection.icons.map(({ properties }) => properties.name).filter(isGlyphName);
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } as const;

export default {
  "in the theme's colour": (
    <View style={row}>
      {glyphs.map((name) => (
        <CustomIcon key={name} name={name} size={IconSize.large} />
      ))}
    </View>
  ),
  'small, in a given colour': (
    <View style={row}>
      {glyphs.map((name) => (
        <CustomIcon key={name} name={name} color={AppColors.text.dark} />
      ))}
    </View>
  ),
};

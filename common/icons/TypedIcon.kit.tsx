/*
 * Shows the typed icons in their three sizes, the last row with a colour that overrides the
 * theme's. The types are read from `IconType`, so a new one appears here unless its name ends in
 * "Tab".
 */
import { View } from 'react-native';
import { AppColors } from '@/common/theme';
import { IconType, TypedIcon } from './TypedIcon';

// The tab types render nothing.
const types = Object.entries(IconType).flatMap(([name, type]) => (name.endsWith('Tab') ? [] : [type]));
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 16 } as const;

/**
 * The first sample passes no size flag, because small is what `TypedIcon` falls back to.
 */
export default {
  small: (
    <View style={row}>
      {types.map((type) => (
        <TypedIcon key={type} type={type} />
      ))}
    </View>
  ),
  medium: (
    <View style={row}>
      {types.map((type) => (
        <TypedIcon key={type} type={type} medium />
      ))}
    </View>
  ),
  'large, in a given colour': (
    <View style={row}>
      {types.map((type) => (
        <TypedIcon key={type} type={type} large tintColor={AppColors.text.dark} />
      ))}
    </View>
  ),
};

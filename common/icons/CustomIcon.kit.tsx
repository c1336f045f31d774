import { View } from 'react-native';
import { AppColors } from '@/common/theme';
import { CustomIcon, CustomIconName, IconSize } from './CustomIcon';

const glyphs = Object.values(CustomIconName).filter((name) => name !== CustomIconName.kwicon);
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 16 } as const;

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

/*
 * Sample elements of the small icon button with each kind of icon: a glyph by name, an image and a
 * drawing.
 */
import { View } from 'react-native';
import { CustomIconName } from '@/common/icons';
import { CommonImages } from '@/common/images';
import { AppColors } from '@/common/theme';
import { SmallIconButton } from './iconButtons';

/**
 * The wide gap and padding leave room around each button for a touch area that is larger than its
 * picture.
 */
const row = { flexDirection: 'row', alignItems: 'center', gap: 40, padding: 20 } as const;
const { buttons, pillarsOutlined } = CommonImages;

/**
 * None of the samples shows text, so each carries an accessibilityLabel.
 */
export default {
  'a glyph, a picture, a drawing': (
    <View style={row}>
      <SmallIconButton accessibilityLabel="More" iconName={CustomIconName.add_circle_outline} />
      <SmallIconButton accessibilityLabel="Close" icon={buttons.close} color={AppColors.ovraBlue} />
      <SmallIconButton accessibilityLabel="Sleep" IconComponent={pillarsOutlined.sleep} />
    </View>
  ),
  'small ones reach beyond their picture': (
    <View style={row}>
      <SmallIconButton accessibilityLabel="Close" icon={buttons.close} size={16} resizeMode="contain" />
    </View>
  ),
  disabled: (
    <View style={row}>
      <SmallIconButton accessibilityLabel="Close" icon={buttons.close} disabled />
    </View>
  ),
};

/*
 * Sample elements of the medium icon button with an image and with a drawing, and disabled.
 */
import { View } from 'react-native';
import { CommonImages } from '@/common/images';
import { AppColors } from '@/common/theme';
import { MediumIconButton } from './iconButtons';

const row = { flexDirection: 'row', gap: 16 } as const;
const { buttons, pillarsOutlined } = CommonImages;

/**
 * These buttons show no text, so each sample needs an accessibilityLabel to be announced by name.
 */
export default {
  'a picture, a drawing': (
    <View style={row}>
      <MediumIconButton accessibilityLabel="Send" icon={buttons.send} color={AppColors.ovraBlue} />
      <MediumIconButton accessibilityLabel="Activity" IconComponent={pillarsOutlined.activity} />
    </View>
  ),
  disabled: (
    <View style={row}>
      <MediumIconButton accessibilityLabel="Send" icon={buttons.send} color={AppColors.ovraBlue} disabled />
    </View>
  ),
};

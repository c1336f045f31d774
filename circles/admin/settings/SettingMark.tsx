/*
 * Draws a check or a cross for a setting and describes it in words to screen readers, since the
 * icon alone carries no text.
 */
import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { View } from 'react-native';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';

/**
 * `setting` appears in both the spoken label and the test ID, so changing its wording changes
 * both.
 */
type Props = { setting: string; isOn: boolean };

/** Whether a setting is on. */
export const SettingMark = ({ setting, isOn }: Props) => (
  <View
    role="img"
    accessibilityLabel={
      isOn
        ? t('a510cc09fc0709343c07ae5aadeca862', { defaultValue: '{{setting}} enabled', setting })
        : t('c2c46626d40dbc21fe05cb91868614ab', { defaultValue: '{{setting}} disabled', setting })
    }
    testID={`${setting}-${isOn ? 'checked' : 'exed'}`}
  >
    {isOn ? <Check size={20} color={AppColors.ovraBlue} /> : <X size={20} color={AppColors.text.light} />}
  </View>
);

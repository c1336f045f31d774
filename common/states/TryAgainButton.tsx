import { StyleSheet, Text } from 'react-native';
import { AppColors } from '@/common/theme/AppColors';
import { textStyles } from '@/common/theme/typography';
import { t } from '@/core/i18n';
import { Touchable, type TouchableProps } from '@/platform/views/touchable';

type Props = Pick<TouchableProps, 'style'> & { onPress: () => void };

/** The shared "Try Again" button. It has its own background, so that it is legible on light screens and dark tiles. */
export const TryAgainButton = ({ onPress, style }: Props) => (
  <Touchable accessibilityRole="button" hitSlop={4} onPress={() => onPress()} style={[styles.button, style]}>
    <Text style={styles.title}>{t('Try Again')}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    minHeight: 36,
    paddingHorizontal: 20,
    justifyContent: 'center',
    borderRadius: 18,
    borderWidth: 1.5,
    borderColor: AppColors.ovraBlue,
    backgroundColor: AppColors.white,
  },
  title: { ...textStyles.semibold, fontSize: 15, color: AppColors.text.dark },
});

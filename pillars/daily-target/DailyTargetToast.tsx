/*
 * Wraps a translated congratulation in a toast that takes a swipe threshold of 30. The caller's
 * props are spread after that value, so a caller can replace it as well as add options of its own.
 */
import { StyleSheet, View } from 'react-native';
import { AppColors, fontWeights, P1, ZQSpacing } from '@/common/theme';
import { Toast, type ToastProps } from '@/common/toast';
import { t } from '@/core/i18n';

export const DailyTargetToast = (props: ToastProps) => (
  <Toast swipeThreshold={30} {...props}>
    <View style={styles.box}>
      <P1 onDark style={styles.text}>
        {t('Wahoo - you hit your daily target!')} 💥
      </P1>
    </View>
  </Toast>
);

const styles = StyleSheet.create({
  box: { maxWidth: 320, padding: ZQSpacing.l, borderRadius: 12, backgroundColor: AppColors.neutral },
  text: { ...fontWeights.bold, textAlign: 'center' },
});

/*
 * Provides a toast that confirms a copied link, and the function that puts it on the toast host.
 */
import { StyleSheet, View } from 'react-native';
import { AppColors, B1, Padding } from '@/common/theme';
import { Toast, type ToastProps, toastHost } from '@/common/toast';
import { t } from '@/core/i18n';

/**
 * The incoming props are spread last, so a swipeThreshold among them would replace the 30.
 */
const LinkCopiedToast = (props: ToastProps) => (
  <Toast swipeThreshold={30} {...props}>
    <View style={styles.box}>
      <B1 onDark>
        {t('f894a8f80a2718e1f6d9d486c808b226', { defaultValue: 'This link has been copied' }).toLocaleUpperCase()}
      </B1>
    </View>
  </Toast>
);

/**
 * Returns nothing to wait for; the toast closes by itself after its delay.
 */
export const showLinkCopiedToast = () =>
  void toastHost.add(<LinkCopiedToast />, {
    toastOptions: {
      autoClose: true,
      delayBeforeShowing: 100,
      moveInDuration: 300,
      delayBeforeClose: 2000,
      moveOutDuration: 300,
    },
  });

const styles = StyleSheet.create({
  box: { padding: Padding.standard, borderRadius: 12, backgroundColor: AppColors.neutral },
});

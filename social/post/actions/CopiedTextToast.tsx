/*
 * Shows a toast with the message that text was copied, in a rounded box.
 */
import { StyleSheet, Text, View } from 'react-native';
import { borderRadius, colors, fontWeight, spacing } from '@/common/social-ui';
import { Toast, type ToastProps } from '@/common/toast';
import { t } from '@/core/i18n';

/**
 * The swipe threshold stands before the spread, so a caller's own value replaces it. The children
 * are fixed here.
 */
export const CopiedTextToast = (props: ToastProps) => (
  <Toast swipeThreshold={30} {...props}>
    <View style={styles.box}>
      <Text style={styles.text}>{t('This text has been copied 👍')}</Text>
    </View>
  </Toast>
);

const styles = StyleSheet.create({
  box: { padding: spacing._4, borderRadius: borderRadius.lg, backgroundColor: colors.neutral },
  text: { color: colors.white, fontWeight: fontWeight.bold, textAlign: 'center' },
});

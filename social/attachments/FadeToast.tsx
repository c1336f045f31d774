/*
 * Draws a bar with an optional icon, a message and a close button near the bottom of the app, and
 * leaves the animation and the toast's lifetime to `Toast`. Its distance from the edge follows the
 * heights that composers report through `setComposerHeight`, so a visible toast moves when a
 * composer grows or goes away.
 */
import X from 'lucide-react-native/icons/x';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { getNavBarHeight } from '@/common/helpers';
import { borderRadius, colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';
import { type HostedToastProps, Toast, type ToastHandle } from '@/common/toast';
import { t } from '@/core/i18n';
import { useComposerHeight } from './composerHeight';

/**
 * `id` and `removeToast` come with the hosted props. The close button needs them: without
 * `removeToast`, pressing it does nothing.
 */
export type FadeToastProps = HostedToastProps & {
  toastMessage: string;
  LeftIcon?: ReactNode;
  ref?: Ref<ToastHandle>;
};

/**
 * Whatever isn't drawn here stays in `toast` and goes on to `Toast`, including `ref`, so a
 * caller's ref gets the handle of the inner toast. The larger of the two heights counts: with a
 * navigation bar of 50 and a composer of 80 the bar sits at 80, and without a composer, whose
 * height is then 0, at 50.
 */
export function FadeToast({ toastMessage, LeftIcon, ...toast }: FadeToastProps) {
  // The bar's width is set from the window, less `spacing._3` on either side. The hook renders
  // again when the window changes, for example on rotation.
  const { width } = useWindowDimensions();
  // Above the text field, in which the user may already be writing the next comment.
  const bottom = Math.max(getNavBarHeight(), useComposerHeight());
  return (
    <Toast
      {...toast}
      animationType="fade"
      origin="bottom"
      // Anchored to the app's bottom edge rather than the window's, so that the keyboard doesn't cover it.
      containerStyle={{ height: 'auto', bottom }}
    >
      <View style={[styles.bar, { width: width - 2 * spacing._3 }]}>
        {LeftIcon}
        <Text style={styles.message}>{toastMessage}</Text>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={t('close-fade-toast-button', { defaultValue: 'Close toast' })}
          hitSlop={spacing._3}
          onPress={() => toast.removeToast?.(toast.id ?? '')}
        >
          <X size={20} color={colors.white} />
        </Touchable>
      </View>
    </Toast>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing._3,
    paddingHorizontal: spacing._4,
    borderRadius: borderRadius.lg,
    backgroundColor: colors.neutral,
  },
  message: { flex: 1, color: colors.white, fontSize: fontSize.med, fontWeight: fontWeight.bold },
});

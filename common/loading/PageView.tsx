/*
 * Shows a web page with this app's own covers for loading and failure. `WebPage` decides which of
 * them is visible and supplies the `retry` function, which the failure cover passes on to its
 * button.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { AppColors, B1, ZQSpacing } from '@/common/theme';
import { t } from '@/core/i18n';
import { WebPage, type WebPageProps } from '@/platform/webPage';

/**
 * `loading` and `failure` are left out because `PageView` sets them after the spread props, so a
 * caller's values would be overwritten.
 */
interface Props extends Omit<WebPageProps, 'loading' | 'failure'> {
  loadingTestID?: string;
}

/** A page of the web that fills its place. */
export const PageView = ({ loadingTestID, ...props }: Props) => (
  <WebPage
    {...props}
    loading={<PageLoading testID={loadingTestID} />}
    failure={(retry) => <PageFailure onRetry={retry} />}
  />
);

/**
 * The spinner has no visible text, so its translated label is what tells screen readers that the
 * page is loading.
 */
export const PageLoading = ({ testID }: { testID?: string }) => (
  <View style={styles.cover} testID={testID}>
    <ActivityIndicator
      size="large"
      color={AppColors.backgroundDarkGray}
      accessibilityLabel={t('16bfbf9c462762cf1cba4134ec53c504', { defaultValue: 'Loading' })}
    />
  </View>
);

/**
 * The `alert` role lets screen readers announce the failure without the user having to find it.
 */
const PageFailure = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.cover} accessibilityRole="alert">
    <B1 style={styles.text}>
      {t('7bcbda09ae3c3aa545d484faff404c29', { defaultValue: 'This page could not be loaded.' })}
    </B1>
    <ZQButton
      type={ZQButtonType.outlined}
      size={ZQButtonSize.lg}
      title={t('d876a9fe1aecb3ffc05a5639ebe22000', { defaultValue: 'Try Again' })}
      onPress={onRetry}
    />
  </View>
);

/**
 * Both covers fill their parent absolutely, and the white background hides whatever lies beneath
 * them.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: ZQSpacing.l,
    padding: ZQSpacing.l,
    backgroundColor: AppColors.white,
  },
  text: { textAlign: 'center' },
});

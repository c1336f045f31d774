import { useTheme } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/common/loading/Spinner';
import { LoadFailure } from '@/common/states';
import { AppColors } from '@/common/theme';
import { ConnectionError } from '@/core/errors';
import { WebPage, type WebPageProps } from '@/platform/views/webPage';

interface Props extends Omit<WebPageProps, 'loading' | 'failure'> {
  loadingTestID?: string;
  /** Replaces the reload after a failure, for a URL that can be requested only once. */
  onRetry?: () => void;
}

/** A web view that fills its parent, with loading and error states. */
export const PageView = ({ loadingTestID, onRetry, ...props }: Props) => (
  <WebPage
    {...props}
    loading={<PageLoading testID={loadingTestID} />}
    failure={(retry) => (
      <Cover>
        <LoadFailure error={new ConnectionError()} onRetry={onRetry ?? retry} />
      </Cover>
    )}
  />
);

export const PageLoading = ({ testID }: { testID?: string }) => (
  <Cover testID={testID}>
    <Spinner color={AppColors.backgroundDarkGray} />
  </Cover>
);

/** In the colour of the screens, which the pages share, so that nothing flashes when they appear. */
const Cover = (props: { testID?: string; children: ReactNode }) => (
  <View {...props} style={[styles.cover, { backgroundColor: useTheme().colors.background }]} />
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

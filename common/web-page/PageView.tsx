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
      <View style={styles.cover}>
        <LoadFailure error={new ConnectionError()} onRetry={onRetry ?? retry} />
      </View>
    )}
  />
);

export const PageLoading = ({ testID }: { testID?: string }) => (
  <View style={styles.cover} testID={testID}>
    <Spinner color={AppColors.backgroundDarkGray} />
  </View>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.white,
  },
});

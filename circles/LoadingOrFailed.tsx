import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { AppColors } from '@/common/theme';

type Props = {
  /** The query needs `notifyOnNetworkStatusChange`. Without it, a retry would show no spinner. */
  loading: boolean;
  refetch: () => Promise<unknown>;
  spinnerTestID?: string;
};

/** Fills a screen until its query has returned data: with a spinner, or with the failure and a way to retry. */
export function LoadingOrFailed({ loading, refetch, spinnerTestID }: Props) {
  // Ignore the rejection: if the retry fails too, `LoadFailure` is shown again.
  const retry = () => void refetch().catch(() => undefined);
  return (
    <View style={styles.screen}>
      {loading ? <Spinner testID={spinnerTestID} /> : <LoadFailure isPart onRetry={retry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: AppColors.white },
});

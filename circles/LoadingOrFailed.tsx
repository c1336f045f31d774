import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { AppColors } from '@/common/theme';

type Props = {
  /** Of a query with `notifyOnNetworkStatusChange`. Without it, a retry would show nothing. */
  loading: boolean;
  refetch: () => Promise<unknown>;
  spinnerTestID?: string;
};

/** Fills a screen whose query hasn't returned what it shows. */
export function LoadingOrFailed({ loading, refetch, spinnerTestID }: Props) {
  // A further failure comes back as the query's state.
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

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { useAboutCircleQuery } from './aboutCircle.generated';
import type { AboutCircle } from './circleAboutPresenter';

type Props = { circleId?: string; children: (circle: AboutCircle) => ReactNode };

/** Loads the circle of an About page. */
export function LoadedAboutCircle({ circleId = '', children }: Props) {
  const { data, loading, refetch } = useAboutCircleQuery({
    variables: { id: circleId },
    notifyOnNetworkStatusChange: true,
  });
  if (data?.circle) return children(data.circle);
  // A further failure comes back as the query's state.
  const retry = () => void refetch().catch(() => undefined);
  return <View style={styles.centered}>{loading ? <Spinner /> : <LoadFailure isPart onRetry={retry} />}</View>;
}

const styles = StyleSheet.create({ centered: { flex: 1, justifyContent: 'center' } });

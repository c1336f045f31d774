import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/common/loading';
import type { ScreenProps } from '@/common/navigation';
import { LoadFailure } from '@/common/states';
import { AppColors } from '@/common/theme';
import { getAuthUserId } from '@/core/store';
import { useUserQueryQuery } from '@/graphql/mainApiDocuments.generated';
import type { CreateOrEditCircleParams } from '../../routes';
import { EditCircleLoader } from '../edit/EditCircleScreen';
import { CreateCircleScreen } from './CreateCircleScreen';

export default function CreateOrEditCircleScreen(props: ScreenProps<CreateOrEditCircleParams>) {
  const { circleId } = props.route.params ?? {};
  const { data, loading, refetch } = useUserQueryQuery({
    variables: { userId: getAuthUserId() },
    notifyOnNetworkStatusChange: true,
  });
  // A further failure comes back as the query's state.
  const retry = () => void refetch().catch(() => undefined);

  if (!data?.user)
    return <View style={styles.centered}>{loading ? <Spinner /> : <LoadFailure isPart onRetry={retry} />}</View>;
  return circleId ? (
    <EditCircleLoader {...props} circleId={circleId} currentUser={data.user} />
  ) : (
    <CreateCircleScreen {...props} currentUser={data.user} />
  );
}

const styles = StyleSheet.create({
  centered: { flex: 1, justifyContent: 'center', backgroundColor: AppColors.white },
});

import type { ScreenProps } from '@/common/navigation';
import { getAuthUserId } from '@/core/store';
import { useUserQueryQuery } from '@/graphql/mainApiDocuments.generated';
import { LoadingOrFailed } from '../../LoadingOrFailed';
import type { CreateOrEditCircleParams } from '../../routes';
import { EditCircleLoader } from '../edit/EditCircleScreen';
import { CreateCircleScreen } from './CreateCircleScreen';

export default function CreateOrEditCircleScreen(props: ScreenProps<CreateOrEditCircleParams>) {
  const { circleId } = props.route.params ?? {};
  const { data, ...query } = useUserQueryQuery({
    variables: { userId: getAuthUserId() },
    notifyOnNetworkStatusChange: true,
  });
  if (!data?.user) return <LoadingOrFailed {...query} />;
  return circleId ? (
    <EditCircleLoader {...props} circleId={circleId} currentUser={data.user} />
  ) : (
    <CreateCircleScreen {...props} currentUser={data.user} />
  );
}

import { addUserToCircleCache, type CircleDetailsParams } from '@/circles';
import type { ScreenProps } from '@/common/navigation';
import { CircleDetails } from './CircleDetails';

type Props = ScreenProps<CircleDetailsParams> & { setIsCircleLoading?: (isLoading: boolean) => void };

/** A circle's screen without a button to leave or edit it. */
export default function HomeCircleDetailsScreen({ route: { params = {} }, setIsCircleLoading }: Props) {
  return (
    <CircleDetails
      key={params.circleId}
      circleId={params.circleId ?? ''}
      circleDetailTab={params.circleDetailTab}
      circlePurpose={params.circlePurpose}
      disableMembersTab={params.disableCircleMembersTab}
      updateCacheOnJoinCircle={addUserToCircleCache}
      setIsCircleLoading={setIsCircleLoading}
    />
  );
}

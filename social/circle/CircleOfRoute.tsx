import { addUserToCircleCache, type CircleDetailsParams } from '@/circles';
import type { ScreenProps } from '@/common/navigation';
import { CircleDetails } from './CircleDetails';

type Props = Pick<ScreenProps<CircleDetailsParams>, 'route'> & { setIsCircleLoading?: (isLoading: boolean) => void };

/** The circle that a route names, without a button to leave or edit it. */
export function CircleOfRoute({ route: { params = {} }, setIsCircleLoading }: Props) {
  return (
    <CircleDetails
      // A link to another tab of the same circle only changes the parameters.
      key={`${params.circleId} ${params.circleDetailTab}`}
      circleId={params.circleId ?? ''}
      circleDetailTab={params.circleDetailTab}
      circlePurpose={params.circlePurpose}
      disableMembersTab={params.disableCircleMembersTab}
      updateCacheOnJoinCircle={addUserToCircleCache}
      setIsCircleLoading={setIsCircleLoading}
    />
  );
}

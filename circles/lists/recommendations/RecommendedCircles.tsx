import { firstPageWhileLoading } from '@/common/lists';
import { getAuthUserId } from '@/core/store';
import { reloadOnOpen } from '@/graphql/client';
import { useListCircleRecommendationsQuery } from '../queries/circleLists.generated';
import { CirclesListDetails } from '../row/CirclesListDetails';
import { useMostRecentPatientInfo } from './useMostRecentPatientInfo';

export function RecommendedCircles() {
  const { patientInfo, profileQuery } = useMostRecentPatientInfo(getAuthUserId());
  const query = useListCircleRecommendationsQuery({
    ...reloadOnOpen(),
    variables: { info: patientInfo, first: 15 },
    skip: !patientInfo,
  });
  const list = query.data?.circleRecommendations;
  const edges = firstPageWhileLoading(list?.edges ?? [], query.networkStatus, 15);
  return (
    <CirclesListDetails
      recommended
      // The recommendations need the health profile. Until it has loaded, show the state of its query, and retry that
      // one.
      query={patientInfo ? query : { ...profileQuery, fetchMore: undefined }}
      connection={list && { ...list, edges }}
    />
  );
}

import { getAuthUserId } from '@/core/store';
import { useListCircleRecommendationsQuery } from '../queries/circleLists.generated';
import { CirclesListDetails } from '../row/CirclesListDetails';
import { useMostRecentPatientInfo } from './useMostRecentPatientInfo';

export function RecommendedCircles() {
  const { patientInfo, profileQuery } = useMostRecentPatientInfo(getAuthUserId());
  const query = useListCircleRecommendationsQuery({ variables: { info: patientInfo, first: 15 }, skip: !patientInfo });
  return (
    <CirclesListDetails
      recommended
      // The recommendations need the health profile. Until it has loaded, show the state of its query, and retry that
      // one.
      query={patientInfo ? query : { ...profileQuery, fetchMore: undefined }}
      connection={query.data?.circleRecommendations}
    />
  );
}

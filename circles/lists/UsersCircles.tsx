import { getAuthUserId } from '@/core/store';
import { CirclesListDetails } from './CirclesListDetails';
import { useUserCirclesQuery } from './circleLists.generated';

export function UsersCircles() {
  const query = useUserCirclesQuery({ variables: { userId: getAuthUserId() } });
  // Joining caches a circle with too few fields, which reloads this query: keep the rows meanwhile.
  const data = query.data ?? query.previousData;
  return <CirclesListDetails query={{ ...query, fetchMore: undefined }} connection={data?.user?.circlesConnection} />;
}

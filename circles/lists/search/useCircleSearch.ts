import { reloadOnOpen } from '@/graphql/client';
import { useSearchCirclesNewQuery, useSearchCirclesQuery } from '../queries/circleLists.generated';

const pageSize = 15;

/** Searches the public circles. Only the newer query knows how many match. */
export function useCircleSearch(terms: string | undefined, usesNewQuery: boolean) {
  const options = { ...reloadOnOpen(), variables: { terms: terms ?? '', first: pageSize } };
  const classic = useSearchCirclesQuery({ ...options, skip: !terms || usesNewQuery });
  const newer = useSearchCirclesNewQuery({ ...options, skip: !terms || !usesNewQuery });
  if (!usesNewQuery) return { query: classic, connection: classic.data?.searchPublicCircles };

  const connection = newer.data?.searchCircles;
  const loaded = connection?.edges.length;
  // The server only estimates the total. But if the results don't fill the first page, their number is exact.
  const resultCount = loaded !== undefined && loaded < pageSize ? loaded : (connection?.estimatedTotal ?? loaded);
  return { query: newer, connection, resultCount };
}

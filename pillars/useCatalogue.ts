import type { Loadable } from '@/common/helpers';
import {
  type SearchCodingsQueryQuery,
  type SearchCodingsQueryQueryVariables,
  useSearchCodingsQueryQuery,
} from './codingSearch.generated';

type Catalogue = NonNullable<SearchCodingsQueryQuery['searchCodings']>;

/**
 * Loads the types of a pillar's entries, such as kinds of food. "cache-and-network" also checks for new ones each time.
 */
export function useCatalogue(
  variables: SearchCodingsQueryQueryVariables,
  fetchPolicy: 'cache-first' | 'cache-and-network',
): Loadable<{ catalogue: Catalogue }> {
  const { data, loading, error, refetch } = useSearchCodingsQueryQuery({
    variables,
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
    context: { noBatch: true },
  });
  if (data?.searchCodings) return { kind: 'ready', catalogue: data.searchCodings };
  if (loading) return { kind: 'loading' };
  // Ignore the rejection: if the retry fails too, `error` is set again.
  return { kind: 'failed', error, retry: () => void refetch().catch(() => undefined) };
}

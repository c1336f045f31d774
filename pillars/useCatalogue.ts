import type { Loadable } from '@/common/helpers';
import {
  type SearchCodingsQueryQuery,
  type SearchCodingsQueryQueryVariables,
  useSearchCodingsQueryQuery,
} from './codingSearch.generated';

type Catalogue = NonNullable<SearchCodingsQueryQuery['searchCodings']>;

/** What a pillar's entries can be of, such as kinds of food. "cache-and-network" looks for new ones each time. */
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
  // The failure comes back as `error`.
  return { kind: 'failed', error, retry: () => void refetch().catch(() => undefined) };
}

import { useMemo } from 'react';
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

type Item = { code: string | null; display: string | null };
type Level = { edges: { node: Item & { relationshipConnection?: Level | null } }[] };

const titlesIn = (level: Level | null | undefined): [code: string | null, title: string | null][] =>
  (level?.edges ?? []).flatMap(({ node }) => [[node.code, node.display], ...titlesIn(node.relationshipConnection)]);

/**
 * Returns a function that gives a stored item the title that it has in the catalogue, because the user may have changed
 * the language since. It only reads what the screen has loaded.
 */
export function useCurrentTitles(variables: SearchCodingsQueryQueryVariables) {
  const { data } = useSearchCodingsQueryQuery({ variables, fetchPolicy: 'cache-only' });
  const titles = useMemo(() => new Map(titlesIn(data?.searchCodings)), [data]);
  return <Stored extends Item>(item: Stored) => ({ ...item, display: titles.get(item.code) ?? item.display });
}

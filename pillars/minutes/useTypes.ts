import { useMemo } from 'react';
import type { Loadable } from '@/common/helpers';
import type { CodeDisplay } from '@/health';
import {
  type FullEducationContentFragment,
  type SearchCodingsQueryQueryVariables,
  useSearchCodingsQueryQuery,
} from '../codingSearch.generated';

/** What an entry can be, such as "Cardio". Its own types, such as "Running", are below it. */
export type EntryType = CodeDisplay & { educationContent: FullEducationContentFragment | null; types: EntryType[] };

type Connection = { edges: { node: Node }[] };
type Node = {
  code: string | null;
  display: string | null;
  educationContent: FullEducationContentFragment | null;
  relationshipConnection?: Connection | null;
};

/** Without a code or a title, a type can't be chosen. */
const typesIn = (connection: Connection | null | undefined): EntryType[] =>
  (connection?.edges ?? []).flatMap(({ node: { code, display, educationContent, relationshipConnection } }) =>
    code && display ? [{ code, display, educationContent, types: typesIn(relationshipConnection) }] : [],
  );

export function useTypes(
  variables: SearchCodingsQueryQueryVariables,
  fetchPolicy: 'cache-first' | 'cache-and-network',
): Loadable<{ types: EntryType[] }> {
  const { data, loading, error, refetch } = useSearchCodingsQueryQuery({
    variables,
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
    context: { noBatch: true },
  });
  const types = useMemo(() => typesIn(data?.searchCodings), [data]);
  if (data) return { kind: 'ready', types };
  if (loading) return { kind: 'loading' };
  // The failure comes back as `error`.
  return { kind: 'failed', error, retry: () => void refetch().catch(() => undefined) };
}

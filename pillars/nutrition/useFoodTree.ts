import { useState } from 'react';
import type { Loadable } from '@/common/helpers';
import { SEARCH_NUTRITION_VARS } from '../catalogues';
import { useSearchCodingsQueryQuery } from '../codingSearch.generated';
import {
  createSearchCodingsTree,
  type SearchCodingNode,
  type SearchCodingsTree,
  selectNode,
} from './searchCodingsTree';

/** The foods with the user's choice, which starts with the given one. A newer catalogue doesn't replace them. */
export function useFoodTree(
  selectedCode: string,
): Loadable<{ tree: SearchCodingsTree; select: (node: SearchCodingNode) => void; isChanged: boolean }> {
  // The pillar's own screen has loaded it.
  const { data, error, loading, refetch } = useSearchCodingsQueryQuery({
    variables: SEARCH_NUTRITION_VARS,
    notifyOnNetworkStatusChange: true,
    context: { noBatch: true },
  });
  const [tree, setTree] = useState<SearchCodingsTree>();
  const [isChanged, setIsChanged] = useState(false);
  if (!tree && data?.searchCodings) setTree(createSearchCodingsTree(data.searchCodings, selectedCode));

  function select(node: SearchCodingNode) {
    setIsChanged(true);
    setTree((shown) => shown && selectNode(shown, node));
  }
  if (tree) return { kind: 'ready', tree, select, isChanged };
  if (loading) return { kind: 'loading' };
  // The failure comes back as `error`.
  return { kind: 'failed', error, retry: () => void refetch().catch(() => undefined) };
}

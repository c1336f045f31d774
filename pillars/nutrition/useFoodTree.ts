import { useState } from 'react';
import type { Loadable } from '@/common/helpers';
import { SEARCH_NUTRITION_VARS } from '../catalogues';
import { useCatalogue } from '../useCatalogue';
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
  const foods = useCatalogue(SEARCH_NUTRITION_VARS, 'cache-first');
  const [tree, setTree] = useState<SearchCodingsTree>();
  const [isChanged, setIsChanged] = useState(false);
  if (!tree && foods.kind === 'ready') setTree(createSearchCodingsTree(foods.catalogue, selectedCode));

  function select(node: SearchCodingNode) {
    setIsChanged(true);
    setTree((shown) => shown && selectNode(shown, node));
  }
  if (tree) return { kind: 'ready', tree, select, isChanged };
  return foods.kind === 'failed' ? foods : { kind: 'loading' };
}

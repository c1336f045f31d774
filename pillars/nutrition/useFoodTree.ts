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
): Loadable<{ tree: SearchCodingsTree; select: (node: SearchCodingNode) => void }> {
  // The pillar's own screen has loaded it.
  const foods = useCatalogue(SEARCH_NUTRITION_VARS, 'cache-first');
  const [tree, setTree] = useState<SearchCodingsTree>();
  if (!tree && foods.kind === 'ready') setTree(createSearchCodingsTree(foods.catalogue, selectedCode));

  const select = (node: SearchCodingNode) => setTree((shown) => shown && selectNode(shown, node));
  if (tree) return { kind: 'ready', tree, select };
  return foods.kind === 'failed' ? foods : { kind: 'loading' };
}

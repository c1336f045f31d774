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

/**
 * The catalogue of foods with the user's choice, which starts with `selectedCode`. The catalogue stays the same while
 * the screen is open, even if a newer one arrives.
 */
export function useFoodTree(
  selectedCode: string,
): Loadable<{ tree: SearchCodingsTree; select: (node: SearchCodingNode) => void }> {
  // The screen of the pillar has already loaded it.
  const foods = useCatalogue(SEARCH_NUTRITION_VARS, 'cache-first');
  const [tree, setTree] = useState<SearchCodingsTree>();
  if (!tree && foods.kind === 'ready') setTree(createSearchCodingsTree(foods.catalogue, selectedCode));

  const select = (node: SearchCodingNode) => setTree((shown) => shown && selectNode(shown, node));
  if (tree) return { kind: 'ready', tree, select };
  return foods.kind === 'failed' ? foods : { kind: 'loading' };
}

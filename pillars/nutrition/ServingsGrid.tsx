/*
 * Shows the food categories of the catalogue as quick-add tiles, with a spinner while they load
 * and a retry if that failed. Order and images go by the English title, while the tile shows the
 * title that the catalogue returned.
 */
import { memo } from 'react';
import { Spinner } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { englishTitleOf } from '@/graphql/coding';
import { SEARCH_NUTRITION_VARS } from '../catalogues';
import { quickAddOrder } from '../entries/pillarRules';
import { QuickAddTiles } from '../sections/QuickAddTiles';
import { useCatalogue } from '../useCatalogue';
import { nutritionPillar } from './nutritionPillar';
import type { FoodNode } from './nutritionRecents';

type Props = { onAdd: (food: FoodNode) => void; disabled: boolean };

/**
 * The keys must equal what `englishTitleOf` returns. A category without a position still gets a
 * tile, which the screen tests expect at the end.
 */
const positions = { Fruits: 0, Vegetables: 1, 'Nuts/Seeds/Oils': 2 };

/** A tile for each category of foods, which adds one serving with a press. */
export const ServingsGrid = memo(function ServingsGrid({ onAdd, disabled }: Props) {
  const foods = useCatalogue(SEARCH_NUTRITION_VARS, 'cache-and-network');
  if (foods.kind === 'loading') return <Spinner testID="gridLoading" style={{ height: 120 }} />;
  if (foods.kind === 'failed') return <LoadFailure isPart onRetry={foods.retry} />;

  const categories = foods.catalogue.edges.map(({ node }) => ({ title: englishTitleOf(node), node }));
  const tiles = quickAddOrder(categories, positions).map(({ title, node }) => ({
    title: node.display ?? '',
    image: nutritionPillar.images[title],
    onPress: () => onAdd(node),
  }));
  return <QuickAddTiles tiles={tiles} disabled={disabled} />;
});

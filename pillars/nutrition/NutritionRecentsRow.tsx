/*
 * Turns recent foods into pills that add the food again when pressed. Each food first gets its
 * current title from the catalogue, so a title stored in another language is not what the user
 * sees.
 */
import { memo } from 'react';
import { t } from '@/core/i18n';
import { getInternationalizedTitleByType } from '@/graphql/coding';
import { SEARCH_NUTRITION_VARS } from '../catalogues';
import { RecentsRow } from '../recents/RecentsRow';
import { useCurrentTitles } from '../useCatalogue';
import type { FoodNode } from './nutritionRecents';

type Props = { recents: FoodNode[]; onAdd: (food: FoodNode) => void; disabled: boolean };

export const NutritionRecentsRow = memo(function NutritionRecentsRow({ recents, onAdd, disabled }: Props) {
  const withCurrentTitle = useCurrentTitles(SEARCH_NUTRITION_VARS);
  const pills = recents.map(withCurrentTitle).map((food) => {
    const display = getInternationalizedTitleByType(food.display);
    return {
      key: food.code ?? '',
      title: display,
      accessibilityLabel: t('Add recent {{display}}', { display }),
      // Passes on the food as mapped above, so it has the current title and not the stored one.
      onPress: () => onAdd(food),
    };
  });
  return <RecentsRow title={t('Add Recent Servings')} pills={pills} disabled={disabled} />;
});

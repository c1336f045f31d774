import { memo } from 'react';
import { t } from '@/core/i18n';
import { getInternationalizedTitleByType } from '@/graphql/coding';
import { RecentsRow } from '../recents/RecentsRow';
import type { FoodNode } from './nutritionRecents';

type Props = { recents: FoodNode[]; onAdd: (food: FoodNode) => void; disabled: boolean };

export const NutritionRecentsRow = memo(function NutritionRecentsRow({ recents, onAdd, disabled }: Props) {
  const pills = recents.map((food) => {
    const display = getInternationalizedTitleByType(food.display);
    return {
      key: food.code ?? '',
      title: display,
      accessibilityLabel: t('Add recent {{display}}', { display }),
      onPress: () => onAdd(food),
    };
  });
  return <RecentsRow title={t('Add Recent Servings')} pills={pills} disabled={disabled} />;
});

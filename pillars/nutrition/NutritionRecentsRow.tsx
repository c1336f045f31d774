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
      accessibilityLabel: t('93302007ea89475a0713ca5fd6eafeb4', { defaultValue: 'Add recent {{display}}', display }),
      onPress: () => onAdd(food),
    };
  });
  return (
    <RecentsRow
      title={t('3dd098fd6bfbf17e65d2fbb3374d68db', { defaultValue: 'Add Recent Servings' })}
      pills={pills}
      disabled={disabled}
    />
  );
});

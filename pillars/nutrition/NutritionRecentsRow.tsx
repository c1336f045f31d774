import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { HorizontalScroller } from '@/common/lists';
import { H5, ZQSpacing } from '@/common/theme';
import { t } from '@/core/i18n';
import { getInternationalizedTitleByType } from '@/graphql/coding';
import { SelectablePill } from '../sections/SelectablePill';
import { defaultServings } from './nutritionPillar';
import type { FoodNode } from './nutritionRecents';
import type { AddFood } from './ServingsGrid';

type Props = { recents: FoodNode[]; createObservation: AddFood; disabled: boolean };

export const NutritionRecentsRow = memo(function NutritionRecentsRow({ recents, createObservation, disabled }: Props) {
  if (recents.length === 0) return null;
  return (
    <View style={styles.section}>
      <H5 role="heading" style={styles.title}>
        {t('3dd098fd6bfbf17e65d2fbb3374d68db', { defaultValue: 'Add Recent Servings' })}
      </H5>
      <HorizontalScroller contentContainerStyle={styles.pills}>
        {recents.map((food, index) => {
          const display = getInternationalizedTitleByType(food.display);
          return (
            <SelectablePill
              key={food.code}
              testID={`ZQRecentPill${index}`}
              title={display}
              accessibilityLabel={t('93302007ea89475a0713ca5fd6eafeb4', {
                defaultValue: 'Add recent {{display}}',
                display,
              })}
              isSelected
              disabled={disabled}
              onPress={() => createObservation(defaultServings, food)}
            />
          );
        })}
      </HorizontalScroller>
    </View>
  );
});

const styles = StyleSheet.create({
  section: { marginVertical: ZQSpacing.s },
  title: { paddingHorizontal: ZQSpacing.l },
  pills: { gap: ZQSpacing.s, paddingHorizontal: ZQSpacing.l, paddingVertical: ZQSpacing.s },
});

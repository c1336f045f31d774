import { addDays } from 'date-fns/addDays';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DailyItemsHeader } from '@/common/headers';
import { useNumberFormatter, useStableCallback } from '@/common/helpers';
import { fractionSeparator } from '@/common/inputs';
import type { ScreenProps } from '@/common/navigation';
import { AppColors, H2, H4, NutritionPillarTheme, withThemeProvider, ZQSpacing } from '@/common/theme';
import { getPillarWeekEndDate, getPillarWeekStartDate } from '@/core/fasting';
import { getStartOfDate } from '@/core/format';
import { t } from '@/core/i18n';
import { PillarTypes } from '@/graphql/coding';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import type { PillarListItem } from '../entries/pillarListItems';
import { allowedToEditDataEntry, calculateTodayServings } from '../entries/pillarRules';
import { editNutritionRoute, type PillarParams } from '../routes';
import { NutritionDayList } from './NutritionDayList';
import { NutritionInfoSection } from './NutritionInfoSection';
import { NutritionRecentsRow } from './NutritionRecentsRow';
import { servingsGoal } from './nutritionPillar';
import { type FoodNode, getNutritionRecents } from './nutritionRecents';
import { useObservationHistory } from './observationHistory';
import { ServingsGrid } from './ServingsGrid';
import { useServings } from './useServings';

type ServingsItem = PillarListItem<FullObservationFragment>;

function NutritionPillarScreen({ route, navigation }: ScreenProps<PillarParams>) {
  const formatter = useNumberFormatter();
  const scrollView = useRef<ScrollView>(null);
  const [day, setDay] = useState(() => getStartOfDate(route.params?.referenceDate));
  const [graphWeek, setGraphWeek] = useState(() => getPillarWeekStartDate(day));
  const [recents, reloadRecents] = useNutritionRecents();
  const servings = useServings();

  const startDate = getPillarWeekStartDate(day);
  const [result] = useObservationHistory({
    pillarType: PillarTypes.Nutrition,
    startDate,
    endDate: getPillarWeekEndDate(day),
    primary: true,
  });
  const disabled = !allowedToEditDataEntry(day);

  function showDay(date: Date) {
    setDay(date);
    setGraphWeek(getPillarWeekStartDate(date));
  }
  const selectDay = useStableCallback(({ date }: { date: Date }) => {
    setDay(date);
    scrollView.current?.scrollTo({ y: 0, animated: false });
  });
  const add = useStableCallback((count: number, food: FoodNode) => void servings.add(count, food, day));
  const remove = useStableCallback(({ object }: ServingsItem) => void servings.remove(object));
  const edit = useStableCallback((item: ServingsItem) => navigation.push(...editNutritionRoute(item, reloadRecents)));

  return (
    <ScrollView ref={scrollView} style={styles.screen}>
      <View style={styles.day}>
        <DailyItemsHeader
          currentDate={day}
          trackingUnit={t('4349e0131288e80bbe6dc346eaaa0907', { defaultValue: 'Servings' })}
          onPrevPress={() => showDay(addDays(day, -1))}
          onNextPress={() => showDay(addDays(day, 1))}
        />
        <View style={styles.ratio}>
          <H2>{formatter.format(calculateTodayServings(result.data, day))}</H2>
          <H4 style={styles.goal}>
            {fractionSeparator()} {formatter.format(servingsGoal)}
          </H4>
        </View>
        <ServingsGrid createObservation={add} disabled={disabled} />
        <NutritionRecentsRow recents={recents} createObservation={add} disabled={disabled} />
        <NutritionDayList result={result} itemsDate={day} onDelete={remove} onEditItem={edit} disabled={disabled} />
      </View>
      <NutritionInfoSection
        itemsDate={day}
        week={graphWeek}
        onChangeWeek={setGraphWeek}
        newIndexSelected={selectDay}
        primary={graphWeek.getTime() !== startDate.getTime()}
      />
    </ScrollView>
  );
}

/** The latest foods, and a function that reads them again after a change. */
function useNutritionRecents() {
  const [recents, setRecents] = useState<FoodNode[]>([]);
  const reload = useCallback(async () => setRecents(await getNutritionRecents()), []);
  useEffect(() => void reload(), [reload]);
  return [recents, reload] as const;
}

export default withThemeProvider(NutritionPillarTheme)(NutritionPillarScreen);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  day: { borderBottomWidth: 1, borderBottomColor: AppColors.pillar.borderGray },
  ratio: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
    gap: ZQSpacing.xs,
    marginVertical: ZQSpacing.s,
  },
  goal: { color: AppColors.subtitleGray },
});

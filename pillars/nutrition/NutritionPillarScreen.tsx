/*
 * Shows one day of nutrition entries with ways to add more, and below it a weekly graph that can
 * be paged on its own. The day decides which week is loaded for the list and the total, and
 * whether adding is disabled, while `week` drives the graph. Tiles and recent foods share one
 * `add` callback, so both take the same path through `servings.add`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useStableCallback } from '@/common/helpers';
import type { ScreenProps } from '@/common/navigation';
import { AppColors, NutritionPillarTheme, withThemeProvider } from '@/common/theme';
import { t } from '@/core/i18n';
import { getPillarWeekEndDate, getPillarWeekStartDate } from '@/core/pillars';
import { PillarTypes } from '@/graphql/coding';
import { PillarDay } from '../entries/PillarDay';
import { convertObservationToItem } from '../entries/pillarListItems';
import { allowedToEditDataEntry, calculateTodayServings } from '../entries/pillarRules';
import { useShownDay } from '../entries/useShownDay';
import { useRecents } from '../recents/useRecents';
import { editNutritionRoute, type PillarParams } from '../routes';
import { AboutPillar } from '../sections/AboutPillar';
import { NutritionRecentsRow } from './NutritionRecentsRow';
import { NutritionWeekSection } from './NutritionWeekSection';
import { defaultServings, nutritionPillar } from './nutritionPillar';
import { type FoodNode, getNutritionRecents } from './nutritionRecents';
import { useObservationHistory } from './observationHistory';
import { ServingsGrid } from './ServingsGrid';
import { useServings } from './useServings';

function NutritionPillarScreen({ route, navigation }: ScreenProps<PillarParams>) {
  const { day, week, scrollView, showDay, selectDay, showWeek } = useShownDay(route.params?.referenceDate);
  const [recents, reloadRecents] = useRecents(getNutritionRecents);
  const servings = useServings();

  // Also compared below with the week of the graph. If both are the same week, the query here is
  // the primary one and the graph's is not. The comparison uses times, because two `Date` objects
  // of the same moment are not identical.
  const startDate = getPillarWeekStartDate(day);
  // The range covers the whole week of the day, so moving to another day of that week keeps the
  // same range.
  const [history] = useObservationHistory({
    pillarType: PillarTypes.Nutrition,
    startDate,
    endDate: getPillarWeekEndDate(day),
    primary: true,
  });
  const disabled = !allowedToEditDataEntry(day);
  // The grid and the row are memoized, and a callback with a new identity would render them again
  // each time the screen renders.
  const add = useStableCallback((food: FoodNode) => void servings.add(defaultServings, food, day));

  return (
    <ScrollView ref={scrollView} style={styles.screen}>
      <PillarDay
        pillar={nutritionPillar}
        day={day}
        onChangeDay={showDay}
        trackingUnit={t('Servings')}
        total={calculateTodayServings(history.data, day)}
        history={history}
        toItem={convertObservationToItem}
        onEdit={(item) => navigation.push(...editNutritionRoute(item, reloadRecents))}
        onDelete={servings.remove}
      >
        <ServingsGrid onAdd={add} disabled={disabled} />
        <NutritionRecentsRow recents={recents} onAdd={add} disabled={disabled} />
      </PillarDay>
      <AboutPillar info={nutritionPillar} />
      <NutritionWeekSection
        week={week}
        onChangeWeek={showWeek}
        selectedDay={day}
        onSelectDay={selectDay}
        primary={week.getTime() !== startDate.getTime()}
      />
    </ScrollView>
  );
}

export default withThemeProvider(NutritionPillarTheme)(NutritionPillarScreen);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.white } });

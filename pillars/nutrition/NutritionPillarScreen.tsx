import { ScrollView, StyleSheet, View } from 'react-native';
import { useStableCallback } from '@/common/helpers';
import type { ScreenProps } from '@/common/navigation';
import { AppColors, NutritionPillarTheme, withThemeProvider } from '@/common/theme';
import { getPillarWeekEndDate, getPillarWeekStartDate } from '@/core/fasting';
import { t } from '@/core/i18n';
import { PillarTypes } from '@/graphql/coding';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import type { PillarListItem } from '../entries/pillarListItems';
import { allowedToEditDataEntry, calculateTodayServings } from '../entries/pillarRules';
import { useRecents } from '../recents/useRecents';
import { editNutritionRoute, type PillarParams } from '../routes';
import { AboutPillar } from '../sections/AboutPillar';
import { DayHeader } from '../sections/DayHeader';
import { useShownDay } from '../sections/useShownDay';
import { NutritionDayList } from './NutritionDayList';
import { NutritionRecentsRow } from './NutritionRecentsRow';
import { NutritionWeekSection } from './NutritionWeekSection';
import { nutritionPillar } from './nutritionPillar';
import { type FoodNode, getNutritionRecents } from './nutritionRecents';
import { useObservationHistory } from './observationHistory';
import { ServingsGrid } from './ServingsGrid';
import { useServings } from './useServings';

type ServingsItem = PillarListItem<FullObservationFragment>;

function NutritionPillarScreen({ route, navigation }: ScreenProps<PillarParams>) {
  const { day, week, scrollView, showDay, selectDay, showWeek } = useShownDay(route.params?.referenceDate);
  const [recents, reloadRecents] = useRecents(getNutritionRecents);
  const servings = useServings();

  const startDate = getPillarWeekStartDate(day);
  const [result] = useObservationHistory({
    pillarType: PillarTypes.Nutrition,
    startDate,
    endDate: getPillarWeekEndDate(day),
    primary: true,
  });
  const disabled = !allowedToEditDataEntry(day);

  const add = useStableCallback((count: number, food: FoodNode) => void servings.add(count, food, day));
  const remove = useStableCallback(({ object }: ServingsItem) => void servings.remove(object));
  const edit = useStableCallback((item: ServingsItem) => navigation.push(...editNutritionRoute(item, reloadRecents)));

  return (
    <ScrollView ref={scrollView} style={styles.screen}>
      <View style={styles.day}>
        <DayHeader
          day={day}
          onChangeDay={showDay}
          trackingUnit={t('4349e0131288e80bbe6dc346eaaa0907', { defaultValue: 'Servings' })}
          total={calculateTodayServings(result.data, day)}
          target={nutritionPillar.target}
          isLoaded={!result.loading && !result.retry}
        />
        <ServingsGrid createObservation={add} disabled={disabled} />
        <NutritionRecentsRow recents={recents} createObservation={add} disabled={disabled} />
        <NutritionDayList result={result} itemsDate={day} onDelete={remove} onEditItem={edit} disabled={disabled} />
      </View>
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

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  day: { borderBottomWidth: 1, borderBottomColor: AppColors.pillar.borderGray },
});

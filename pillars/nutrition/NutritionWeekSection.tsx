/*
 * Loads the entries of one week and hands them to the weekly graph, together with the daily
 * target. The parent holds the week and the selected day; paging and picking a bar just report
 * back to it.
 */
import { t } from '@/core/i18n';
import { getPillarWeekEndDate } from '@/core/pillars';
import { PillarTypes } from '@/graphql/coding';
import { WeeklyMetrics } from '../history/WeeklyMetrics';
import { nutritionPillar } from './nutritionPillar';
import { useObservationHistory } from './observationHistory';

type Props = {
  /** The first day of the week. */
  week: Date;
  onChangeWeek: (week: Date) => void;
  selectedDay: Date;
  onSelectDay: (point: { date: Date }) => void;
  /** Whether no other view has loaded that week. */
  primary: boolean;
};

export function NutritionWeekSection({ week, onChangeWeek, selectedDay, onSelectDay, primary }: Props) {
  // `week` is used as the start without rounding, so a day from the middle of a week would give
  // another range than the day list has.
  const [history] = useObservationHistory({
    pillarType: PillarTypes.Nutrition,
    startDate: week,
    endDate: getPillarWeekEndDate(week),
    primary,
  });
  return (
    <WeeklyMetrics
      subtitle={t('Total Daily Servings')}
      pillarType={PillarTypes.Nutrition}
      result={history}
      targetGoal={nutritionPillar.target}
      selectedDate={selectedDay}
      newIndexSelected={onSelectDay}
      onChangeWeek={onChangeWeek}
    />
  );
}

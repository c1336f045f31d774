/*
 * Shows the minutes of each day of one week against the pillar's target. The week and the selected
 * day both belong to the caller, and a press in the graph or a change of week is reported back to
 * it.
 */
import { t } from '@/core/i18n';
import { getPillarWeekEndDate } from '@/core/pillars';
import { useProcedureHistory } from '@/health';
import { WeeklyMetrics } from '../history/WeeklyMetrics';
import type { MinutesPillar } from './minutesPillar';

type Props = {
  minutesPillar: MinutesPillar;
  /** The first day of the week. */
  week: Date;
  onChangeWeek: (week: Date) => void;
  selectedDay: Date;
  onSelectDay: (point: { date: Date }) => void;
};

export function WeekSection({ minutesPillar, week, onChangeWeek, selectedDay, onSelectDay }: Props) {
  const { pillar, target } = minutesPillar;
  // Primary without a condition; the query of the day section gives way when it covers the same
  // week.
  const history = useProcedureHistory({
    pillarType: pillar,
    startDate: week,
    endDate: getPillarWeekEndDate(week),
    primary: true,
  });
  return (
    <WeeklyMetrics
      subtitle={t('Total Minutes A Day')}
      pillarType={pillar}
      result={history}
      targetGoal={target}
      selectedDate={selectedDay}
      newIndexSelected={onSelectDay}
      onChangeWeek={onChangeWeek}
    />
  );
}

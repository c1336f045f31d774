import { addWeeks } from 'date-fns/addWeeks';
import { getPillarWeekEndDate } from '@/core/fasting';
import { t } from '@/core/i18n';
import { useProcedureHistory } from '@/health';
import { PillarWeeklyHistory } from '../history/PillarWeeklyHistory';
import { PillarSection } from '../sections/PillarSection';
import type { MinutesPillar } from './minutesPillar';

type Props = {
  minutesPillar: MinutesPillar;
  /** Its first day. */
  week: Date;
  onChangeWeek: (week: Date) => void;
  selectedDay: Date;
  onSelectDay: (point: { date: Date }) => void;
};

export function WeekSection({ minutesPillar, week, onChangeWeek, selectedDay, onSelectDay }: Props) {
  const { pillar, target } = minutesPillar;
  const history = useProcedureHistory({
    pillarType: pillar,
    startDate: week,
    endDate: getPillarWeekEndDate(week),
    primary: true,
  });
  return (
    <PillarSection
      title={t('05a2d7b8b4b575abdd2a1cfb13015624', { defaultValue: 'Weekly Metrics' }).toLocaleUpperCase()}
      subtitle={t('c8e085807431346889fe9e40b9f7fde4', { defaultValue: 'Total Minutes A Day' })}
    >
      <PillarWeeklyHistory
        pillarType={pillar}
        result={history}
        loading={history.loading}
        targetGoal={target}
        selectedDate={selectedDay}
        newIndexSelected={onSelectDay}
        onPrevPress={() => onChangeWeek(addWeeks(week, -1))}
        onNextPress={() => onChangeWeek(addWeeks(week, 1))}
      />
    </PillarSection>
  );
}

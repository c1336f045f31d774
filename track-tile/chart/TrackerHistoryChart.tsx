/*
 * Shows a tracker's daily totals for seven days and lets the user page by weeks. The range in
 * state drives everything: useTrackerValues loads its days, dayTotal reduces each day to one
 * amount, and Chart draws them. The paginator only reports how many days to move, and the range is
 * changed here, which loads the values for the new days.
 */
import { addDays } from 'date-fns/addDays';
import { endOfDay } from 'date-fns/endOfDay';
import { endOfWeek } from 'date-fns/endOfWeek';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfWeek } from 'date-fns/startOfWeek';
import { View } from 'react-native';
import { useLocalDates } from '@/common/helpers';
import { moveDays } from '../model/days';
import type { DateInterval, TrackerRecord, TrackerValuesContext } from '../model/types';
import { dayTotal } from '../model/units';
import { useTrackerValues } from '../sync/useTrackerValues';
import { Chart } from './Chart';
import type { ChartVariant } from './ChartBar';
import { TrackerHistoryChartPaginator } from './TrackerHistoryChartPaginator';

type Props = {
  metricId: string;
  tracker: TrackerRecord;
  valuesContext: TrackerValuesContext;
  target?: number;
  unit?: string;
  color?: string;
  variant?: ChartVariant;
  stepperPosition?: 'top' | 'bottom';
  dateRangeType?: DateRangeType;
};

/** A seven-day chart of a tracker, with paging to earlier weeks. */
export function TrackerHistoryChart({
  metricId,
  tracker,
  valuesContext,
  stepperPosition = 'top',
  dateRangeType = 'past7Days',
  color,
  ...look
}: Props) {
  // The range type is read only for the first range. Paging then shifts both ends by the same
  // number of days.
  const [range, setRange] = useLocalDates(() => rangeAround(new Date(), dateRangeType));
  const { trackerValues, loading, error, retry } = useTrackerValues(valuesContext, range);
  // Built once and placed above or below the chart, depending on stepperPosition.
  const stepper = (
    <TrackerHistoryChartPaginator
      range={range}
      onChangeRange={(days) => setRange((shown) => moveDays(shown, days))}
      color={color}
    />
  );
  // The rest props in look are target, unit and variant, which go to Chart untouched.
  return (
    <View>
      {stepperPosition === 'top' && stepper}
      <Chart
        {...look}
        color={color}
        range={range}
        values={trackerValues.map((day) => dayTotal(day[metricId], tracker))}
        loading={loading}
        hasError={Boolean(error)}
        onRetry={retry}
      />
      {stepperPosition === 'bottom' && stepper}
    </View>
  );
}

type DateRangeType = 'past7Days' | 'calendarWeek';

/** Seven whole days. */
function rangeAround(today: Date, type: DateRangeType): DateInterval {
  // Today and the six days before it: -6 and not -7, because today counts as one of the seven.
  if (type === 'past7Days') return { start: startOfDay(addDays(today, -6)), end: endOfDay(today) };
  // Monday to Sunday, so in the middle of a week the range includes days that are still to come.
  return { start: startOfWeek(today, { weekStartsOn: 1 }), end: endOfWeek(today, { weekStartsOn: 1 }) };
}

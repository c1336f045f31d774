import { useState } from 'react';
import { View } from 'react-native';
import { moveDays } from '../model/days';
import type { TrackerRecord, TrackerValuesContext } from '../model/types';
import { dayTotal } from '../model/units';
import { useTrackerValues } from '../sync/useTrackerValues';
import { Chart } from './Chart';
import type { ChartVariant } from './ChartBar';
import { type DateRangeType, rangeAround } from './chartRange';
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
  const [range, setRange] = useState(() => rangeAround(new Date(), dateRangeType));
  const { trackerValues, loading, error, retry } = useTrackerValues(valuesContext, range);
  const stepper = (
    <TrackerHistoryChartPaginator
      range={range}
      onChangeRange={(days) => setRange((shown) => moveDays(shown, days))}
      color={color}
    />
  );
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

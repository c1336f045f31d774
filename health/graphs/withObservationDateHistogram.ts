/*
 * Loads a measurement's history and turns it into points for a graph. The hook keeps the chosen
 * range, derives from it how finely the server groups the values, and cuts the converted points to
 * the range. The wrapper hands all this to a component as `lineGraphData`, whose
 * `onDateRangeChange` feeds the next choice back into the hook.
 */
import { startOfDay } from 'date-fns/startOfDay';
import { useMemo, useState } from 'react';
import { injectProps } from '@/core/hocs';
import { useMeasurementPreference } from '@/core/preferences';
import { codeForObservationType } from '@/graphql/coding';
import { CalendarInterval } from '@/graphql/schemaTypes.generated';
import { dateHistogram } from '../observations/dateHistogramCache';
import { dateHistogramToLineGraphData, type GraphPoint, minimizeGraphDataPoints } from './graphPoints';
import { DateRangeOptions, type GraphType, preferenceMap } from './graphSettings';

export type GraphDates = {
  /** A date, a fixed range before the end, or tabs to choose the range with. */
  startDate?: Date | DateRangeOptions | 'choose-range-size';
  endDate: Date;
};

export type LineGraphData = {
  loading: boolean;
  /**
   * Empty while loading. May begin with one point from before the range.
   */
  data: GraphPoint[];
  dateRange: DateRangeOptions;
  onDateRangeChange: (range: DateRangeOptions) => void;
};

function useLineGraphData(type: GraphType, { startDate, endDate }: GraphDates): LineGraphData {
  const [unit] = useMeasurementPreference(preferenceMap[type]);
  const [dateRange, onDateRangeChange] = useState(
    typeof startDate === 'number' ? startDate : DateRangeOptions.OneMonth,
  );
  // Half a year is fetched as daily means, shorter ranges by the minute. The week and the month
  // thus share one cached result.
  const interval = dateRange === DateRangeOptions.SixMonth ? CalendarInterval.day : CalendarInterval.minute;
  const subject = { coding: codeForObservationType(type), interval };
  const { data, loading } = dateHistogram.useQuery(subject, { context: { noBatch: true } });
  const histogram = data?.observationDateHistogram;
  // Numbers instead of dates, because useMemo compares by identity: a new but equal Date on each
  // render would redo the conversion. Rounding to the day also keeps the points while only the
  // time of `endDate` moves on.
  const endDay = startOfDay(endDate).getTime();
  const startTime = startDate instanceof Date ? startDate.getTime() : undefined;
  const points = useMemo(() => {
    if (!histogram || loading) return [];
    // A given date wins over the range. The comparison is with undefined, because 0 is a valid
    // time.
    const range = startTime === undefined ? dateRange : new Date(startTime);
    return minimizeGraphDataPoints(dateHistogramToLineGraphData(type, histogram, unit), new Date(endDay), range);
  }, [histogram, loading, type, unit, endDay, startTime, dateRange]);
  return { loading, data: points, dateRange, onDateRangeChange };
}

/** Injects the measurement's values in the user's preferred unit, and the range that they cover. */
export const withObservationDateHistogram = (type: GraphType) =>
  injectProps('WithObservationDateHistogram', (dates: GraphDates) => ({
    lineGraphData: useLineGraphData(type, dates),
  }));

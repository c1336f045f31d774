/*
 * Turns an interval into date keys, has useServerCopy load them, and returns their values in the
 * same order, with an empty object for a day that isn't loaded.
 */
import { useMemo } from 'react';
import { useToday } from '@/common/helpers';
import { datesOf, dayInterval } from '../model/days';
import type { DateInterval, TrackerValuesContext } from '../model/types';
import { useTrackTileService } from './serviceContext';
import { useServerCopy } from './useServerCopy';

/** Returns one entry for each day of the interval, which defaults to today. */
export function useTrackerValues(valuesContext: TrackerValuesContext, interval?: DateInterval) {
  const today = useToday();
  const { start, end } = interval ?? dayInterval(today);
  // Numbers, because a new interval with equal times would otherwise rebuild the dates on each
  // render.
  const [from, to] = [start.getTime(), end.getTime()];
  const dates = useMemo(() => datesOf({ start: new Date(from), end: new Date(to) }), [from, to]);
  const { values, ...request } = useServerCopy(useTrackTileService().valuesOf(valuesContext), dates);
  return { trackerValues: dates.map((date) => values[date] ?? {}), ...request };
}

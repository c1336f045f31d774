import { useCallback, useEffect, useMemo } from 'react';
import { loadingFlags, useLoaded, useToday } from '@/common/helpers';
import { withoutValue } from '../model/dayChanges';
import { dateKeysOf, dayInterval, toDateKey } from '../model/days';
import type { DateInterval, TrackerDayValues, TrackerValuesContext } from '../model/types';
import { isSaving } from './dayEditor';
import type { TrackerValuesChange } from './events';
import { useTrackTileService } from './serviceContext';

/** Applies a saved or deleted value to the days. */
function applyValuesChange(
  days: Record<string, TrackerDayValues>,
  { tracker, metricId, drop }: TrackerValuesChange,
): Record<string, TrackerDayValues> {
  const key = toDateKey(tracker.createdDate);
  // The value may have moved here from another day.
  const others = Object.fromEntries(Object.entries(days).map(([at, day]) => [at, withoutValue(day, tracker.id)]));
  if (drop) return others;
  return { ...others, [key]: { ...others[key], [metricId]: [...(others[key]?.[metricId] ?? []), tracker] } };
}

/** Returns one entry for each day of the interval, which defaults to today. */
export function useTrackerValues({ system, codeBelow }: TrackerValuesContext, interval?: DateInterval) {
  const service = useTrackTileService();
  const { fetchTrackerValues, notifier } = service;
  const today = useToday();
  const { start, end } = interval ?? dayInterval(today);
  const [from, to] = [start.getTime(), end.getTime()];

  const load = useCallback(
    () => fetchTrackerValues({ system, codeBelow }, { start: new Date(from), end: new Date(to) }),
    [fetchTrackerValues, system, codeBelow, from, to],
  );
  const { change, ...request } = useLoaded(load);
  const value = request.kind === 'ready' ? request.value : undefined;

  const isLoaded = value !== undefined;
  const refresh = useCallback(async () => {
    if (!isLoaded) return;
    await service.refreshTrackerValues({ system, codeBelow }, { start: new Date(from), end: new Date(to) });
    const days = await load();
    // The response may include an amount that is still being saved, which the tiles add to the stored one.
    if (isSaving(service)) return;
    // After midnight, the new day may have loaded meanwhile.
    change((current) => ({ ...current, ...days }));
  }, [isLoaded, service, load, change, system, codeBelow, from, to]);

  useEffect(
    () =>
      notifier.addListener('valuesChanged', (changes) => {
        const ours = changes.filter(
          ({ valuesContext }) => valuesContext.system === system && valuesContext.codeBelow === codeBelow,
        );
        if (ours.length > 0) change((days) => ours.reduce(applyValuesChange, days));
      }),
    [notifier, change, system, codeBelow],
  );

  const trackerValues = useMemo(
    () => dateKeysOf({ start: new Date(from), end: new Date(to) }).map((key) => value?.[key] ?? {}),
    [value, from, to],
  );
  return { trackerValues, refresh, ...loadingFlags(request) };
}

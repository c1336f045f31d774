import { startOfDay } from 'date-fns';
import { dayInterval, isToday, toDateKey } from '../days';
import { notifier, type TrackerValuesChange } from '../events';
import { metricKey, type TrackerRecord, type TrackerValuesContext } from '../model';
import { extractKind, toFhirResource } from '../resources';
import type { TrackTileService } from '../trackTileService';
import { convertToStoreUnit, inStoredUnit, sumOf } from '../units';

export interface DayOfTracker {
  service: TrackTileService;
  tracker: TrackerRecord;
  valuesContext: TrackerValuesContext;
  day: Date;
}

/** Smaller than any amount that can be entered: what adding fractions leaves. */
const remainder = 1e-6;

/** The day's values as they stand now. */
export async function fetchDayValues({ service, tracker, valuesContext, day }: DayOfTracker) {
  const days = await service.fetchTrackerValues(valuesContext, dayInterval(day));
  return days[toDateKey(day)]?.[metricKey(tracker)] ?? [];
}

/**
 * Brings the day's values to a total, given in the preferred unit. The first value takes the whole difference; when
 * that leaves nothing of it, it is deleted and the next one takes the rest.
 */
export async function saveDayAmount(dayOfTracker: DayOfTracker, amount: number) {
  const { service, tracker, valuesContext, day } = dayOfTracker;
  const { resourceType } = tracker;
  const metricId = metricKey(tracker);
  const values = await fetchDayValues(dayOfTracker);
  const changes: TrackerValuesChange[] = [];
  let difference = convertToStoreUnit(amount, tracker) - sumOf(values);
  try {
    for (const current of [...values, undefined]) {
      if (Math.abs(difference) < remainder) break;
      const value = (current?.value ?? 0) + difference;
      if (value > remainder) {
        const input = {
          ...service,
          tracker: inStoredUnit(tracker),
          value,
          createDate: isToday(day) ? new Date() : startOfDay(day),
          id: current?.id,
        };
        const resource = toFhirResource(resourceType, input, extractKind(current?.code.coding));
        const saved = await service.upsertTrackerResource(valuesContext, resource);
        changes.push({ valuesContext, metricId, tracker: saved });
        difference = 0;
      } else if (current) {
        if (!(await service.deleteTrackerResource(valuesContext, resourceType, current.id)))
          throw new Error('Could not delete the value');
        changes.push({ valuesContext, metricId, tracker: current, drop: true });
        difference = value;
      }
    }
  } finally {
    // What was written before a failure counts too.
    if (changes.length > 0) notifier.emit('valuesChanged', changes);
  }
}

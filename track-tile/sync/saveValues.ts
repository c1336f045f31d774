import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import { startOfDay } from 'date-fns/startOfDay';
import { resetAfterTest } from '@/platform/startup/resetAfterTest';
import { dayInterval, isToday, toDateKey } from '../model/days';
import { extractKind, toFhirResource } from '../model/fhirResources';
import {
  type Coding,
  metricKey,
  type TrackerRecord,
  type TrackerValueRecord,
  type TrackerValuesContext,
} from '../model/types';
import { convertToStoreUnit, dayTotal, inStoredUnit, sumOf } from '../model/units';
import { notifier, type TrackerValuesChange } from './events';
import type { TrackTileService } from './trackTileService';

export type DayOfTracker = {
  service: TrackTileService;
  tracker: TrackerRecord;
  valuesContext: TrackerValuesContext;
  day: Date;
};

/** Smaller than any amount that can be entered: what adding fractions leaves. */
const remainder = 1e-6;

/** The largest total of the day in the preferred unit: a duration has to end on its own day, where it is counted. */
export function largestAmountOf(tracker: TrackerRecord, day: Date) {
  if (tracker.resourceType === 'Observation') return Number.POSITIVE_INFINITY;
  const { start, end } = dayInterval(day);
  return Math.floor(differenceInSeconds(end, start) / convertToStoreUnit(1, tracker));
}

const kindOf = (value: TrackerValueRecord | undefined) => extractKind(value?.code.coding);

const entryDateOf = (day: Date) => (isToday(day) ? new Date() : startOfDay(day));

/** By metric. */
const lastChanges = new Map<string, Promise<void>>();

resetAfterTest(() => {
  lastChanges.clear();
});

/**
 * Gives `change` the day's values as all earlier changes have left them, also those of a screen that is closed by now:
 * two that began with the same empty day would both create a value.
 */
function changeDay(
  { service, tracker, valuesContext, day }: DayOfTracker,
  change: (values: TrackerValueRecord[]) => Promise<void>,
) {
  const metricId = metricKey(tracker);
  const changed = Promise.allSettled([lastChanges.get(metricId)]).then(async () => {
    const days = await service.fetchTrackerValues(valuesContext, dayInterval(day));
    await change(days[toDateKey(day)]?.[metricId] ?? []);
  });
  lastChanges.set(metricId, changed);
  return changed;
}

type NewValue = {
  /** In the stored unit. */
  value: number;
  createDate: Date;
  /** Of the value that this one replaces. */
  id?: string;
  /** What was done, such as a kind of exercise. */
  kind?: Coding;
};

/** Writes one value; the change is to be announced. */
export async function writeValue(
  { service, tracker, valuesContext }: Omit<DayOfTracker, 'day'>,
  { kind, ...newValue }: NewValue,
): Promise<TrackerValuesChange> {
  const input = { ...service, ...newValue, tracker: inStoredUnit(tracker) };
  const resource = toFhirResource(tracker.resourceType, input, kind && extractKind([kind]));
  const saved = await service.upsertTrackerResource(valuesContext, resource);
  return { valuesContext, metricId: metricKey(tracker), tracker: saved };
}

/** Deletes one value; the change is to be announced. */
export async function deleteValue(
  { service, tracker, valuesContext }: Omit<DayOfTracker, 'day'>,
  value: TrackerValueRecord,
): Promise<TrackerValuesChange> {
  if (!(await service.deleteTrackerResource(valuesContext, tracker.resourceType, value.id)))
    throw new Error('Could not delete the value');
  return { valuesContext, metricId: metricKey(tracker), tracker: value, drop: true };
}

/**
 * Brings the day's values to a total. The first value takes the whole difference; when that leaves nothing of it, it is
 * deleted and the next one takes the rest.
 */
export const saveDayAmount = (dayOfTracker: DayOfTracker, amount: number) =>
  changeDay(dayOfTracker, async (values) => {
    const createDate = entryDateOf(dayOfTracker.day);
    let difference = convertToStoreUnit(amount, dayOfTracker.tracker) - sumOf(values);
    const changes: TrackerValuesChange[] = [];
    try {
      for (const current of [...values, undefined]) {
        if (Math.abs(difference) < remainder) break;
        const value = (current?.value ?? 0) + difference;
        if (value > remainder) {
          changes.push(await writeValue(dayOfTracker, { value, createDate, id: current?.id, kind: kindOf(current) }));
          difference = 0;
        } else if (current) {
          changes.push(await deleteValue(dayOfTracker, current));
          difference = value;
        }
      }
    } finally {
      // What was written before a failure counts too.
      if (changes.length > 0) notifier.emit('valuesChanged', changes);
    }
  });

/** Raises the day to a total in one value of its own; values of a kind, from the detailed screens, stay as they are. */
export const raiseDayAmount = (dayOfTracker: DayOfTracker, amount: number) =>
  changeDay(dayOfTracker, async (values) => {
    const { tracker, day } = dayOfTracker;
    // From the rounded total that the user sees: a step adds one step, whatever minutes hide behind the hours.
    const difference = convertToStoreUnit(amount - dayTotal(values, tracker), tracker);
    if (difference <= 0) return;
    const own = values.find((value) => !kindOf(value));
    const createDate = own ? new Date(own.createdDate) : entryDateOf(day);
    const value = (own?.value ?? 0) + difference;
    notifier.emit('valuesChanged', [await writeValue(dayOfTracker, { value, createDate, id: own?.id })]);
  });

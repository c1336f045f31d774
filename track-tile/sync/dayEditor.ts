import { startOfDay } from 'date-fns/startOfDay';
import { createDelayedSaver, createListeners, createTaskQueue, type SaveState } from '@/core/async';
import { isOutcomeUnknown } from '@/core/errors';
import { isInBackground } from '@/platform/device/appState';
import {
  type AmountChange,
  combineChanges,
  largestAmountOf,
  type ValueInput,
  type Write,
  writesForDifference,
  writesForTotal,
  writesForValue,
} from '../model/dayChanges';
import { dayInterval, isToday, toDateKey } from '../model/days';
import { extractKind, toFhirResource } from '../model/fhirResources';
import { metricKey, type TrackerRecord, type TrackerValueRecord, type TrackerValuesContext } from '../model/types';
import { inStoredUnit } from '../model/units';
import type { TrackerValuesChange } from './events';
import type { TrackTileService } from './trackTileService';

export type DayOfTracker = {
  service: TrackTileService;
  tracker: TrackerRecord;
  valuesContext: TrackerValuesContext;
  day: Date;
};

/**
 * Returns the writes that lead from the day's values on the server to the wanted ones. Empty if nothing has to change.
 */
type Plan = (values: TrackerValueRecord[]) => Write[];

/**
 * After a failed write, the day is read again to see whether the server has stored it after all. This limits that read.
 */
const confirmationTimeout = 3000;

/** Reads and writes one tracker's values for one day, in the stored unit, and emits an event for each change. */
function createDayWriter({ service, tracker, valuesContext, day }: DayOfTracker) {
  const metricId = metricKey(tracker);
  const changeOf = (value: TrackerValueRecord) => ({ valuesContext, metricId, tracker: value });
  let lastRead: TrackerValueRecord[] = [];
  /** A failed write may still be stored, even some time later, so the next save can't trust the cache. */
  let isUnread = false;

  async function read() {
    const days = await service.fetchTrackerValues(valuesContext, dayInterval(day));
    lastRead = days[toDateKey(day)]?.[metricId] ?? [];
    return lastRead;
  }

  async function readFromServer() {
    const before = lastRead;
    service.forgetTrackerValues(valuesContext, day);
    const values = await read();
    service.notifier.emit('valuesChanged', [
      ...before.map((value) => ({ ...changeOf(value), drop: true })),
      ...values.map((value) => ({ ...changeOf(value), saveToRecent: false })),
    ]);
    return values;
  }

  async function send(write: Write): Promise<TrackerValuesChange> {
    if ('drop' in write) {
      const isDeleted = await service.deleteTrackerResource(valuesContext, tracker.resourceType, write.drop.id);
      if (!isDeleted) throw new Error('Could not delete the value');
      return { ...changeOf(write.drop), drop: true };
    }
    const { kind, createDate = isToday(day) ? new Date() : startOfDay(day), ...value } = write.save;
    const resource = toFhirResource(
      tracker.resourceType,
      { ...service, ...value, tracker, createDate },
      kind && extractKind([kind]),
    );
    return changeOf(await service.upsertTrackerResource(valuesContext, resource));
  }

  /** Whether the server has the result of a failed write. False if the read fails or takes too long. */
  const isStoredAfterAll = (plan: Plan) =>
    new Promise<boolean>((resolve) => {
      const timer = setTimeout(() => resolve(false), confirmationTimeout);
      readFromServer()
        .then(
          (values) => resolve(plan(values).length === 0),
          () => resolve(false),
        )
        .finally(() => clearTimeout(timer));
    });

  async function carryOut(plan: Plan, values: TrackerValueRecord[], saveToRecent: boolean) {
    const writes = plan(values);
    const changes: TrackerValuesChange[] = [];
    const failures: unknown[] = [];
    const attempt = (write: Write) =>
      send(write).then(
        (change) => changes.push({ ...change, saveToRecent }),
        (failure) => failures.push(failure),
      );
    // A hidden page may be closed before the first response, so send all writes in parallel.
    if (isInBackground()) await Promise.all(writes.map(attempt));
    else for (const write of writes) if (failures.length === 0) await attempt(write);

    if (changes.length > 0) service.notifier.emit('valuesChanged', changes);
    if (failures.some(isOutcomeUnknown)) {
      isUnread = true;
      if (await isStoredAfterAll(plan)) {
        isUnread = false;
        return changes;
      }
    }
    if (failures.length > 0) throw failures[0];
    return changes;
  }

  async function save(plan: Plan, saveToRecent = true) {
    const values = await (isUnread ? readFromServer() : read());
    isUnread = false;
    return carryOut(plan, values, saveToRecent);
  }

  /**
   * In the background, sends the new value without reading the day first, because the app may be closed at any moment.
   */
  function add(value: ValueInput) {
    const plan = () => [{ save: value }];
    return isInBackground() ? carryOut(plan, [], false) : save(plan, false);
  }

  return { save, add, read, isUnread: () => isUnread };
}

function createDayEditor(dayOfTracker: DayOfTracker) {
  const tracker = inStoredUnit(dayOfTracker.tracker);
  const { save, add, read, isUnread } = createDayWriter({ ...dayOfTracker, tracker });
  // Queue the saves: two that both started from an empty day would each create a value.
  const inTurn = createTaskQueue();
  const { subscribe, notify } = createListeners();
  let state: SaveState<AmountChange> = { kind: 'unchanged' };
  let onError: ((error: unknown) => void) | undefined;

  async function saveAmount({ kind, amount }: AmountChange) {
    const limit = largestAmountOf(tracker, dayOfTracker.day);
    if (kind === 'total') await inTurn(() => save((values) => writesForTotal(values, amount)));
    else if (isInBackground() && isUnread()) await add({ value: amount });
    else await inTurn(() => save((values) => writesForDifference(values, amount, limit)));
  }

  /**
   * Saves an increase as a separate value while another save is running: the sum is right in whichever order the server
   * handles the two. Returns undefined for any other change.
   */
  function saveAlongside({ kind, amount }: AmountChange, running: AmountChange) {
    const increase = kind === 'total' ? amount - running.amount : amount;
    if (kind !== running.kind || increase <= 0) return undefined;
    const added = add({ value: increase }).then(() => undefined);
    if (kind === 'difference') return added;
    // If the app keeps running, check the total after both requests, because the running save may have failed.
    const outcome = Promise.allSettled([added]);
    return inTurn(async () => {
      const [result] = await outcome;
      if (result.status === 'rejected') throw result.reason;
      await save((values) => writesForTotal(values, amount));
    });
  }

  function setState(next: SaveState<AmountChange>) {
    // A total is safe to resend, so keep it for "Try Again". A difference may already be stored, so drop it.
    state = next.kind === 'failed' && next.change.kind === 'difference' ? { kind: 'unchanged' } : next;
    notify();
    if (next.kind === 'failed') onError?.(next.error);
  }

  const saver = createDelayedSaver(saveAmount, setState, { combine: combineChanges, saveAlongside });

  return {
    getState: () => state,
    subscribe,

    /** Updates the amount optimistically, and saves it shortly after the last change. */
    changeAmount(change: AmountChange, onFailure?: (error: unknown) => void) {
      onError = onFailure;
      saver.submit(change);
    },
    flush: saver.flush,

    /** A new value doesn't depend on any other, so it skips the queue. */
    addValue: add,

    replaceValue: (value: ValueInput) =>
      inTurn(async () => {
        const [change] = await save((values) => writesForValue(values, value));
        return change?.tracker ?? (await read()).find(({ id }) => id === value.id);
      }),

    async deleteValue({ id }: TrackerValueRecord) {
      // An earlier attempt whose response was lost may have deleted it already.
      await inTurn(() => save((values) => values.filter((value) => value.id === id).map((drop) => ({ drop }))));
    },
  };
}

type DayEditor = ReturnType<typeof createDayEditor>;

const editorsOfServices = new WeakMap<TrackTileService, Map<string, DayEditor>>();

/**
 * The only way to change a tracker's values for a day. The service caches the server's state, and the editor has the
 * unsaved changes. It lives as long as the service, so every screen sees the same unsaved amount.
 */
export function dayEditorOf(dayOfTracker: DayOfTracker): DayEditor {
  const { service, tracker, valuesContext, day } = dayOfTracker;
  const key = [valuesContext.system, valuesContext.codeBelow, metricKey(tracker), toDateKey(day)].join('|');
  const editors = editorsOfServices.get(service) ?? new Map<string, DayEditor>();
  const editor = editors.get(key) ?? createDayEditor(dayOfTracker);
  editorsOfServices.set(service, editors.set(key, editor));
  return editor;
}

/** Whether any amount is unsaved. */
export const isSaving = (service: TrackTileService) =>
  Array.from(editorsOfServices.get(service)?.values() ?? []).some((editor) => editor.getState().kind === 'saving');

import { startOfDay } from 'date-fns/startOfDay';
import { createDelayedSaver, createListeners, createTaskQueue, isLastMoment, type SaveState } from '@/core/async';
import { entryCreator } from '@/graphql/writes';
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
import { isToday, toDateKey } from '../model/days';
import { extractKind, isCodeEqual, toFhirResource } from '../model/fhirResources';
import { metricKey, type TrackerRecord, type TrackerValueRecord, type TrackerValuesContext } from '../model/types';
import { inStoredUnit, sumOf } from '../model/units';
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

const createValue = entryCreator<TrackerValueRecord>();

function createDayEditor({ service, tracker: shownTracker, valuesContext, day }: DayOfTracker) {
  const tracker = inStoredUnit(shownTracker);
  const metricId = metricKey(tracker);
  const days = service.valuesOf(valuesContext);
  const dayKey = toDateKey(day);
  // Queue the saves: two that both started from an empty day would each create a value.
  const inTurn = createTaskQueue();
  const { subscribe, notify } = createListeners();
  let state: SaveState<AmountChange> = { kind: 'unchanged' };
  let onError: ((error: unknown) => void) | undefined;
  /** The stored amount that the user's total started from, as far as it is certain. */
  let seenAmount: number | undefined;
  /** A failed write may still be stored, even some time later, so the next save must read the day first. */
  let isUncertain = false;

  /** Undefined before the day has loaded. */
  function knownValues() {
    const day = days.getValues()[dayKey];
    return day && (day[metricId] ?? []);
  }

  async function readValues(options?: { isFresh: boolean }) {
    await days.load([dayKey], options);
    return knownValues() ?? [];
  }

  /** The values that a save starts from. */
  async function valuesToChange() {
    const known = knownValues();
    if (isUncertain) days.expire([dayKey]);
    // The app may be closed before a response arrives.
    else if (known && isLastMoment()) return known;
    const values = await readValues({ isFresh: true });
    isUncertain = false;
    return values;
  }

  const changeOf = (value: TrackerValueRecord) => ({ valuesContext, metricId, tracker: value });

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

  async function carryOut(plan: Plan, values: TrackerValueRecord[], saveToRecent = true) {
    const changes: TrackerValuesChange[] = [];
    const failures: unknown[] = [];
    const attempt = (write: Write) =>
      send(write).then(
        (change) => changes.push({ ...change, saveToRecent }),
        (failure) => failures.push(failure),
      );
    const writes = plan(values);
    // The app may be closed before the first response, so send all writes in parallel.
    if (isLastMoment()) await Promise.all(writes.map(attempt));
    else for (const write of writes) if (failures.length === 0) await attempt(write);

    if (changes.length > 0) service.notifier.emit('valuesChanged', changes);
    if (failures.length === 0) return changes;
    // The server may have stored a write whose response was lost.
    const isDone = await readValues().then(
      (present) => plan(present).length === 0,
      () => false,
    );
    if (isDone) return changes;
    isUncertain = true;
    throw failures[0];
  }

  const save = async (plan: Plan) => carryOut(plan, await valuesToChange());

  /** Sends a new value without reading the day first, because the app may be closed at any moment. */
  const add = (value: ValueInput) => carryOut(() => [{ save: value }], [], false);

  async function saveTotal(amount: number) {
    const values = await valuesToChange();
    // What another device has added since the user saw the amount comes on top.
    const total = seenAmount === undefined ? amount : amount + sumOf(values) - seenAmount;
    seenAmount = undefined;
    await carryOut((present) => writesForTotal(present, total), values);
    seenAmount = amount;
  }

  async function saveDifference(amount: number) {
    if (isLastMoment() && (isUncertain || !days.isCurrent([dayKey]))) await add({ value: amount });
    else await inTurn(() => save((values) => writesForDifference(values, amount, largestAmountOf(tracker, day))));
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
      if (seenAmount !== undefined) seenAmount += increase;
      await saveTotal(amount);
    });
  }

  function setState(next: SaveState<AmountChange>) {
    // A total is safe to resend, so keep it for "Try Again". A difference may already be stored, so drop it.
    state = next.kind === 'failed' && next.change.kind === 'difference' ? { kind: 'unchanged' } : next;
    notify();
    if (next.kind === 'failed') onError?.(next.error);
  }

  const saver = createDelayedSaver<AmountChange>(
    ({ kind, amount }) => (kind === 'total' ? inTurn(() => saveTotal(amount)) : saveDifference(amount)),
    setState,
    { combine: combineChanges, saveAlongside },
  );

  return {
    getState: () => state,
    subscribe,

    /** Updates the amount optimistically, and saves it shortly after the last change. */
    changeAmount(change: AmountChange, onFailure?: (error: unknown) => void) {
      onError = onFailure;
      const seen = isUncertain ? undefined : knownValues();
      if (state.kind !== 'saving') seenAmount = seen && sumOf(seen);
      saver.submit(change);
    },
    flush: saver.flush,

    /** A new value doesn't depend on any other, so it skips the queue. */
    async addValue(value: ValueInput) {
      if (isLastMoment()) return add(value);
      const stored = await createValue({
        draft: [service.datastoreSettings, service.patientId, metricId, dayKey, value],
        known: days.isCurrent([dayKey]) ? knownValues() : undefined,
        reload: () => {
          days.expire([dayKey]);
          return readValues();
        },
        isSame: (entry) => entry.value === value.value && isCodeEqual(entry.code.coding[0], value.kind),
        send: async () => (await send({ save: value })).tracker,
      });
      const changes = [{ ...changeOf(stored), saveToRecent: false }];
      service.notifier.emit('valuesChanged', changes);
      return changes;
    },

    replaceValue: (value: ValueInput) =>
      inTurn(async () => {
        const [change] = await save((values) => writesForValue(values, value));
        return change?.tracker ?? (await readValues()).find(({ id }) => id === value.id);
      }),

    async deleteValue({ id }: TrackerValueRecord) {
      // An earlier attempt whose response was lost may have deleted it already.
      await inTurn(() => save((values) => values.filter((value) => value.id === id).map((drop) => ({ drop }))));
    },
  };
}

type DayEditor = ReturnType<typeof createDayEditor>;

const editors = new WeakMap<object, Map<string, DayEditor>>();

/**
 * The only way to change a tracker's values for a day. It holds the unsaved changes, and exists once for each day that the
 * datastore has, so every screen and project sees the same unsaved amount.
 */
export function dayEditorOf(dayOfTracker: DayOfTracker): DayEditor {
  const { service, tracker, valuesContext, day } = dayOfTracker;
  const days = service.valuesOf(valuesContext);
  const key = `${metricKey(tracker)} ${toDateKey(day)}`;
  const known = editors.get(days) ?? new Map<string, DayEditor>();
  const editor = known.get(key) ?? createDayEditor(dayOfTracker);
  editors.set(days, known.set(key, editor));
  return editor;
}

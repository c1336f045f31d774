import { startOfDay } from 'date-fns/startOfDay';
import {
  beforeLastMoment,
  createDelayedSaver,
  createListeners,
  createTaskQueue,
  isLastMoment,
  type SaveState,
  within,
} from '@/core/async';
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

/** Milliseconds for finding out whether the server has stored a failed write after all. */
const confirmationTime = 3000;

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
  /**
   * The stored amount that the user saw when they began to change the total. Unknown after a failed write, which may be
   * stored or not.
   */
  let seenAmount: number | undefined;

  const isCurrent = () => days.isCurrent([dayKey]);
  const load = () => days.load([dayKey], { isFresh: true });
  /** Undefined before the day has loaded. */
  function knownValues() {
    const values = days.getValues()[dayKey];
    return values && (values[metricId] ?? []);
  }
  async function readAgain() {
    days.expire([dayKey]);
    await load();
    return knownValues() ?? [];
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

  /** Resolves once the server has what the plan wants, also if only a response was lost. */
  async function carryOut(plan: Plan, saveToRecent = true) {
    const changes: TrackerValuesChange[] = [];
    const failures: unknown[] = [];
    const attempt = (write: Write) =>
      send(write).then(
        (change) => changes.push({ ...change, saveToRecent }),
        (failure) => failures.push(failure),
      );
    const remaining = () => plan(knownValues() ?? []);
    // The app may be closed before the first response, so send all writes in parallel.
    if (isLastMoment()) await Promise.all(remaining().map(attempt));
    else for (const write of remaining()) if (failures.length === 0) await attempt(write);

    if (changes.length > 0) service.notifier.emit('valuesChanged', changes);
    if (failures.length === 0) return changes;
    const isDone = days.load([dayKey]).then(
      () => remaining().length === 0,
      () => false,
    );
    if (await within(confirmationTime, isDone)) return changes;
    throw failures[0];
  }

  /** Adds a value of its own, which is right whatever else the day has, so that nothing has to be read first. */
  const add = (value: ValueInput) => carryOut(() => [{ save: value }], false);

  async function save(plan: Plan) {
    await beforeLastMoment(load);
    return carryOut(plan);
  }

  async function saveDifference(amount: number) {
    await beforeLastMoment(load);
    if (!isCurrent()) return add({ value: amount });
    return carryOut((values) => writesForDifference(values, amount, largestAmountOf(tracker, day)));
  }

  async function saveTotal(amount: number) {
    const seen = seenAmount;
    if (seen === undefined) await readAgain();
    else await beforeLastMoment(load);
    seenAmount = undefined;
    if (seen !== undefined && seen < amount && !isCurrent()) await add({ value: amount - seen });
    else {
      // What another device has added since comes on top.
      const total = seen === undefined ? amount : amount + sumOf(knownValues()) - seen;
      await carryOut((values) => writesForTotal(values, total));
    }
    seenAmount = amount;
  }

  /**
   * Saves an increase as a separate value while another save is running: the sum is right in whichever order the server
   * handles the two. Returns undefined for any other change.
   */
  function saveAlongside({ kind, amount }: AmountChange, running: AmountChange) {
    const increase = kind === 'total' ? amount - running.amount : amount;
    if (kind !== running.kind || increase <= 0) return undefined;
    const added = add({ value: increase });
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
    ({ kind, amount }) => inTurn<unknown>(() => (kind === 'total' ? saveTotal(amount) : saveDifference(amount))),
    setState,
    { combine: combineChanges, saveAlongside },
  );

  return {
    getState: () => state,
    subscribe,

    /** Updates the amount optimistically, and saves it shortly after the last change. */
    changeAmount(change: AmountChange, onFailure?: (error: unknown) => void) {
      onError = onFailure;
      const values = knownValues();
      if (state.kind === 'unchanged' || state.kind === 'saved') seenAmount = values && sumOf(values);
      saver.submit(change);
    },
    flush: saver.flush,

    /** A new value doesn't depend on any other, so it skips the queue. */
    async addValue(value: ValueInput) {
      await beforeLastMoment(load);
      if (isLastMoment()) return add(value);
      const stored = await createValue({
        draft: [service.datastoreSettings, service.patientId, metricId, dayKey, value],
        known: knownValues(),
        reload: readAgain,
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
        return change?.tracker ?? knownValues()?.find(({ id }) => id === value.id);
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

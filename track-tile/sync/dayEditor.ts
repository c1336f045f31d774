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
  amountAfter,
  combineChanges,
  effectOf,
  isSameAmount,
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
  /** What the user has added to the day or taken away, and no request has taken along yet. */
  let unsaved = 0;
  /** The part of `unsaved` whose write has failed, but may still be stored. */
  let doubtful = 0;

  const isCurrent = () => days.isCurrent([dayKey]);
  const load = () => days.load([dayKey], { isFresh: true });
  async function readAgain() {
    days.expire([dayKey]);
    await load();
    return knownValues() ?? [];
  }
  /** Undefined before the day has loaded. */
  function knownValues() {
    const values = days.getValues()[dayKey];
    return values && (values[metricId] ?? []);
  }
  const knownAmount = () => sumOf(knownValues());

  /** A failed total follows what other devices change, so that "Try Again" doesn't undo that. */
  function updateFailure() {
    if (state.kind !== 'failed') return;
    state = { ...state, change: { kind: 'total', amount: knownAmount() + unsaved } };
    notify();
  }

  let last = { values: knownValues(), isCurrent: isCurrent() };
  days.subscribe(() => {
    const before = last;
    last = { values: knownValues(), isCurrent: isCurrent() };
    if (before.isCurrent || !last.isCurrent) return;
    // The day has been read again. What this device has changed was known already, so any difference comes from elsewhere,
    // or from a write that seemed to have failed.
    const difference = sumOf(last.values) - sumOf(before.values);
    // A total that was chosen before the day had loaded.
    if (!before.values && state.kind === 'saving' && state.change.kind === 'total') unsaved -= difference;
    if (before.values && doubtful !== 0 && isSameAmount(difference, doubtful)) {
      unsaved -= doubtful;
      doubtful = 0;
    }
    updateFailure();
  });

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

  /** Sends the plan's writes until one fails. */
  async function sendAll(plan: Plan, saveToRecent = true) {
    const values = knownValues() ?? [];
    const writes = plan(values);
    const changes = new Map<Write, TrackerValuesChange>();
    const failures = new Map<Write, unknown>();
    const attempt = (write: Write) =>
      send(write).then(
        (change) => changes.set(write, { ...change, saveToRecent }),
        (failure) => failures.set(write, failure),
      );
    // The app may be closed before the first response, so send all writes in parallel.
    if (isLastMoment()) await Promise.all(writes.map(attempt));
    else for (const write of writes) if (failures.size === 0) await attempt(write);
    if (changes.size > 0) service.notifier.emit('valuesChanged', [...changes.values()]);

    const amountOf = (some: Write[]) => some.reduce((sum, write) => sum + effectOf(write, values), 0);
    return {
      changes: [...changes.values()],
      failure: [...failures.values()][0],
      missing: amountOf(writes.filter((write) => !changes.has(write))),
      doubtful: amountOf([...failures.keys()]),
    };
  }

  /** Loads the day after a failure, to find out what the server has stored. */
  const check = () =>
    within(
      confirmationTime,
      days.load([dayKey]).catch(() => undefined),
    );

  /** Resolves once the server has what the plan wants, also if only a response was lost. */
  async function carryOut(plan: Plan, saveToRecent?: boolean) {
    if (!isLastMoment()) await load();
    const { changes, failure } = await sendAll(plan, saveToRecent);
    if (!failure) return changes;
    await check();
    if (isCurrent() && plan(knownValues() ?? []).length === 0) return changes;
    throw failure;
  }

  async function saveAmount(amount: number, plan: Plan) {
    unsaved -= amount;
    // Another device may have changed outdated values. Beside them, a value of its own is always right.
    const isSeparate = amount > 0 && !isCurrent();
    const result = await sendAll(isSeparate ? () => [{ save: { value: amount } }] : plan);
    unsaved += result.missing;
    doubtful = result.doubtful;
    if (result.failure) throw result.failure;
  }

  const saveDifference = (amount: number) =>
    saveAmount(amount, (values) => writesForDifference(values, amount, largestAmountOf(tracker, day)));

  async function saveTotal() {
    if (doubtful !== 0) await readAgain();
    else if (unsaved < 0 || !knownValues()) await load();
    const total = knownAmount() + unsaved;
    try {
      await saveAmount(unsaved, (values) => writesForTotal(values, total));
    } catch (failure) {
      await check();
      if (doubtful !== 0) throw failure;
    }
  }

  /**
   * Saves an increase as a separate value while another save is running: the sum is right in whichever order the server
   * handles the two. Returns undefined for any other change.
   */
  function saveAlongside({ kind, amount }: AmountChange, running: AmountChange) {
    const increase = kind === 'total' ? amount - running.amount : amount;
    if (kind !== running.kind || increase <= 0) return undefined;
    const added = saveAmount(increase, () => [{ save: { value: increase } }]);
    if (kind === 'difference') return added;
    // If the app keeps running, save what is left after both requests.
    const end = added.catch(() => undefined);
    return inTurn(() => end.then(saveTotal));
  }

  function setState(next: SaveState<AmountChange>) {
    // A total is safe to resend, so keep it for "Try Again". A difference may already be stored, so drop it.
    const isDropped = next.kind === 'failed' && next.change.kind === 'difference';
    if (isDropped) unsaved -= next.change.amount;
    if (isDropped) doubtful = 0;
    state = isDropped ? { kind: 'unchanged' } : next;
    updateFailure();
    notify();
    if (next.kind === 'failed') onError?.(next.error);
  }

  const saver = createDelayedSaver<AmountChange>(
    ({ kind, amount }) => inTurn(() => (kind === 'total' ? saveTotal() : saveDifference(amount))),
    setState,
    { combine: combineChanges, saveAlongside },
  );

  return {
    getState: () => state,
    subscribe,

    /** Updates the amount optimistically, and saves it shortly after the last change. */
    changeAmount(change: AmountChange, onFailure?: (error: unknown) => void) {
      onError = onFailure;
      const shown = 'change' in state ? amountAfter(knownAmount(), state.change) : knownAmount();
      unsaved += amountAfter(shown, change) - shown;
      saver.submit(change);
    },
    flush: saver.flush,

    /** A new value doesn't depend on any other, so it skips the queue. */
    async addValue(value: ValueInput) {
      await beforeLastMoment(load);
      if (isLastMoment()) return carryOut(() => [{ save: value }], false);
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
        const [change] = await carryOut((values) => writesForValue(values, value));
        return change?.tracker ?? knownValues()?.find(({ id }) => id === value.id);
      }),

    async deleteValue({ id }: TrackerValueRecord) {
      // An earlier attempt whose response was lost may have deleted it already.
      await inTurn(() => carryOut((values) => values.filter((value) => value.id === id).map((drop) => ({ drop }))));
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

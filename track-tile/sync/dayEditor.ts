import { beforeLastMoment, createDelayedSaver, createListeners, type SaveState } from '@/core/async';
import {
  type AmountChange,
  amountAfter,
  combineChanges,
  isStored,
  largestAmountOf,
  type Write,
  writesForDifference,
  writesForTotal,
} from '../model/dayChanges';
import { toDateKey } from '../model/days';
import { metricKey } from '../model/types';
import { sumOf } from '../model/units';
import { createDayWriter, type DayOfTracker, type Plan } from './dayWriter';

export type { DayOfTracker };

type Doubt = { write: Write; amount: number };

function createDayEditor(dayOfTracker: DayOfTracker) {
  const writer = createDayWriter(dayOfTracker);
  const { inTurn, knownValues, isCurrent, load, loadAgain, checkFailure, sendAll } = writer;
  const { subscribe, notify } = createListeners();
  let state: SaveState<AmountChange> = { kind: 'unchanged' };
  let onError: ((error: unknown) => void) | undefined;
  /**
   * How much the user has added or taken away that no request has taken along yet. It counts from what is stored, so that
   * a save keeps whatever another device changes meanwhile.
   */
  let unsaved = 0;
  /** The failed writes that may be stored all the same. Until that is known, `unsaved` includes their amounts. */
  let doubtful: Doubt[] = [];

  const knownAmount = () => sumOf(knownValues());

  function setState(next: SaveState<AmountChange>) {
    state = next;
    // "Try Again" must not undo what another device has changed.
    if (state.kind === 'failed') state = { ...state, change: { kind: 'total', amount: knownAmount() + unsaved } };
    notify();
  }

  let last = { values: knownValues(), isCurrent: isCurrent() };
  writer.subscribe(() => {
    const before = last;
    last = { values: knownValues(), isCurrent: isCurrent() };
    if (before.isCurrent || !last.isCurrent) return;
    // The day has loaded again.
    const isKnownNow = ({ write }: Doubt) => isStored(write, before.values ?? [], knownValues() ?? []);
    for (const { amount } of doubtful.filter(isKnownNow)) unsaved -= amount;
    doubtful = doubtful.filter((doubt) => !isKnownNow(doubt));
    // The user chose a total before the day had loaded.
    if (!before.values && state.kind === 'saving' && state.change.kind === 'total') unsaved -= knownAmount();
    if (state.kind === 'failed') setState(state);
  });

  async function saveAmount(amount: number, plan: Plan) {
    unsaved -= amount;
    const result = await sendAll(plan);
    unsaved += result.missing;
    doubtful = [...doubtful, ...result.doubtful];
    if (result.failure) throw result.failure;
  }

  /** A value of its own is right whatever else the day has. */
  const addSeparately = (amount: number) => saveAmount(amount, () => [{ save: { value: amount } }]);

  async function saveDifference(amount: number) {
    await beforeLastMoment(load);
    if (!isCurrent()) return addSeparately(amount);
    const limit = largestAmountOf(writer.tracker, dayOfTracker.day);
    return saveAmount(amount, (values) => writesForDifference(values, amount, limit));
  }

  async function saveTotal() {
    if (doubtful.length > 0) await loadAgain();
    // At the last moment, only an increase can do without the present values.
    await (unsaved > 0 && knownValues() ? beforeLastMoment(load) : load());
    doubtful = [];
    const total = knownAmount() + unsaved;
    try {
      if (unsaved > 0 && !isCurrent()) await addSeparately(unsaved);
      else await saveAmount(unsaved, (values) => writesForTotal(values, total));
    } catch (failure) {
      await checkFailure();
      if (doubtful.length > 0) throw failure;
      // The failed write is stored, but those that were to follow it weren't sent.
      await saveTotal();
    }
  }

  /**
   * Saves an increase as a separate value while another save is running: the sum is right in whichever order the server
   * handles the two. Returns undefined for any other change.
   */
  function saveAlongside({ kind, amount }: AmountChange, running: AmountChange) {
    // The running save may have taken some of a total's increase along.
    const increase = kind === 'total' ? Math.min(amount - running.amount, unsaved) : amount;
    if (kind !== running.kind || increase <= 0) return undefined;
    const added = addSeparately(increase);
    if (kind === 'difference') return added;
    // If the app keeps running, save what is left after both requests.
    const end = added.catch(() => undefined);
    return inTurn(() => end.then(saveTotal));
  }

  function follow(next: SaveState<AmountChange>) {
    // A failed difference may already be stored, so don't offer to send it again.
    const isDropped = next.kind === 'failed' && next.change.kind === 'difference';
    if (isDropped) unsaved -= next.change.amount;
    // What is left has failed with an alert, and a later change has taken the place of its "Try Again".
    if (next.kind === 'saved') unsaved = 0;
    if (isDropped || next.kind === 'saved') doubtful = [];
    setState(isDropped ? { kind: 'unchanged' } : next);
    if (next.kind === 'failed') onError?.(next.error);
  }

  const saver = createDelayedSaver<AmountChange>(
    ({ kind, amount }) => inTurn(() => (kind === 'total' ? saveTotal() : saveDifference(amount))),
    follow,
    { combine: combineChanges, saveAlongside },
  );

  return {
    getState: () => state,
    subscribe,

    /** Updates the amount optimistically, and saves it shortly after the last change. */
    changeAmount(change: AmountChange, onFailure?: (error: unknown) => void) {
      onError = onFailure;
      const shown = 'change' in state ? amountAfter(knownAmount(), state.change) : knownAmount();
      const amount = amountAfter(shown, change);
      unsaved += amount - shown;
      // The save of a total takes along whatever is unsaved by then, so a difference must not be saved again after it.
      const joinsTotal = state.kind === 'saving' && state.change.kind === 'total';
      saver.submit(joinsTotal ? { kind: 'total', amount } : change);
    },
    flush: saver.flush,

    addValue: writer.addValue,
    replaceValue: writer.replaceValue,
    deleteValue: writer.deleteValue,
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

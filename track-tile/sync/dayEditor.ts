import { beforeLastMoment, createListeners, isLastMoment, onLastMoment } from '@/core/async';
import { getDayISOString } from '@/core/format';
import {
  type AmountChange,
  effectOf,
  findStored,
  isSameAmount,
  largestAmountOf,
  type ValueInput,
  type Write,
  writesForDifference,
  writesForTotal,
} from '../model/dayChanges';
import { metricKey, type TrackerValueRecord } from '../model/types';
import { sumOf } from '../model/units';
import { createDayWriter, type DayOfTracker } from './dayWriter';

export type { DayOfTracker };

export type SaveState =
  | { kind: 'unchanged' | 'saved' }
  /** The amount includes all that isn't saved yet. */
  | { kind: 'saving' | 'failed'; amount: number };

/** Milliseconds without another press until the amount is saved. */
const pause = 800;

function createDayEditor(dayOfTracker: DayOfTracker) {
  const writer = createDayWriter(dayOfTracker);
  const { subscribe, notify } = createListeners();
  /**
   * Every change that the user has made is in exactly one of three places: in the day's known values, in `sent`, whose
   * writes have no response yet or have failed, or in `unsent`. The amount that the user sees is their sum.
   */
  let sent: { write: Write; effect: number; hasFailed: boolean }[] = [];
  let unsent = 0;

  let state: SaveState = { kind: 'unchanged' };
  /** What the changes being saved are: a total if any of them was. */
  let kind: AmountChange['kind'] = 'difference';
  let onError: ((error: unknown) => void) | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** How many saves are running or queued. */
  let saves = 0;
  let forgetLastMoment: (() => void) | undefined;

  const values = () => writer.knownValues() ?? [];

  function setState(next: SaveState) {
    state = next;
    notify();
  }

  /** The amount with all that isn't saved yet. */
  const amountToShow = () => sent.reduce((sum, { effect }) => sum + effect, sumOf(values()) + unsent);

  const show = (next: 'saving' | 'failed') => setState({ kind: next, amount: amountToShow() });

  function updateAmount() {
    if (state.kind === 'saving' || state.kind === 'failed') show(state.kind);
  }

  function discard() {
    sent = [];
    unsent = 0;
  }

  writer.onLoad((before) => {
    const unconfirmed = sent.map(({ write }) => write);
    const stored = findStored(unconfirmed, before ?? [], values());
    sent = sent.filter(({ write }) => !stored.has(write));
    writer.announce(stored);
    const amount = amountToShow();
    if ('amount' in state && amount < 0 && !isSameAmount(amount, 0)) {
      // Another device has left less than the user has taken away.
      sent = [];
      unsent = -sumOf(values());
    }
    if (state.kind === 'failed' && isDone()) {
      discard();
      setState({ kind: 'saved' });
    } else updateAmount();
  });

  /** Sends one write after another until one fails. */
  async function sendAll(writes: Write[]) {
    const stored = new Map<Write, TrackerValueRecord>();
    const failures: unknown[] = [];
    async function send(write: Write) {
      const entry = { write, effect: effectOf(write, values()), hasFailed: false };
      unsent -= entry.effect;
      sent = [...sent, entry];
      try {
        stored.set(write, await writer.send(write));
        sent = sent.filter((other) => other !== entry);
      } catch (failure) {
        entry.hasFailed = true;
        failures.push(failure);
      }
      updateAmount();
    }
    const ends: Promise<void>[] = [];
    for (const write of writes) {
      if (failures.length > 0) break;
      const end = send(write);
      ends.push(end);
      // The app may be closed before the response, so the next write doesn't wait for it then.
      await beforeLastMoment(() => end);
    }
    await Promise.all(ends);
    writer.announce(stored);
    if (failures.length > 0) throw failures[0];
  }

  const plan = () =>
    kind === 'total'
      ? writesForTotal(values(), sumOf(values()) + unsent)
      : writesForDifference(values(), unsent, largestAmountOf(writer.tracker, dayOfTracker.day));

  const isDone = () => sent.length === 0 && isSameAmount(unsent, 0);

  async function save() {
    if (isDone()) return;
    try {
      // The server may have stored a failed write since the day was last read.
      await (sent.length > 0 ? writer.loadAgain() : writer.load());
    } catch (failure) {
      // Writes that were still in flight may have ended well.
      if (!isDone()) throw failure;
    }
    for (const { effect, hasFailed } of sent) if (hasFailed) unsent += effect;
    sent = sent.filter(({ hasFailed }) => !hasFailed);
    try {
      await sendAll(plan());
    } catch (failure) {
      await writer.checkFailure();
      if (sent.length > 0) throw failure;
      // Only the response was lost, or another device has left less to take away. The writes that were to follow haven't
      // been sent.
      await save();
    }
  }

  function startSave() {
    clearTimeout(timer);
    timer = undefined;
    saves++;
    return writer.inTurn(save).then(
      () => endSave(),
      (error) => endSave({ error }),
    );
  }

  function endSave(failure?: { error: unknown }) {
    saves--;
    // The next save takes along what this one has left.
    if (saves > 0 || timer !== undefined) return;
    forgetLastMoment?.();
    forgetLastMoment = undefined;
    if (failure && kind === 'total') show('failed');
    else {
      discard();
      setState({ kind: failure ? 'unchanged' : 'saved' });
    }
    if (failure) onError?.(failure.error);
  }

  /** Sends what it can without waiting for a response, because the app may be closed before that. */
  function saveNow() {
    const mustWait = saves > 0 || sent.length > 0 || !writer.isCurrent();
    // An increase is right as a value of its own, whatever else the day has. If it fails, the save below repeats it.
    if (mustWait) sendAll(writesForTotal([], unsent)).catch(() => {});
    return startSave();
  }

  return {
    getState: () => state,
    subscribe,

    /** Updates the amount optimistically, and saves it shortly after the last change. */
    changeAmount(change: AmountChange, onFailure?: (error: unknown) => void) {
      onError = onFailure;
      const shown = 'amount' in state ? state.amount : sumOf(values());
      // After a failure a pillar shows only what is stored, so a tap adds to that.
      if (state.kind === 'failed' && change.kind === 'difference') discard();
      if (state.kind !== 'saving' || change.kind === 'total') kind = change.kind;
      unsent += change.kind === 'total' ? change.amount - shown : change.amount;
      show('saving');
      forgetLastMoment ??= onLastMoment(saveNow);
      clearTimeout(timer);
      if (isLastMoment()) void saveNow();
      else timer = setTimeout(startSave, pause);
    },

    /** Saves without waiting for further presses. */
    flush() {
      if (timer !== undefined) void startSave();
    },

    addValue: (value: ValueInput) => writer.addValue(value).finally(updateAmount),
    replaceValue: (value: ValueInput) => writer.replaceValue(value).finally(updateAmount),
    deleteValue: (value: TrackerValueRecord) => writer.deleteValue(value).finally(updateAmount),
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
  const key = `${metricKey(tracker)} ${getDayISOString(day)}`;
  const known = editors.get(days) ?? new Map<string, DayEditor>();
  const editor = known.get(key) ?? createDayEditor(dayOfTracker);
  editors.set(days, known.set(key, editor));
  return editor;
}

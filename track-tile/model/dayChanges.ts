import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import { isSameDay } from 'date-fns/isSameDay';
import { dayInterval } from './days';
import { extractKind, isCodeEqual } from './fhirResources';
import { largestCount } from './largestCount';
import type { Coding, TrackerRecord, TrackerValueRecord } from './types';
import { convertToStoreUnit, sumOf } from './units';

/**
 * An unsaved change to a day's amount, in the stored unit. A pillar's taps are a difference, so they stay correct even
 * if another change is saved first.
 */
export type AmountChange = { kind: 'total' | 'difference'; amount: number };

export const amountAfter = (amount: number, change: AmountChange) =>
  change.kind === 'total' ? change.amount : amount + change.amount;

export const combineChanges = (earlier: AmountChange, later: AmountChange): AmountChange =>
  later.kind === 'total' ? later : { kind: earlier.kind, amount: earlier.amount + later.amount };

export type ValueInput = {
  /** In the stored unit. */
  value: number;
  /** The id of the value that this one replaces. */
  id?: string;
  /** Defaults to the time of entry. */
  createDate?: Date;
  /** What was done, such as a kind of exercise. */
  kind?: Coding;
};

export type Write = { save: ValueInput } | { drop: TrackerValueRecord };

/** A tolerance for floating-point error, smaller than any amount that can be entered. */
const remainder = 1e-6;

const isSameAmount = (a: number, b: number) => Math.abs(a - b) < remainder;

/** By how much the write changes the day's amount. */
export function effectOf(write: Write, values: TrackerValueRecord[]) {
  if ('drop' in write) return -write.drop.value;
  return write.save.value - (values.find(({ id }) => id === write.save.id)?.value ?? 0);
}

/** Whether the server has stored a write that seemed to fail, judging by the day's values before and after it. */
export function isStored(write: Write, before: TrackerValueRecord[], after: TrackerValueRecord[]) {
  if ('drop' in write) return after.every(({ id }) => id !== write.drop.id);
  const { id, value } = write.save;
  const candidates = id ? after.filter((each) => each.id === id) : after.filter(isNewSince(before));
  return candidates.some((each) => isSameAmount(each.value, value));
}

const isNewSince = (before: TrackerValueRecord[]) => (value: TrackerValueRecord) =>
  before.every(({ id }) => id !== value.id);

const kindOf = (value: TrackerValueRecord | undefined) => extractKind(value?.code.coding);

/**
 * The first value absorbs the whole difference. If that uses it up, it is deleted and the next one absorbs the rest.
 */
export function writesForTotal(values: TrackerValueRecord[], total: number): Write[] {
  const difference = total - sumOf(values);
  if (isSameAmount(difference, 0)) return [];
  const [first, ...others] = values;
  const value = (first?.value ?? 0) + difference;
  if (value > remainder) return [{ save: { value, id: first?.id, kind: kindOf(first) } }];
  return first ? [{ drop: first }, ...writesForTotal(others, total)] : [];
}

/** Taps accumulate in the day's value that has no kind. Values from the advanced screens are left unchanged. */
export function writesForDifference(values: TrackerValueRecord[], difference: number, limit: number): Write[] {
  const own = values.find((value) => !kindOf(value));
  const value = Math.min((own?.value ?? 0) + difference, limit);
  return [{ save: { value, id: own?.id, createDate: own && new Date(own.createdDate) } }];
}

/** Returns no write if the server already has exactly this value. */
export function writesForValue(values: TrackerValueRecord[], input: ValueInput): Write[] {
  const stored = values.find(({ id }) => id === input.id);
  const isStored =
    stored?.value === input.value &&
    isCodeEqual(stored.code.coding[0], input.kind) &&
    isSameDay(stored.createdDate, input.createDate ?? stored.createdDate);
  return isStored ? [] : [{ save: input }];
}

/**
 * The day's maximum total in the preferred unit. A duration counts for the day it ends on, so it can't pass midnight.
 */
export function largestAmountOf(tracker: TrackerRecord, day: Date) {
  if (tracker.resourceType === 'Observation') return largestCount;
  const { start, end } = dayInterval(day);
  return Math.floor(differenceInSeconds(end, start) / convertToStoreUnit(1, tracker));
}

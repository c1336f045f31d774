import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import { isSameDay } from 'date-fns/isSameDay';
import { dayInterval } from './days';
import { extractKind, isCodeEqual } from './fhirResources';
import { largestCount } from './largestCount';
import type { Coding, TrackerRecord, TrackerValueRecord } from './types';
import { convertToStoreUnit, sumOf } from './units';

/** A change to a day's amount, in the stored unit: to a new total, or by a difference, as a pillar's taps are. */
export type AmountChange = { kind: 'total' | 'difference'; amount: number };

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

export const isSameAmount = (a: number, b: number) => Math.abs(a - b) < remainder;

/** By how much the write changes the day's amount. */
export function effectOf(write: Write, values: TrackerValueRecord[]) {
  if ('drop' in write) return -write.drop.value;
  return write.save.value - (values.find(({ id }) => id === write.save.id)?.value ?? 0);
}

/**
 * Returns those of the failed writes that the server has stored after all, each with its value, judging by the day's values
 * before and after them. Each new value confirms only one write.
 */
export function findStored(writes: Write[], before: TrackerValueRecord[], after: TrackerValueRecord[]) {
  const found = new Map<Write, TrackerValueRecord>();
  const isNew = (value: TrackerValueRecord) =>
    before.every(({ id }) => id !== value.id) && ![...found.values()].includes(value);
  for (const write of writes) {
    if ('drop' in write) {
      if (after.every(({ id }) => id !== write.drop.id)) found.set(write, write.drop);
      continue;
    }
    const { id, value: amount } = write.save;
    const stored = after.find((value) => isSameAmount(value.value, amount) && (id ? value.id === id : isNew(value)));
    if (stored) found.set(write, stored);
  }
  return found;
}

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
  if (isSameAmount(value, own?.value ?? 0)) return [];
  return [{ save: { value, id: own?.id, createDate: own && new Date(own.createdDate) } }];
}

/** Returns nothing if the server already has exactly this value. */
export function writeForValue(values: TrackerValueRecord[], input: ValueInput): Write | undefined {
  const stored = values.find(({ id }) => id === input.id);
  const isStored =
    stored?.value === input.value &&
    isCodeEqual(stored.code.coding[0], input.kind) &&
    isSameDay(stored.createdDate, input.createDate ?? stored.createdDate);
  return isStored ? undefined : { save: input };
}

/**
 * The day's maximum total in the preferred unit. A duration counts for the day it ends on, so it can't pass midnight.
 */
export function largestAmountOf(tracker: TrackerRecord, day: Date) {
  if (tracker.resourceType === 'Observation') return largestCount;
  const { start, end } = dayInterval(day);
  return Math.floor(differenceInSeconds(end, start) / convertToStoreUnit(1, tracker));
}

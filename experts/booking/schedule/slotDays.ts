import { startOfDay } from 'date-fns/startOfDay';
import type { ConversationSlotTimeFragment } from '../../widget.expert.generated';

export type Slot = ConversationSlotTimeFragment;

/** The slots of each day by its key. A day without slots has no entry. */
type SlotsForDay = ReadonlyMap<number, Slot[]>;

/** The start of the calendar day on which an instant falls on this device, in milliseconds. */
export const dayKey = (instant: Date | string) => startOfDay(new Date(instant)).getTime();

export function groupByDay(slots: Slot[]): SlotsForDay {
  const days = new Map<number, Slot[]>();
  for (const slot of slots) {
    const key = dayKey(slot.startTime);
    const day = days.get(key);
    if (day) day.push(slot);
    else days.set(key, [slot]);
  }
  return days;
}

/** Whether no further page can hold a slot of `day`. Slots come in ascending order. */
export function hasAllSlotsForDay(day: Date, slots: Slot[]) {
  const last = slots.at(-1);
  return last !== undefined && dayKey(last.startTime) > dayKey(day);
}

export const hasLaterDay = (day: Date, days: SlotsForDay) => [...days.keys()].some((key) => key > dayKey(day));

/** The first day with slots, from `day` on. */
export function nextAvailableDay(day: Date, days: SlotsForDay) {
  const keys = [...days.keys()].filter((key) => key >= dayKey(day));
  return keys.length ? new Date(Math.min(...keys)) : undefined;
}

import { addDays, endOfDay, endOfWeek, startOfDay, startOfWeek } from 'date-fns';
import type { DateInterval } from '../model/types';

export type DateRangeType = 'past7Days' | 'calendarWeek';

/** Seven whole days. */
export function rangeAround(today: Date, type: DateRangeType): DateInterval {
  if (type === 'past7Days') return { start: startOfDay(addDays(today, -6)), end: endOfDay(today) };
  return { start: startOfWeek(today, { weekStartsOn: 1 }), end: endOfWeek(today, { weekStartsOn: 1 }) };
}

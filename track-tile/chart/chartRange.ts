/*
 * Computes the seven-day interval that goes with a given day, with both ends included.
 */
import { addDays } from 'date-fns/addDays';
import { endOfDay } from 'date-fns/endOfDay';
import { endOfWeek } from 'date-fns/endOfWeek';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfWeek } from 'date-fns/startOfWeek';
import type { DateInterval } from '../model/types';

export type DateRangeType = 'past7Days' | 'calendarWeek';

/** Seven whole days. */
export function rangeAround(today: Date, type: DateRangeType): DateInterval {
  // For Wednesday the 10th, this runs from Thursday the 4th to the 10th, and the calendar week
  // from Monday the 8th to Sunday the 14th.
  if (type === 'past7Days') return { start: startOfDay(addDays(today, -6)), end: endOfDay(today) };
  return { start: startOfWeek(today, { weekStartsOn: 1 }), end: endOfWeek(today, { weekStartsOn: 1 }) };
}

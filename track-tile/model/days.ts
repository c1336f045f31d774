/*
 * Turns dates into local calendar days: as keys, as start and end pairs, and as lists of ISO
 * dates.
 */
import { addDays } from 'date-fns/addDays';
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { endOfDay } from 'date-fns/endOfDay';
import { isSameDay } from 'date-fns/isSameDay';
import { startOfDay } from 'date-fns/startOfDay';
import { getDayISOString } from '@/core/format';
import type { DateInterval } from './types';

/** One key for each local calendar day, whatever the time of day. */
export const toDateKey = (date: Date | string) => startOfDay(new Date(date)).toUTCString();

/**
 * The end is the day's last millisecond, not the next midnight, so datesOf gives a single date for
 * it.
 */
export const dayInterval = (date: Date): DateInterval => ({ start: startOfDay(date), end: endOfDay(date) });

/** As ISO dates, such as "2026-12-28". */
export const datesOf = (interval: DateInterval) => eachDayOfInterval(interval).map((day) => getDayISOString(day));

/**
 * Shifts by calendar days rather than by 24 hours, so whole days stay whole across a clock change.
 * Negative days go back.
 */
export const moveDays = ({ start, end }: DateInterval, days: number): DateInterval => ({
  start: addDays(start, days),
  end: addDays(end, days),
});

export const isToday = (date: Date) => isSameDay(date, new Date());

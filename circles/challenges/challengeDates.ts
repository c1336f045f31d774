import { endOfDay } from 'date-fns/endOfDay';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { dateFormatters } from '@/core/format';

type CalendarDate = string | null;

/** Local midnight of a "yyyy-MM-dd" date. Any other text gives an invalid date, which is neither before nor after now. */
export const parseISOLocal = (text: CalendarDate) => parseISO(text && /^\d{4}-\d\d-\d\d$/.test(text) ? text : '');

export function shortDateFromIsoLocal(text: CalendarDate) {
  const date = parseISOLocal(text);
  return isValid(date) ? dateFormatters.shortDate(date) : '';
}

export const hasDayBegun = (day: CalendarDate, now = new Date()) => parseISOLocal(day) <= now;
export const hasDayEnded = (day: CalendarDate, now = new Date()) => endOfDay(parseISOLocal(day)) < now;

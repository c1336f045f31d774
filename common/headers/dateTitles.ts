/*
 * Chooses the shortest title that still describes a range of days. Ranges of fasts can shrink to a
 * month, a year or a single day; other ranges show both full dates.
 */
import { isLastDayOfMonth } from 'date-fns/isLastDayOfMonth';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameMonth } from 'date-fns/isSameMonth';
import { isSameYear } from 'date-fns/isSameYear';
import { lastDayOfYear } from 'date-fns/lastDayOfYear';
import { subDays } from 'date-fns/subDays';
import type { dateFormatters } from '@/core/format';

type Formatter = typeof dateFormatters;

/** Turns an exclusive end date into the last day of the range. */
export const excludeEndDate = (date: Date) => subDays(date, 1);

type Range = {
  start: Date;
  /**
   * The last day that is part of the range, so an exclusive end has to go through `excludeEndDate`
   * first.
   */
  end: Date;
  isFasting: boolean;
  today: Date;
};

/** The order of the checks matters: the first match decides the title. */
export function rangeTitle({ start, end, isFasting, today }: Range, formatter: Formatter) {
  if (isFasting) {
    const isFirstOfMonth = start.getDate() === 1;
    if (isFirstOfMonth && isLastDayOfMonth(end) && isSameMonth(start, end))
      return formatter.longMonthNumericYear(start);
    // From 1 March to 31 December 2026 this gives "2026". December alone also fits, but has
    // already returned as a month.
    if (isFirstOfMonth && isSameDay(end, lastDayOfYear(start))) return formatter.numericYear(start);
    if (isSameDay(start, end)) return formatter.shortWeekdayMediumDate(start);
    // The year is left out just when both dates lie in the current one. Otherwise the full dates
    // below are used.
    if (isSameYear(start, end) && isSameYear(start, today))
      return `${formatter.shortMonthNumericDay(start)}  -  ${formatter.shortMonthNumericDay(end)}`;
  }
  return `${formatter.mediumDate(start)} - ${formatter.mediumDate(end)}`;
}

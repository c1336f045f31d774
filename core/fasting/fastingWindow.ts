import { addMilliseconds } from 'date-fns/addMilliseconds';
import { endOfISOWeek } from 'date-fns/endOfISOWeek';
import { endOfMonth } from 'date-fns/endOfMonth';
import { endOfWeek } from 'date-fns/endOfWeek';
import { endOfYear } from 'date-fns/endOfYear';
import { startOfISOWeek } from 'date-fns/startOfISOWeek';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';
import { startOfYear } from 'date-fns/startOfYear';
import { subMonths } from 'date-fns/subMonths';
import { subWeeks } from 'date-fns/subWeeks';
import { subYears } from 'date-fns/subYears';
import { localISOString } from '@/core/format';

type FastingWindowType = 'isoWeek' | 'week' | 'month' | 'months' | 'year';
export type FastingWindow = { from: string; until: string; windowSize: number };

type WindowOptions = {
  date: Date;
  windowType?: FastingWindowType;
  fromDiffDuration?: number;
  fromDiffType?: FastingWindowType;
};

const month = { start: startOfMonth, end: endOfMonth, goBack: subMonths };

/** "isoWeek" begins on Monday, and "week" on Sunday. */
const periods = {
  isoWeek: { start: startOfISOWeek, end: endOfISOWeek, goBack: subWeeks },
  week: {
    start: (date: Date) => startOfWeek(date, { weekStartsOn: 0 }),
    end: (date: Date) => endOfWeek(date, { weekStartsOn: 0 }),
    goBack: subWeeks,
  },
  month,
  months: month,
  year: { start: startOfYear, end: endOfYear, goBack: subYears },
};

/**
 * The variables with which the server returns a user's fasts in windows of one period each. The last window is the
 * period that contains `date`, and `from` reaches back from its end. They are also the result's key in the cache, so
 * queries and cache updates must both get them from here.
 */
export function createFastingWindow({
  date,
  windowType = 'isoWeek',
  fromDiffDuration = 1,
  fromDiffType = 'week',
}: WindowOptions): FastingWindow {
  const period = periods[windowType];
  const start = period.start(date);
  const end = period.end(date);
  // Periods differ in length, so whole periods are counted from a start: February's end less a month isn't January's.
  const endBefore =
    windowType === fromDiffType
      ? period.end(period.goBack(start, fromDiffDuration))
      : periods[fromDiffType].goBack(end, fromDiffDuration);
  return {
    from: localISOString(addMilliseconds(endBefore, 1)),
    until: localISOString(end),
    // Whole seconds, although a period ends a millisecond early: each window must end where the next one begins.
    windowSize: Math.round((end.getTime() - start.getTime()) / 1000),
  };
}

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
  // Go back from the period's start and then take that period's end. Going back from the end would be wrong, because
  // months differ in length: a month before 28 February is 28 January.
  const endBefore =
    windowType === fromDiffType
      ? period.end(period.goBack(start, fromDiffDuration))
      : periods[fromDiffType].goBack(end, fromDiffDuration);
  return {
    from: localISOString(addMilliseconds(endBefore, 1)),
    until: localISOString(end),
    // `end` is the last millisecond of the period. Round up, so that each window ends where the next one begins.
    windowSize: Math.round((end.getTime() - start.getTime()) / 1000),
  };
}

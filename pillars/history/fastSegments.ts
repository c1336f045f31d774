import { addDays } from 'date-fns/addDays';
import { addHours } from 'date-fns/addHours';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { ketosisZoneStartHour } from '@/core/pillars';
import type { Period } from './sleepRanges';

type FastTimes = { start: string; end: string | null };

export type FastGraphSegments<Fast extends FastTimes = FastTimes> = {
  fast: Fast;
  base: Period[];
  /** The part after the first 12 hours. */
  keto: Period[];
};

/** Splits a period at each midnight. The first and the last day come first, then the whole days between them. */
function splitByDay(startDate: Date, endDate: Date): Period[] {
  const days = differenceInCalendarDays(endDate, startDate);
  if (days === 0) return [{ startDate, endDate }];
  const wholeDays = Array.from({ length: days - 1 }, (_, index) => addDays(startOfDay(startDate), index + 1));
  return [
    { startDate, endDate: endOfDay(startDate) },
    { startDate: startOfDay(endDate), endDate },
    ...wholeDays.map((day) => ({ startDate: day, endDate: endOfDay(day) })),
  ];
}

/** A running fast ends now. */
export const formatFastGraphData = <Fast extends FastTimes>(fasts: readonly Fast[]): FastGraphSegments<Fast>[] =>
  fasts.map((fast) => {
    const start = new Date(fast.start);
    const end = fast.end ? new Date(fast.end) : new Date();
    const ketosis = addHours(start, ketosisZoneStartHour);
    return end > ketosis
      ? { fast, base: splitByDay(start, ketosis), keto: splitByDay(ketosis, end) }
      : { fast, base: splitByDay(start, end), keto: [] };
  });

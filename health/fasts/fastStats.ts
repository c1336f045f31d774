import { endOfDay } from 'date-fns/endOfDay';
import { ketosisZoneStartSeconds } from '@/core/pillars';

export type FastTimes = { start: string | null; end: string | null };

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** Seconds. */
export const getFastingDuration = (start: Date, end: Date) => (end.getTime() - start.getTime()) / 1000;

/** The parts of a fast before `from` and after `until` don't count. A running fast counts from its start until now. */
export function getTotalFastingTime(fasts: readonly FastTimes[], from: Date, until: Date) {
  const secondsOf = (fast: FastTimes) => {
    if (!fast.start) return 0;
    const start = new Date(fast.start);
    if (!fast.end) return getFastingDuration(start, new Date());
    const end = new Date(fast.end);
    if (start <= from && end >= from) return getFastingDuration(from, end);
    if (start <= until && end >= until) return getFastingDuration(start, until);
    return getFastingDuration(start, end);
  };
  return sum(fasts.map(secondsOf));
}

/** The durations of the fasts that have ended by the day of `until`. */
const completedDurations = (fasts: readonly FastTimes[], until: Date) =>
  fasts
    .filter(({ end }) => end && new Date(end) <= endOfDay(until))
    .map(({ start, end }) => (start && end ? getFastingDuration(new Date(start), new Date(end)) : 0));

export const getTotalKetosisTime = (fasts: readonly FastTimes[], until: Date) =>
  sum(completedDurations(fasts, until).map((seconds) => Math.max(0, seconds - ketosisZoneStartSeconds)));

export const getMaximumDurationCompleted = (fasts: readonly FastTimes[], until: Date) =>
  Math.max(0, ...completedDurations(fasts, until));

/** The statistics of a window, calculated as the server does. */
export const getFastsStats = (fasts: readonly FastTimes[], from: Date, until: Date) => ({
  maximumDurationCompleted: getMaximumDurationCompleted(fasts, until),
  totalFastingTime: getTotalFastingTime(fasts, from, until),
  totalKetosisTime: getTotalKetosisTime(fasts, until),
});

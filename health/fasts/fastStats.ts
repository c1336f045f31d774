import { endOfDay } from 'date-fns/endOfDay';
import { ketosisZoneStartSeconds } from '@/core/fasting';

export type FastTimes = { start: string | null; end: string | null };

type Span = { start: Date; end: Date };

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** Seconds. */
export const getFastingDuration = (start: Date, end: Date) => (end.getTime() - start.getTime()) / 1000;

/** The parts of a fast before `from` and after `until` don't count. A running fast counts from its start until now. */
export function getTotalFastingTime(fasts: readonly FastTimes[], from: Date, until: Date) {
  const secondsOf = ({ start, end }: FastTimes) => {
    if (!start) return 0;
    const span = { start: new Date(start), end: end ? new Date(end) : new Date() };
    if (!end) return getFastingDuration(span.start, span.end);
    if (span.start <= from && span.end >= from) return getFastingDuration(from, span.end);
    if (span.start <= until && span.end >= until) return getFastingDuration(span.start, until);
    return getFastingDuration(span.start, span.end);
  };
  return sum(fasts.map(secondsOf));
}

/** The durations of the fasts that have ended by the day of `until`. */
const completedDurations = (fasts: readonly FastTimes[], until: Date) =>
  fasts
    .flatMap(({ start, end }): Span[] => (start && end ? [{ start: new Date(start), end: new Date(end) }] : []))
    .filter(({ end }) => end <= endOfDay(until))
    .map(({ start, end }) => getFastingDuration(start, end));

export const getTotalKetosisTime = (fasts: readonly FastTimes[], until: Date) =>
  sum(completedDurations(fasts, until).map((seconds) => Math.max(0, seconds - ketosisZoneStartSeconds)));

export const getMaximumDurationCompleted = (fasts: readonly FastTimes[], until: Date) =>
  Math.max(0, ...completedDurations(fasts, until));

/** The statistics of a window, which the server calculates alike. */
export const getFastsStats = (fasts: readonly FastTimes[], from: Date, until: Date) => ({
  maximumDurationCompleted: getMaximumDurationCompleted(fasts, until),
  totalFastingTime: getTotalFastingTime(fasts, from, until),
  totalKetosisTime: getTotalKetosisTime(fasts, until),
});

import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { startOfDay } from 'date-fns/startOfDay';
import { PillarTypes } from '@/graphql/coding';
import type { HistoryPoint } from './pillarHistoryGraphData';

// Graphs of the time of day use hours that run downwards from midnight: 6:00 is -6, and 22:30 on the day before is 1.5.

export type Period = { startDate: Date; endDate: Date };

export type SleepRangePoint = {
  /** Local midnight of the day on which the period ends. */
  date: Date;
  startTime: number;
  endTime: number;
};

/** Subtracted from 0, since a negated midnight would be -0. */
const timeOfDay = (date: Date) => 0 - (date.getHours() + date.getMinutes() / 60);

export const scatterPointFromDate = (date: Date): HistoryPoint => ({ date: startOfDay(date), value: timeOfDay(date) });

/** Calendar days: 1 for a sleep over one midnight, however short. */
export const daysBetween = (from: Date, to: Date) => differenceInCalendarDays(to, from);

export const formatStartEndDataPoint = ({ startDate, endDate }: Period): SleepRangePoint => ({
  date: startOfDay(endDate),
  startTime: timeOfDay(startDate) + 24 * daysBetween(startDate, endDate),
  endTime: timeOfDay(endDate),
});

export const formatStartEndData = (periods: readonly Period[]) => periods.map(formatStartEndDataPoint);

export const maxValue = (points: readonly SleepRangePoint[]) =>
  points.length === 0 ? 0 : Math.max(...points.map(({ startTime }) => startTime));

export const minValue = (points: readonly SleepRangePoint[]) =>
  points.length === 0 ? 0 : Math.min(...points.map(({ endTime }) => endTime));

/** Leaves four hours above the earliest bedtime and below the latest wake time. */
export function sleepYDomain(periods: readonly Period[]): [top: number, bottom: number] {
  const points = formatStartEndData(periods);
  return [maxValue(points) + 4, minValue(points) - 4];
}

/** Only a graph of fasts always shows the whole day. */
export const getYDomain = (pillar: PillarTypes): [top: number, bottom: number] | null =>
  pillar === PillarTypes.Fasting ? [0, -24] : null;

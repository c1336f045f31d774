import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import { subMonths } from 'date-fns/subMonths';
import type { PreferredValue } from '@/core/units';
import type { ObservationsFragment } from '@/graphql/healthProfileDocuments.generated';
import type { Histogram } from '../observations/dateHistogramCache';
import { convertersToPreferredUnit, DateRangeOptions, type GraphType, type PreferredUnit } from './graphSettings';

/** `y` is in the preferred unit. Lists of points are sorted by `x`. */
export type GraphPoint = { x: Date; y: number };

/** Each bucket becomes the mean of its values. */
export function dateHistogramToLineGraphData(
  type: GraphType,
  { aggregations }: Histogram,
  preferredUnit: PreferredUnit,
): GraphPoint[] {
  const convert = convertersToPreferredUnit[type];
  return aggregations
    .filter(({ values }) => values.length > 0)
    .map(({ aggregationDate, values }) => {
      const sum = values.reduce((total, { value, unit }) => total + convert(unit, value, preferredUnit), 0);
      return { x: new Date(aggregationDate), y: sum / values.length };
    });
}

export function rangeStart(end: Date, range: DateRangeOptions) {
  if (range === DateRangeOptions.OneWeek) return subDays(end, 7);
  return subMonths(end, range === DateRangeOptions.SixMonth ? 6 : 1);
}

/** Keeps one point before the range, because its value still holds at the range's start. */
export function minimizeGraphDataPoints(points: GraphPoint[], endDay: Date, range: DateRangeOptions | Date) {
  const start = range instanceof Date ? range : rangeStart(endDay, range);
  const last = points.findLastIndex(({ x }) => x < start);
  return last > 0 ? points.slice(last) : points;
}

export const filterGraphData = (points: GraphPoint[] | undefined, from: Date, to: Date) =>
  (points ?? []).filter(({ x }) => x >= from && x <= to);

export type ValueRange = readonly [low: number, high: number];

/** The value axis. It fits the points between the dates, and never starts below 0. */
export function graphDomain(
  padding: number,
  defaultLowValue: number,
  defaultHighValue: number,
  points: GraphPoint[] | undefined,
  from: Date,
  to: Date,
): ValueRange {
  const values = filterGraphData(points, from, to).map(({ y }) => y);
  if (!values.length) return [defaultLowValue, defaultHighValue];
  return [Math.max(0, Math.min(...values) - padding), Math.max(...values) + padding];
}

/** The line from edge to edge: the last value before the start holds until the next, and the last one to the end. */
export function lineThroughRange(points: GraphPoint[], start: Date, end: Date): GraphPoint[] {
  const first = points.findLast(({ x }) => x < start) ?? points[0];
  const last = points.at(-1);
  if (!first || !last) return [];
  return [{ x: start, y: first.y }, ...filterGraphData(points, start, end), { x: end, y: last.y }];
}

/** Where `value` lies between two others, from 0 to 1. */
export const positionBetweenPoints = (start: number, end: number, value: number) =>
  end <= start ? 0 : Math.min(Math.max((value - start) / (end - start), 0), 1);

/** For lists of observations, which are sorted newest first. */
export const lineGraphDataFromObservation = (
  connection: ObservationsFragment | null | undefined,
  preferredUnit: PreferredUnit,
  convert: PreferredValue,
): GraphPoint[] =>
  (connection?.edges ?? []).toReversed().flatMap(({ node: { effectiveDateTime, valueQuantity } }) => {
    if (!effectiveDateTime) return [];
    const y = convert(valueQuantity?.unit, valueQuantity?.value, preferredUnit);
    return { x: startOfDay(new Date(effectiveDateTime)), y };
  });

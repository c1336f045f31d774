import { getDayISOString } from '@/core/format';
import { extractMetricId } from './fhirResources';
import type { TrackerDayValues, TrackerValueRecord } from './types';

/** The values of some days by their ISO date, which stays the same when the time zone changes. */
export type DaysOfValues = Readonly<Record<string, TrackerDayValues>>;

/** The date of the day that has the value. */
export const dayWith = (days: DaysOfValues, id: string) =>
  Object.keys(days).find((key) =>
    Object.values(days[key] ?? {}).some((values) => values.some((value) => value.id === id)),
  );

export function withoutValue(days: DaysOfValues, id: string): DaysOfValues {
  const key = dayWith(days, id);
  if (!key) return days;
  const metrics = Object.entries(days[key] ?? {});
  const others = metrics.map(([metricId, values]) => [metricId, values.filter((value) => value.id !== id)]);
  return { ...days, [key]: Object.fromEntries(others) };
}

/** Adds the value to its day, or replaces it there without moving it. It may have been on another day. */
export function withValue(days: DaysOfValues, value: TrackerValueRecord): DaysOfValues {
  const key = getDayISOString(new Date(value.createdDate));
  const metricId = extractMetricId(value.code.coding);
  if (!metricId) return withoutValue(days, value.id);
  const isSame = ({ id }: TrackerValueRecord) => id === value.id;
  const known = days[key]?.[metricId];
  if (known?.some(isSame)) {
    return { ...days, [key]: { ...days[key], [metricId]: known.map((other) => (isSame(other) ? value : other)) } };
  }
  const others = withoutValue(days, value.id);
  const day = others[key];
  // Don't add a day that hasn't loaded: its other values are still unknown.
  if (!day) return others;
  return { ...others, [key]: { ...day, [metricId]: [...(day[metricId] ?? []), value] } };
}

/** Moves each value to the date that it has in the present time zone, or drops it if that day hasn't loaded. */
export function regroup(days: DaysOfValues): DaysOfValues {
  const emptyDays = Object.fromEntries(Object.keys(days).map((date) => [date, {}]));
  const values = Object.values(days).flatMap((day) => Object.values(day).flat());
  return values.reduce(withValue, emptyDays);
}

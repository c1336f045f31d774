import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { getStartOfDate, localISOString } from '@/core/format';
import type { PeriodIn } from '@/graphql/schemaTypes.generated';

export type DatedResource = {
  performedPeriod?: PeriodIn | null;
  effectiveDateTime?: string | null;
  start?: string | null;
  end?: string | null;
};

const maximumDays = 7;

/** The start of a day, under which its points are cached. */
export const dayKey = (date?: Date) => localISOString(getStartOfDate(date));

/** Every day from the first date to the second, oldest first. Just the first date's day when there is no second. */
export const daysBetween = (start: string, end?: string | null) =>
  eachDayOfInterval({ start: new Date(start), end: new Date(end || start) }).map(dayKey);

/** The days whose points an entry can change: at most its last seven, oldest first. */
export function getDatesForResource({ performedPeriod, effectiveDateTime, start, end }: DatedResource) {
  if (performedPeriod?.start) return daysBetween(performedPeriod.start, performedPeriod.end).slice(-maximumDays);
  if (effectiveDateTime) return daysBetween(effectiveDateTime);
  return start ? daysBetween(start, end).slice(-maximumDays) : [];
}

export const isDateAffectedByResource = (date: string, resource: DatedResource) =>
  getDatesForResource(resource).includes(date);

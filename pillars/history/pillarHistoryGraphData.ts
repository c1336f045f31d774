/*
 * Turns a week's procedures or observations into the seven points of a bar graph. Each converter
 * first reduces its entries to a date and a value, and weeklyTotals then adds up what falls on the
 * same calendar day. convertWeeklyData picks the converter for a list of either kind.
 */
import { addDays } from 'date-fns/addDays';
import { isSameDay } from 'date-fns/isSameDay';
import { getPillarWeekStartDate } from '@/core/pillars';
import type { FullObservationFragment, FullProcedureFragment } from '@/graphql/mainApiFragments.generated';

export type HistoryPoint = {
  /** Local midnight. */
  date: Date;
  value: number;
};

type Procedure = Pick<FullProcedureFragment, '__typename' | 'performedPeriod'>;
type Observation = Pick<FullObservationFragment, '__typename' | 'effectiveDateTime' | 'valueQuantity'>;
export type WeeklyData = readonly Procedure[] | readonly Observation[];

/** Seven points, Monday first. */
const weeklyTotals = (entries: HistoryPoint[], referenceDate: Date): HistoryPoint[] =>
  [0, 1, 2, 3, 4, 5, 6].map((day) => {
    // Counts calendar days instead of adding 24 hours, so a point keeps its time of day when the
    // clocks change within the week.
    const date = addDays(getPillarWeekStartDate(referenceDate), day);
    const ofDay = entries.filter((entry) => isSameDay(entry.date, date));
    // A day without entries stays in the week with the value 0.
    return { date, value: ofDay.reduce((sum, { value }) => sum + value, 0) };
  });

/**
 * A missing time counts as now: a procedure that began 45 minutes ago and has no end yet adds 45
 * minutes to today.
 */
const dateOf = (text?: string | null) => (text ? new Date(text) : new Date());

/** The minutes of each day. An entry over midnight counts for the day on which it ends. */
export function convertWeeklyProcedures(procedures: readonly Procedure[], referenceDate: Date) {
  const entries = procedures.map(({ performedPeriod }) => {
    const [start, end] = [dateOf(performedPeriod?.start), dateOf(performedPeriod?.end)];
    return { date: end, value: (end.getTime() - start.getTime()) / 60_000 };
  });
  return weeklyTotals(entries, referenceDate);
}

export function convertWeeklyObservations(observations: readonly Observation[], referenceDate: Date) {
  // Drops an observation that lacks its time or its quantity. A quantity without a number counts
  // as 0.
  const entries = observations.flatMap(({ effectiveDateTime, valueQuantity }) =>
    effectiveDateTime && valueQuantity ? [{ date: new Date(effectiveDateTime), value: valueQuantity.value ?? 0 }] : [],
  );
  return weeklyTotals(entries, referenceDate);
}

/**
 * Looks at the first entry alone, as a list holds one kind. An empty list would pass for
 * observations.
 */
const areProcedures = (data: WeeklyData): data is readonly Procedure[] => data[0]?.__typename === 'Procedure';

/** Empty without entries. */
export function convertWeeklyData({ data, referenceDate }: { data: WeeklyData; referenceDate: Date }) {
  // The converters themselves would answer an empty list with seven zeros.
  if (data.length === 0) return [];
  return areProcedures(data)
    ? convertWeeklyProcedures(data, referenceDate)
    : convertWeeklyObservations(data, referenceDate);
}

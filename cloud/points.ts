/*
 * Turns recorded observations, procedures and fasts into points and measures for a day or a longer
 * period. `byDay` first sorts the entries into days, then each pillar computes an amount per day
 * and converts that amount into points. The conversion has to happen per day, because the limits
 * apply to one day and not to the period's sum. `pointsInfo` and `totalPoints` share this path, so
 * the total agrees with the pillars.
 */
import { codeSystems } from '@/core/config/codeSystems';
import { sleepPoints } from '@/core/pillars/sleepPoints';
import type { FastIn, ObservationIn, ProcedureIn } from '@/graphql/schemaTypes.generated';
import { activityMaxSeconds, mindfulMaxSeconds, nutritionMaxServings } from '@/pillars/limits/pillarLimits';
import { isBelow, roots, sleepCode } from './ontology';
import { day, hour } from './times';

export type Entries = { observations: ObservationIn[]; procedures: ProcedureIn[]; fasts: FastIn[] };
export type Period = { start: number; end: number };

const { ucum, units } = codeSystems;

/** Takes a date in this machine's time zone, or a date-time whose offset determines when the day begins. */
export function dayOf(date: string): Period {
  // Looks only after the tenth character, past the date itself. `T23:30:00+02:00` yields midnight
  // at +02:00, which is 22:00 UTC on the day before. Without an offset, `Date.parse` reads the
  // date-time as local time.
  const offset = /(Z|[+-]\d\d:\d\d)$/.exec(date.slice(10))?.[0] ?? '';
  const start = Date.parse(`${date.slice(0, 10)}T00:00:00${offset}`);
  return { start, end: start + day };
}

export const weekFrom = (date: string): Period => ({ start: dayOf(date).start, end: dayOf(date).start + 7 * day });

/**
 * Includes the given day: with `days` = 7, the period covers it and the six before it.
 */
export const daysUpTo = (date: string, days: number): Period => ({
  start: dayOf(date).end - days * day,
  end: dayOf(date).end,
});

const hours = (start: string | null | undefined, end: string | null | undefined) =>
  start && end ? (Date.parse(end) - Date.parse(start)) / hour : 0;
const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** An entry counts for the day on which it ends. Empty days are left out, because a request may name any period. */
function byDay({ observations, procedures, fasts }: Entries, { start, end }: Period): Entries[] {
  const days = new Map<number, Entries>();
  function dayAt(time: string | null | undefined) {
    const moment = Date.parse(time ?? '');
    // A missing or malformed time parses to NaN, for which both comparisons are false, so the
    // negated form rejects it. Testing `moment < start || moment >= end` would let it through.
    if (!(moment >= start && moment < end)) return undefined;
    // A moment 30 hours after the start gets index 1, the second day.
    const index = Math.floor((moment - start) / day);
    if (!days.has(index)) days.set(index, { observations: [], procedures: [], fasts: [] });
    return days.get(index);
  }
  for (const entry of observations) dayAt(entry.effectiveDateTime)?.observations.push(entry);
  for (const entry of procedures) dayAt(entry.performedPeriod?.end)?.procedures.push(entry);
  for (const entry of fasts) dayAt(entry.end)?.fasts.push(entry);
  return [...days.values()];
}

const isOf = (record: ObservationIn | ProcedureIn, code: string) =>
  record.code?.coding?.some((coding) => isBelow(coding, code)) ?? false;
const hoursOf = ({ procedures }: Entries, code: string) =>
  sum(procedures.filter((entry) => isOf(entry, code)).map(({ performedPeriod: p }) => hours(p?.start, p?.end)));

/**
 * `amount` adds up one day's entries in the unit of `measure`, and `points` takes that day's
 * amount. `target` is also for one day.
 */
type Pillar = {
  code: string;
  measure: { unit: string; code: string; target: number };
  amount(entries: Entries): number;
  /** What exceeds the most that a user can record for one day earns nothing. */
  points(amount: number): number;
};

/** A fast that takes longer has been forgotten. */
export const maxFastLength = 7 * day;

const minutes = (target: number) => ({ unit: 'minutes', code: 'min', target });
const pillars: Pillar[] = [
  {
    code: 'fasting',
    measure: { unit: 'hours', code: 'h', target: 16 },
    amount: ({ fasts }) => sum(fasts.map(({ start, end }) => hours(start, end))),
    // A fast counts in full on the day it ends, so an amount may exceed 24 hours. The cap is 168
    // hours, or 16800 points; the target of 16 hours earns 1600.
    points: (amount) => Math.min(amount, maxFastLength / hour) * 100,
  },
  {
    code: 'mindfulness',
    measure: minutes(20),
    amount: (entries) => hoursOf(entries, roots.mindfulness) * 60,
    points: (amount) => Math.min(amount, mindfulMaxSeconds / 60) * 100,
  },
  {
    code: 'activity',
    measure: minutes(30),
    amount: (entries) => hoursOf(entries, roots.activity) * 60,
    // 30 minutes come to 30 × 200 / 3 = 2000 points, as do 20 mindful minutes or 5 servings, as
    // long as the cap is not lower.
    points: (amount) => (Math.min(amount, activityMaxSeconds / 60) * 200) / 3,
  },
  {
    code: 'nutrition',
    measure: { unit: 'arbitrary unit', code: "[arb'U]", target: 5 },
    amount: ({ observations }) =>
      sum(
        observations.filter((entry) => isOf(entry, roots.food)).map(({ valueQuantity }) => valueQuantity?.value ?? 0),
      ),
    points: (amount) => Math.min(amount, nutritionMaxServings) * 400,
  },
  {
    code: 'sleep',
    measure: { unit: 'hours', code: 'h', target: 7 },
    amount: (entries) => hoursOf(entries, sleepCode),
    points: sleepPoints,
  },
];

/** Each pillar's points and measures over a day or a week. The first entry is the total. */
export function pointsInfo(entries: Entries, period: Period) {
  const days = byDay(entries, period);
  const dayCount = Math.round((period.end - period.start) / day);
  const points = (value: number) => ({
    value,
    target: 0,
    unit: dayCount === 1 ? 'OVRA Points' : 'Weekly OVRA Points',
    system: units,
    code: 'zqp',
  });
  const nodes = pillars.map(({ code, measure, amount, points: pointsFor }) => {
    const amounts = days.map(amount);
    // The measure is not capped, unlike the points. In a week with 20 and 10 mindful minutes on
    // two days, the value is 30 and the target 20 × 7 = 140.
    const value = { ...measure, value: sum(amounts), target: measure.target * dayCount };
    // Repeats the fasting hours and target under a second code and system.
    const milestone = { ...value, system: units, code: 'milestone-h' };
    return {
      code,
      values: [
        points(sum(amounts.map(pointsFor))),
        { ...value, system: ucum },
        ...(code === 'fasting' ? [milestone] : []),
      ],
    };
  });
  return [{ code: 'All', values: [points(totalPoints(entries, period))] }, ...nodes];
}

export const totalPoints = (entries: Entries, period: Period) =>
  sum(byDay(entries, period).flatMap((entry) => pillars.map(({ amount, points }) => points(amount(entry)))));

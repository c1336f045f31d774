import { isSameDay } from 'date-fns/isSameDay';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import { t } from '@/core/i18n';
import type { FullObservationFragment, FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import { convertProcedureToDisplayItem } from './pillarListItems';

/** For an entry that lasts over midnight: whether it counts for the day of its start or of its end. */
export const StartOrEnd = { End: 0, Start: 1 } as const;
export type StartOrEnd = (typeof StartOrEnd)[keyof typeof StartOrEnd];

const daysOpenForChanges = 7;

/** Whether entries of that day can still be added, changed or deleted. */
export const allowedToEditDataEntry = (date: Date) => date >= startOfDay(subDays(new Date(), daysOpenForChanges));

export const passTimeToEditEntryMessage = t('Unable to adjust data past seven days.');

type Serving = Pick<FullObservationFragment, 'valueQuantity'> &
  Partial<Pick<FullObservationFragment, 'effectiveDateTime'>>;

/** The total of a day's entries, in minutes or, for sleep, in hours. */
export function calculateTodayMinutes(
  procedures: FullProcedureFragment[] | null | undefined,
  countedBy: StartOrEnd = StartOrEnd.Start,
  day: Date = new Date(),
) {
  const ofDay = (procedures ?? []).filter((procedure) => {
    const { start, end } = procedure.performedPeriod ?? {};
    const date = countedBy === StartOrEnd.End ? end : start;
    return start && date && isSameDay(new Date(date), day);
  });
  const total = ofDay.reduce((sum, procedure) => sum + convertProcedureToDisplayItem(procedure).quantity, 0);
  return Math.round(total * 100) / 100;
}

/** A serving without a time counts for today. */
export const calculateTodayServings = (observations: Serving[] | null | undefined, day: Date = new Date()) =>
  (observations ?? [])
    .filter(({ effectiveDateTime: time }) => time !== null && isSameDay(time ? new Date(time) : new Date(), day))
    .reduce((sum, { valueQuantity }) => sum + (valueQuantity?.value ?? 0), 0);

/** The items with a position come first, in that order. */
export function quickAddOrder<Item extends { title: string }>(
  items: Item[],
  positions: Partial<Record<string, number>>,
) {
  const placeOf = ({ title }: Item) => positions[title] ?? Number.MAX_SAFE_INTEGER;
  return [...items].sort((a, b) => placeOf(a) - placeOf(b));
}

/** The next multiple of the step in the step's direction, which is negative for a step down. */
export function addToNearestInterval(value: number, step?: number) {
  if (!step) return value;
  const size = Math.abs(step);
  const round = step > 0 ? Math.floor : Math.ceil;
  return round(value / size) * size + step;
}

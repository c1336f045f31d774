/*
 * Turns observations, procedures and fasts into one row shape, so that a single list can show them
 * all. Each converter works out an amount, picks the unit's singular or plural from it and keeps
 * the source entry in object for later edits and deletes. For observations and procedures,
 * itemsOfDay first selects and sorts the raw entries by start and then applies the converter it is
 * given; fasts are mapped in the order they arrive.
 */
import { isSameDay } from 'date-fns/isSameDay';
import { dateFormatters } from '@/core/format';
import { t } from '@/core/i18n';
import { codeForProcedureType, ProcedureType } from '@/graphql/coding';
import type {
  BasicFastFragment,
  FullObservationFragment,
  FullProcedureFragment,
} from '@/graphql/mainApiFragments.generated';
import type { Bitmap } from '@/platform/media/bitmap';
import { typeOf } from './entryCodings';

export type PillarEntry =
  FullObservationFragment | FullProcedureFragment | Pick<BasicFastFragment, 'id' | 'start' | 'end'>;

/** A row of a day's entries. */
export type PillarListItem<Entry extends PillarEntry = PillarEntry> = {
  displayName: string;
  code: string;
  points: number;
  /** Servings, minutes or hours. */
  quantity: number;
  unit: string;
  thumbnailUrl?: string;
  /** Shown if the entry has no thumbnail. */
  imageId?: Bitmap;
  /** Leaves a margin around the image. */
  mediumImage?: boolean;
  object: Entry;
};

const minute = 60 * 1000;
/**
 * In milliseconds. A missing start or end gives 0, so an entry that hasn't ended has no length
 * yet.
 */
const lengthOf = (start: string | null | undefined, end: string | null | undefined) =>
  start && end ? Date.parse(end) - Date.parse(start) : 0;

/**
 * In the unit helpers, the count selects the form: in English, 1 gives the singular, and 0 or 5.52
 * the plural.
 */
const servingsUnit = (count: number) =>
  t('4349e0131288e80bbe6dc346eaaa0907', { count, defaultValue_one: 'Serving', defaultValue_other: 'Servings' });
const minutesUnit = (count: number) =>
  t('f670ea66cfb0e90bd6090472ad692694', { count, defaultValue_one: 'Minute', defaultValue_other: 'Minutes' });
const hoursUnit = (count: number) =>
  t('6a7e73161603d87b26a8eac49dab0a9c', { count, defaultValue_one: 'Hour', defaultValue_other: 'Hours' });

/**
 * The points are a flat 500 whatever the quantity. A missing value is listed as 0 servings.
 */
export function convertObservationToItem(
  observation: FullObservationFragment,
): PillarListItem<FullObservationFragment> {
  const coding = typeOf(observation);
  const quantity = observation.valueQuantity?.value ?? 0;
  return {
    displayName: coding?.display ?? '',
    code: coding?.code ?? '',
    points: 500,
    quantity,
    unit: servingsUnit(quantity),
    thumbnailUrl: coding?.educationContent?.thumbnail ?? undefined,
    object: observation,
  };
}

/**
 * The thumbnail is left out unless includeImage is set, which leaves the row to its imageId.
 * Points are a flat 100.
 */
export function convertProcedureToDisplayItem(
  procedure: FullProcedureFragment,
  { includeImage = false } = {},
): PillarListItem<FullProcedureFragment> {
  const coding = typeOf(procedure);
  const minutes = lengthOf(procedure.performedPeriod?.start, procedure.performedPeriod?.end) / minute;
  // Sleep is the one type shown in hours; other procedures stay in minutes.
  const isSleep = coding?.code === codeForProcedureType(ProcedureType.Sleep);
  const amount = isSleep ? minutes / 60 : minutes;
  return {
    displayName: coding?.display ?? '',
    code: coding?.code ?? '',
    points: 100,
    quantity: Math.round(amount * 100) / 100,
    unit: isSleep ? hoursUnit(amount) : minutesUnit(amount),
    thumbnailUrl: (includeImage && coding?.educationContent?.thumbnail) || undefined,
    object: procedure,
  };
}

type Fast = Pick<BasicFastFragment, 'id' | 'start' | 'end'>;

/**
 * Points grow with the length at 100 an hour: 16 hours 15 minutes give 1625. An end before the
 * start earns 0 points and not a negative number. The quantity isn't rounded here, unlike that of
 * a procedure.
 */
export function convertFastToItem(fast: Fast): PillarListItem<Fast> {
  const hours = lengthOf(fast.start, fast.end) / minute / 60;
  const fastStartTime = fast.start ? dateFormatters.shortTime(new Date(fast.start)) : '';
  return {
    displayName: t('Started at {{fastStartTime}} ', { fastStartTime }),
    code: 'F&F',
    points: Math.round(100 * Math.max(0, hours)),
    quantity: hours,
    unit: hoursUnit(hours),
    object: fast,
  };
}

export const convertFastHistoryToItems = (fasts: Fast[]) => fasts.map(convertFastToItem);

type Listed = FullObservationFragment | FullProcedureFragment;

/**
 * Gives a timestamp, so dates with different offsets compare by their actual moment. A missing
 * start gives NaN, which matches no day, so itemsOfDay drops the entry before it sorts.
 */
const startOf = (entry: Listed) =>
  Date.parse((entry.__typename === 'Procedure' ? entry.performedPeriod?.start : entry.effectiveDateTime) ?? '');

/** The latest first. An entry over midnight is listed on the day on which it starts. */
export const itemsOfDay = <Entry extends Listed>(
  entries: Entry[],
  day: Date,
  toItem: (entry: Entry) => PillarListItem<Entry>,
) =>
  entries
    .filter((entry) => isSameDay(startOf(entry), day))
    .sort((a, b) => startOf(b) - startOf(a))
    .map((entry) => toItem(entry));

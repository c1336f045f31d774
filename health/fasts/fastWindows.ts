import { isSameDay } from 'date-fns/isSameDay';
import type { FastingWindow } from '@/core/pillars';
import type { UserFastsQueryQuery } from '@/graphql/mainApiDocuments.generated';
import type { BasicFastFragment } from '@/graphql/mainApiFragments.generated';
import { getFastsStats } from './fastStats';

export type FastWindow = NonNullable<UserFastsQueryQuery['fastHistory']>[number];

type Period = Pick<FastingWindow, 'from' | 'until'>;
type Fasts = readonly BasicFastFragment[];

/** The periods that decide in which windows a fast appears. All are of the same length: a week, a month or a year. */
export type FastPeriods = {
  /** The period that the cached query asked for. */
  queried: Period;
  /** The period in which the fast ended, or the current one while it runs. */
  ended: Period;
  /** The period after `ended`. */
  following: Period;
};

/**
 * Replaces a fast in the list of a window. A fast that isn't listed is added, but only if it ended before the window's
 * end.
 */
export function updateFasts<Fast extends { id: string; end: string | null }>(
  fasts: readonly Fast[],
  fast: Fast,
  windowEnd = new Date(),
): Fast[] {
  const isListed = fasts.some(({ id }) => id === fast.id);
  if (!isListed && fast.end && new Date(fast.end) <= windowEnd) return [...fasts, fast];
  return fasts.map((listed) => (listed.id === fast.id ? fast : listed));
}

const endsWith = (period: Period) => (window: FastWindow) => window.end !== null && isSameDay(window.end, period.until);

const statsOver = ({ from, until }: Period, fasts: Fasts) => getFastsStats(fasts, new Date(from), new Date(until));

const windowOf = (period: Period, fasts: BasicFastFragment[], counted: Fasts = fasts): FastWindow => ({
  __typename: 'FastWindow',
  start: period.from,
  end: period.until,
  fasts,
  ...statsOver(period, counted),
});

const merged = (window: FastWindow, fast: BasicFastFragment, { until }: Period): FastWindow => ({
  ...window,
  fasts: updateFasts(window.fasts ?? [], fast, new Date(until)),
});

/** A fast can be listed in two windows, but counts once. */
const fastsOf = (windows: FastWindow[]) => [
  ...new Map(windows.flatMap(({ fasts }) => fasts ?? []).map((fast) => [fast.id, fast])).values(),
];

/**
 * The windows of a cached query, newest first, after `fast` was added or changed. The server returns one window for the
 * queried period. A fast that ended later puts the window of that later period in front of it. Returns undefined if
 * the windows don't fit the periods.
 */
export function updateWindows(
  windows: FastWindow[],
  fast: BasicFastFragment,
  { queried, ended, following }: FastPeriods,
): FastWindow[] | undefined {
  const endedInQueried = ended.until === queried.until;
  const [first] = windows;

  if (!first)
    return endedInQueried ? [windowOf(queried, [fast])] : [windowOf(ended, [fast]), windowOf(queried, [], [fast])];

  if (windows.length === 2) {
    const later = windows.find(endsWith(endedInQueried ? following : ended));
    const own = windows.find(endsWith(queried));
    if (!later || !own) return undefined;
    const newLater = endedInQueried ? later : merged(later, fast, ended);
    const newOwn = merged(own, fast, queried);
    return [newLater, { ...newOwn, ...statsOver(queried, fastsOf([newLater, newOwn])) }];
  }

  if (endsWith(ended)(first)) return [windowOf(queried, merged(first, fast, queried).fasts ?? [])];

  if (endsWith(queried)(first)) {
    const newest = windowOf(ended, [fast]);
    return [newest, { ...first, ...statsOver(queried, fastsOf([newest, ...windows])) }];
  }
  return undefined;
}

/** Removes a deleted fast from the windows, and then the windows without fasts. */
export function removeFromWindows(windows: FastWindow[], fastId: string, queried: Period): FastWindow[] {
  const remaining = withoutFast(windows, fastId).filter(({ fasts }) => fasts?.length);
  const stats = statsOver(queried, fastsOf(remaining));
  return remaining.map((window) => ({ ...window, ...stats }));
}

export const withoutFast = <Window extends { fasts: { id: string }[] | null }>(windows: Window[], fastId: string) =>
  windows.map((window) => ({ ...window, fasts: window.fasts?.filter(({ id }) => id !== fastId) ?? null }));

import type { ApolloCache } from '@apollo/client';
import { isSameISOWeek } from 'date-fns/isSameISOWeek';
import { subMilliseconds } from 'date-fns/subMilliseconds';
import { localISOString } from '@/core/format';
import { createFastingWindow, getPillarWeekEndDate, getPillarWeekStartDate } from '@/core/pillars';
import { getAuthUserId } from '@/core/store';
import { cachedQuery } from '@/graphql/writes';
import { FastingPillarFastsQueryDocument, type SimpleFastFragmentFragment } from './fasts.generated';
import { withoutFast } from './fastWindows';
import { removeFastFromUserFastsCache, userFasts } from './userFastsCache';

export const isFastingDuringWeek = (start: Date, end = new Date()) => isSameISOWeek(start, end);

type Window = Parameters<typeof createFastingWindow>[0];

/** The user's fasts by week. */
export const pillarFasts = cachedQuery(FastingPillarFastsQueryDocument, (window: Window) => ({
  user: getAuthUserId(),
  ...createFastingWindow(window),
}));

/** What the fasting pillar shows: the weeks of the last four months, newest first. */
export const pillarHistory = (): Window => ({ date: new Date(), fromDiffDuration: 4, fromDiffType: 'months' });

/** Adds a fast that has ended to the week in which it ended, or moves it there. */
export function addFastToUserPillarHistoryCache(start: Date, end: Date, id: string, cache: ApolloCache) {
  const history = pillarHistory();
  const fast: SimpleFastFragmentFragment = {
    __typename: 'Fast',
    id,
    start: localISOString(start),
    end: localISOString(end),
  };
  pillarFasts.update(cache, history, (data) => {
    // Remove the fast first. While it was running, the server listed it in the current week.
    const windows = withoutFast(data.fastHistory ?? [], id);
    if (end < new Date(createFastingWindow(history).from)) return { fastHistory: windows };
    const week = windows.find(
      (window) => window.start && window.end && new Date(window.start) <= end && end <= new Date(window.end),
    );
    if (week) {
      const withFast = { ...week, fasts: [...(week.fasts ?? []), fast] };
      return { fastHistory: windows.map((window) => (window === week ? withFast : window)) };
    }
    const newWeek = {
      __typename: 'FastWindow' as const,
      start: getPillarWeekStartDate(end).toISOString(),
      end: subMilliseconds(getPillarWeekEndDate(end), 1).toISOString(),
      fasts: [fast],
    };
    return { fastHistory: [newWeek, ...windows] };
  });
}

/** Removes a deleted fast from the pillar's history, and from the cached week of `date`. */
export function removeFastAndUpdateUserPillarHistoryCache(date: Date, cache: ApolloCache, fastId: string) {
  pillarFasts.update(
    cache,
    pillarHistory(),
    ({ fastHistory }) => fastHistory && { fastHistory: withoutFast(fastHistory, fastId) },
  );
  // `userFasts` shares this cached week, and also needs its statistics. Change the week through that query if possible,
  // or its result would become incomplete.
  if (userFasts.read(cache, { date, windowType: 'isoWeek' })) {
    removeFastFromUserFastsCache(date, cache, 'isoWeek', fastId);
    return;
  }
  pillarFasts.update(
    cache,
    { date },
    ({ fastHistory }) =>
      fastHistory && { fastHistory: withoutFast(fastHistory, fastId).filter(({ fasts }) => fasts?.length) },
  );
}

import type { ApolloCache } from '@apollo/client';
import { isSameISOWeek } from 'date-fns/isSameISOWeek';
import { subMilliseconds } from 'date-fns/subMilliseconds';
import { createFastingWindow, getPillarWeekEndDate, getPillarWeekStartDate } from '@/core/fasting';
import { localISOString } from '@/core/format';
import { getAuthUserId } from '@/core/store';
import { contain } from '../contain';
import { FastingPillarFastsQueryDocument, type SimpleFastFragmentFragment } from './fasts.generated';
import { withoutFast } from './fastWindows';
import { removeFastFromUserFastsCache, userFastsQuery } from './userFastsCache';

export const isFastingDuringWeek = (start: Date, end = new Date()) => isSameISOWeek(start, end);

const pillarFastsQuery = (options: Parameters<typeof createFastingWindow>[0]) => ({
  query: FastingPillarFastsQueryDocument,
  variables: { user: getAuthUserId(), ...createFastingWindow(options) },
});

/** The history that the fasting pillar shows: the weeks of the last four months, newest first. */
export const fastingPillarHistoryQuery = () =>
  pillarFastsQuery({ date: new Date(), fromDiffDuration: 4, fromDiffType: 'months' });

/** Adds a fast that has ended to the week in which it ended. */
export function addFastToUserPillarHistoryCache(start: Date, end: Date, id: string, cache: ApolloCache) {
  const query = fastingPillarHistoryQuery();
  if (end < new Date(query.variables.from)) return;
  const fast: SimpleFastFragmentFragment = {
    __typename: 'Fast',
    id,
    start: localISOString(start),
    end: localISOString(end),
  };
  cache.updateQuery(query, (data) => {
    if (!data) return undefined;
    // The server lists a running fast in the current week.
    const windows = withoutFast(data.fastHistory ?? [], id);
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
  contain('removeFastFromUserFastsCache - There was a problem reconciling the user fast history', () => {
    cache.updateQuery(
      fastingPillarHistoryQuery(),
      (data) => data?.fastHistory && { fastHistory: withoutFast(data.fastHistory, fastId) },
    );
    // Both queries store the week in one cache field. Without its statistics, the user's fasts would be incomplete.
    if (cache.readQuery(userFastsQuery(date, 'isoWeek'))) {
      removeFastFromUserFastsCache(date, cache, 'isoWeek', fastId);
      return;
    }
    cache.updateQuery(pillarFastsQuery({ date }), (data) =>
      data?.fastHistory?.length
        ? { fastHistory: withoutFast(data.fastHistory, fastId).filter(({ fasts }) => fasts?.length) }
        : undefined,
    );
  });
}

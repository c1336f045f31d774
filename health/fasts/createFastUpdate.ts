/*
 * Shows a new fast in the cache, first as guessed from the request's variables and then as the
 * server returns it. Apollo runs the update for both. A running fast changes the fasting status,
 * while an ended one goes into the history lists that the current app uses. Today's eating window
 * is written in both cases.
 */
import type { ApolloCache } from '@apollo/client';
import { isToday } from 'date-fns/isToday';
import { App, currentApp, isCurrentAppZQ } from '@/core/config';
import { safeCacheUpdate } from '@/graphql/writes';
import { OPTIMISTIC_FAST_ID, updateCacheForFastingStatusChange } from './fastingStatusCache';
import type { CreateFastMutation, CreateFastMutationVariables } from './fasts.generated';
import { addFastToUserPillarHistoryCache } from './pillarHistoryCache';
import { setLastFastsSinceToday, writeToTodayEatingWindowFastHistory } from './todaysFasts';
import { updateUserFastsHistory } from './userFastsCache';

/**
 * Omitted values become null, because Apollo treats undefined as a missing field. A null `end`
 * also marks the fast as running in the update below.
 */
export const optimisticCreateFast = ({ fast }: CreateFastMutationVariables) => ({
  __typename: 'Mutation' as const,
  createFast: {
    __typename: 'Fast' as const,
    isStale: false,
    deleted: false,
    start: fast.start,
    end: fast.end ?? null,
    goalDuration: fast.goalDuration ?? null,
    id: OPTIMISTIC_FAST_ID,
  },
});

/** The cache update of each mutation that creates a fast: one that starts now, or a past one that is entered later. */
export const createFastUpdate = (userId: string) =>
  safeCacheUpdate((cache: ApolloCache, { data }: { data?: CreateFastMutation | null }) => {
    const fast = data?.createFast;
    writeToTodayEatingWindowFastHistory(cache, fast);
    if (!fast) return;
    const { id, start, end } = fast;
    // A running fast stops here, so the history lists below receive only fasts with an end.
    if (!end) {
      updateCacheForFastingStatusChange({ proxy: cache, newCurrentFast: fast, currentUserId: userId });
      return;
    }
    if (isCurrentAppZQ()) {
      if (start) addFastToUserPillarHistoryCache(new Date(start), new Date(end), id, cache);
      updateUserFastsHistory(fast, cache);
      // A query can have loaded the fast before the mutation's response arrived.
      const isListed = (fasts: { id: string }[]) => fasts.some((listed) => listed.id === id);
      // The newest fast goes first. One that ended yesterday at 23:00 leaves the list as it was,
      // even if it is entered today.
      setLastFastsSinceToday(cache, (fasts) => (isToday(end) && !isListed(fasts) ? [fast, ...fasts] : fasts));
    } else if (currentApp() === App.Tarvel) {
      updateUserFastsHistory(fast, cache);
    }
  });

/*
 * Sends a change of a fast's times or goal to the server and brings the cached views of that fast
 * in line with it. The hook merges the old fast with the mutation's variables, and the merged fast
 * serves as the optimistic response and also as the result if the change went through without a
 * response. Both ways lead to the same cache update, which needs the old times to find the lists
 * that the fast has to leave. The event for the extensions comes last, so a failed change sends
 * none.
 */
import type { ApolloCache } from '@apollo/client';
import { isToday } from 'date-fns/isToday';
import { type ReactNode, useCallback } from 'react';
import { isCurrentAppZQ } from '@/core/config';
import { ExtensionManager } from '@/core/extensions';
import { getAuthUserId } from '@/core/store';
import type { BasicFastFragment } from '@/graphql/mainApiFragments.generated';
import { accepted, changeOnce, safeCacheUpdate } from '@/graphql/writes';
import { updateCacheForFastingStatusChange } from './fastingStatusCache';
import {
  CachedCurrentFastQueryDocument,
  type FastingPillarFast_FastFragment,
  type UpdateFastMutationMutation,
  type UpdateFastMutationMutationVariables,
  useUpdateFastMutationMutation,
} from './fasts.generated';
import { addFastToUserPillarHistoryCache } from './pillarHistoryCache';
import { markFastAsRecentlyEnded, unmarkFastAsRecentlyEnded } from './recentlyEndedFasts';
import { setLastFastsSinceToday, updateTodayEatingWindowFastHistory } from './todaysFasts';
import { hasTimesOf, reloadFasts, removeFastAndUpdateUserFastsCache, updateUserFastsHistory } from './userFastsCache';

const endedToday = ({ end }: { end: string | null }) => end !== null && isToday(end);

/** The fasts that ended today, after `updated` was changed. */
function withUpdatedFast(fasts: FastingPillarFast_FastFragment[], updated: BasicFastFragment) {
  // A fast whose end was moved from yesterday to today isn't in the list yet, so it is put in
  // front.
  if (endedToday(updated) && !fasts.some(({ id }) => id === updated.id)) return [updated, ...fasts];
  // Merging comes before filtering, so a fast whose end was moved from today to yesterday drops
  // out here.
  return fasts.map((fast) => (fast.id === updated.id ? { ...fast, ...updated } : fast)).filter(endedToday);
}

/**
 * The cache update of each mutation that changes or ends a fast. `before` is the fast without the change. If its times
 * are in another week, it is removed from that week's list.
 */
export const updateCacheForUpdatedFast = safeCacheUpdate(
  (
    cache: ApolloCache,
    { data }: { data?: UpdateFastMutationMutation | null },
    before?: Pick<BasicFastFragment, 'start' | 'end'>,
  ) => {
    const fast = data?.updateFast;
    if (!fast) return;
    const { id, start, end } = fast;
    updateTodayEatingWindowFastHistory(cache, fast);
    // Read before the status change below replaces the current fast with null. If the query isn't
    // cached, the result is undefined and the fast counts as not current.
    const isCurrent = cache.readQuery({ query: CachedCurrentFastQueryDocument })?.currentFast?.id === id;
    // A fast that still runs stops here, so the steps below can rely on an end.
    if (!end) return;
    if (start) {
      // Removal comes first, because the update after it reaches only the periods between the new
      // start and end. A fast that was running has no old end, so there is nothing to remove.
      if (before?.start && before.end)
        removeFastAndUpdateUserFastsCache(new Date(before.start), new Date(before.end), cache, id);
      updateUserFastsHistory(fast, cache);
      if (isCurrentAppZQ()) {
        setLastFastsSinceToday(cache, (fasts) => withUpdatedFast(fasts, fast));
        addFastToUserPillarHistoryCache(new Date(start), new Date(end), id, cache);
      }
    }
    if (!isCurrent) return;
    markFastAsRecentlyEnded(id);
    updateCacheForFastingStatusChange({ proxy: cache, newCurrentFast: null, currentUserId: getAuthUserId() });
  },
);

/** Changes or ends a fast, and then tells the app's extensions, which show the running one. */
function useUpdateFast() {
  const [mutate, state] = useUpdateFastMutationMutation();
  const { client } = state;
  const update = useCallback(
    async (fast: BasicFastFragment, variables: UpdateFastMutationMutationVariables) => {
      const { id, end } = variables;
      const start = variables.start ?? fast.start;
      const goalDuration = variables.goalDuration ?? fast.goalDuration;
      // An `end` of undefined means that it isn't changed, while null is a value of its own: a
      // fast without an end. With `??`, null would bring back the old end.
      const changed = { ...fast, start, end: end === undefined ? fast.end : end, goalDuration };
      const updateCache = (cache: ApolloCache, result: { data?: UpdateFastMutationMutation | null }) =>
        updateCacheForUpdatedFast(cache, result, fast);
      const response = await changeOnce(
        () =>
          accepted(
            mutate({
              variables,
              update: updateCache,
              optimisticResponse: { updateFast: changed },
            }),
          ),
        async () => {
          // The week of the new end is loaded, because the fast is listed there if the change got
          // through.
          const stored = (await reloadFasts(client, changed.end))?.find((other) => other.id === id);
          // The times are compared as instants, so 10:00+02:00 equals 08:00Z.
          return stored !== undefined && hasTimesOf(changed)(stored) && stored.goalDuration === goalDuration;
        },
      ).catch((failure) => {
        // The optimistic update may already have marked a running fast as ended, and Apollo's
        // rollback covers only its own cache.
        if (!fast.end) unmarkFastAsRecentlyEnded(id);
        throw failure;
      });
      const result = response ?? { data: { updateFast: changed } };
      // Without a response Apollo has no result to write, so the merged fast is written here.
      if (!response) updateCache(client.cache, result);
      ExtensionManager.sendEvent({ type: 'FAST_UPDATED', id, start, end, goalDuration });
      return result;
    },
    [mutate, client],
  );
  return [update, state] as const;
}

type UpdateFast = ReturnType<typeof useUpdateFast>;

export const MutationUpdateFast = ({ children }: { children: (...updateFast: UpdateFast) => ReactNode }) =>
  children(...useUpdateFast());

import type { ApolloCache } from '@apollo/client';
import { endOfToday } from 'date-fns/endOfToday';
import { startOfYesterday } from 'date-fns/startOfYesterday';
import { useToday } from '@/common/helpers';
import { getStartOfDate } from '@/core/format';
import { getAuthUserId } from '@/core/store';
import { cachedQuery, safeCacheUpdate } from '@/graphql/writes';
import {
  CurentAndLastFastSinceDateDocument,
  EatingWindowUserFastsQueryDocument,
  type EatingWindowUserFastsQueryQuery,
  type FastingPillarFast_FastFragment,
} from './fasts.generated';

type EatingWindow = NonNullable<EatingWindowUserFastsQueryQuery['fastHistory']>[number];
type EatingWindowFast = NonNullable<EatingWindow['fasts']>[number];
type FastWithTimes = Pick<EatingWindowFast, 'id' | 'start' | 'end'>;

/** The variables that select the fasts of yesterday and today. The eating window is the time between them. */
export const getTodaysFastHistory = () => ({
  user: getAuthUserId(),
  from: startOfYesterday().toISOString(),
  until: endOfToday().toISOString(),
});

const eatingWindow = cachedQuery(EatingWindowUserFastsQueryDocument, getTodaysFastHistory);

export function useTodaysFastHistory(options?: Parameters<typeof eatingWindow.useQuery>[1]) {
  useToday();
  // Ask the server even if the list is cached. If a fast started before this query had loaded, the list has only that
  // fast.
  const { data, loading } = eatingWindow.useQuery(undefined, { fetchPolicy: 'cache-and-network', ...options });
  return { fastHistory: data?.fastHistory, loading };
}

/** Unlike other cached lists, this one is created if it isn't cached yet. */
const updateEatingWindow = safeCacheUpdate(
  (cache: ApolloCache, change: (fasts: EatingWindowFast[], isCached: boolean) => EatingWindowFast[] | undefined) => {
    cache.updateQuery(eatingWindow.optionsFor(), (data) => {
      const window = data?.fastHistory?.[0];
      const fasts = change(window?.fasts ?? [], window !== undefined);
      return fasts && { fastHistory: [{ __typename: 'FastWindow' as const, ...window, fasts }] };
    });
  },
);

const without = (fasts: EatingWindowFast[], fastId: string) => fasts.filter(({ id }) => id !== fastId);

const withFast = (fasts: EatingWindowFast[], { id, start, end }: FastWithTimes) => [
  ...without(fasts, id),
  { __typename: 'Fast' as const, end, id, start },
];

const endedBeforeYesterday = ({ end }: FastWithTimes) => end !== null && new Date(end) < startOfYesterday();

/** Adds a new fast, unless it ended before yesterday. */
export function writeToTodayEatingWindowFastHistory(proxy: ApolloCache, newCurrentFast?: FastWithTimes | null) {
  if (!newCurrentFast || endedBeforeYesterday(newCurrentFast)) return;
  updateEatingWindow(proxy, (fasts) => withFast(fasts, newCurrentFast));
}

/** Changes a fast, or removes it if it ended before yesterday. */
export function updateTodayEatingWindowFastHistory(proxy: ApolloCache, updatedFast?: FastWithTimes | null) {
  if (!updatedFast) return;
  if (endedBeforeYesterday(updatedFast)) removeFromTodayEatingWindowFastHistory(proxy, updatedFast.id);
  else updateEatingWindow(proxy, (fasts) => withFast(fasts, updatedFast));
}

export function removeFromTodayEatingWindowFastHistory(proxy: ApolloCache, deletedFastId?: string | null) {
  if (!deletedFastId) return;
  updateEatingWindow(proxy, (fasts, isCached) => (isCached ? without(fasts, deletedFastId) : undefined));
}

/** The variables of the current fast with the fasts since the start of today. */
export const getLastFastsSinceTodayVariables = () => ({
  userId: getAuthUserId(),
  since: getStartOfDate().toISOString(),
});

const fastsSinceToday = cachedQuery(CurentAndLastFastSinceDateDocument, getLastFastsSinceTodayVariables);

/** Replaces the cached fasts of today, which are kept newest first. */
export function setLastFastsSinceToday(
  cache: ApolloCache,
  manipulateCachedTodaysFasts: (fasts: FastingPillarFast_FastFragment[]) => FastingPillarFast_FastFragment[],
) {
  const startOf = ({ start }: FastingPillarFast_FastFragment) => new Date(start ?? 0).getTime();
  fastsSinceToday.update(cache, undefined, (data) => {
    if (!data.fastWindow) return undefined;
    const fasts = manipulateCachedTodaysFasts(data.fastWindow.fasts ?? []);
    return {
      ...data,
      fastWindow: { ...data.fastWindow, fasts: [...fasts].sort((a, b) => startOf(b) - startOf(a)) },
    };
  });
}

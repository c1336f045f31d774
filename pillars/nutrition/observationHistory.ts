import { useApolloClient } from '@apollo/client/react';
import { type ReactNode, useEffect, useMemo } from 'react';
import { usePaging } from '@/common/lists';
import type { PillarTypes } from '@/graphql/coding';
import { useGetObservationsRangeQueryQuery } from '@/graphql/mainApiDocuments.generated';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import {
  useDeletedResourcesFromMutationCache,
  useMarkResourceFromMutationCacheProcessed,
  usePendingLocalResourcesFromMutationCache,
} from '@/health';
import {
  appendObservationToNutritionCache,
  getObservationHistoryVariables,
  observationsIn,
  readObservationsRange,
} from './nutritionWeek';

type HistoryOptions = {
  /** The only pillar whose entries are observations. */
  pillarType: typeof PillarTypes.Nutrition;
  startDate: Date;
  /** No longer part of the history. */
  endDate: Date;
  /** Of several views of the same week, one reloads it, and takes up the entries that the cached list lacks. */
  primary?: boolean;
};

const isWithin =
  (from: number, until: number) =>
  ({ effectiveDateTime }: FullObservationFragment) => {
    const time = Date.parse(effectiveDateTime ?? '');
    return time >= from && time < until;
  };

/**
 * The pillar's entries of a week, including those that were saved before the week's list was cached. Also returns
 * whether that is all of them.
 */
export function useObservationHistory({ pillarType, startDate, endDate, primary = false }: HistoryOptions) {
  const { cache } = useApolloClient();
  const variables = getObservationHistoryVariables(pillarType, startDate, endDate);
  const query = useGetObservationsRangeQueryQuery({
    variables,
    fetchPolicy: primary ? 'cache-and-network' : 'cache-first',
  });
  const list = query.data?.patient?.observationsConnection;
  const history = usePaging(query, {
    items: list?.edges,
    pageInfo: list?.pageInfo,
    minItems: Number.POSITIVE_INFINITY,
  });
  const nextPage = history.kind === 'ready' ? history.nextPage : undefined;
  const isExhausted = nextPage === 'none';

  const allPending = usePendingLocalResourcesFromMutationCache(pillarType);
  const [from, until] = [startDate.getTime(), endDate.getTime()];
  const pending = useMemo(() => allPending.filter(isWithin(from, until)), [allPending, from, until]);
  const markProcessed = useMarkResourceFromMutationCacheProcessed(pillarType);
  // No dependencies: further entries can become pending while others are being taken up.
  useEffect(() => {
    if (!primary || !isExhausted || query.loading || pending.length === 0) return;
    // A log-out empties the cache.
    if (!readObservationsRange(variables, cache)?.patient?.observationsConnection) return;
    for (const observation of pending) {
      appendObservationToNutritionCache(cache, observation, variables);
      markProcessed(observation.id);
    }
  });

  const deleted = useDeletedResourcesFromMutationCache(pillarType);
  const data = useMemo(() => {
    const listed = observationsIn(query.data).filter(({ id }) => !deleted.includes(id));
    return [...listed, ...pending.filter(({ id }) => listed.every((observation) => observation.id !== id))];
  }, [query.data, pending, deleted]);
  const result = {
    pillarType,
    startDate,
    endDate,
    data,
    loading: history.kind === 'loading' || nextPage === 'available' || nextPage === 'loading',
    /** Present if the entries, or some of them, could not be loaded. */
    retry: history.kind === 'failed' ? history.retry : nextPage === 'failed' ? history.fetchNextPage : undefined,
  };
  return [result, isExhausted] as const;
}

export type ObservationHistoryResult = ReturnType<typeof useObservationHistory>[0];

type ObservationHistoryProps = HistoryOptions & {
  children: (...history: ReturnType<typeof useObservationHistory>) => ReactNode;
};

export const ObservationHistory = ({ children, ...options }: ObservationHistoryProps) =>
  children(...useObservationHistory(options));

import { useApolloClient } from '@apollo/client/react';
import { type ReactNode, useEffect, useMemo } from 'react';
import { usePaging } from '@/common/lists';
import { useGetProceduresQueryQuery } from '@/graphql/mainApiDocuments.generated';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import {
  useDeletedResourcesFromMutationCache,
  useMarkResourceFromMutationCacheProcessed,
  usePendingLocalResourcesFromMutationCache,
} from '../pending/mutationCacheHooks';
import { appendProcedureToProcedureCache } from './procedureCacheUpdate';
import { getProcedureHistoryVariables, type ProcedurePillar, procedureTypes } from './procedureTypes';
import { readProcedureCache } from './readProcedureCache';

type HistoryOptions = {
  pillarType: ProcedurePillar;
  startDate: Date;
  /** No longer part of the history. */
  endDate: Date;
  /** Of several views of the same week, one takes up the entries that the cached list lacks. */
  primary?: boolean;
};

const isWithin =
  (from: number, until: number) =>
  ({ performedPeriod }: FullProcedureFragment) =>
    Date.parse(performedPeriod?.start ?? '') < until &&
    Date.parse(performedPeriod?.end ?? performedPeriod?.start ?? '') >= from;

/** The pillar's entries of a week, including those that were saved before the week's list was cached. */
export function useProcedureHistory({ pillarType, startDate, endDate, primary = false }: HistoryOptions) {
  const { cache } = useApolloClient();
  const variables = getProcedureHistoryVariables(procedureTypes[pillarType], startDate, endDate);
  const query = useGetProceduresQueryQuery({ variables, fetchPolicy: 'cache-and-network' });
  const list = query.data?.patient?.proceduresConnection;
  const history = usePaging(query, {
    items: list?.edges,
    pageInfo: list?.pageInfo,
    minItems: Number.POSITIVE_INFINITY,
  });
  const nextPage = history.kind === 'ready' ? history.nextPage : undefined;
  const isComplete = nextPage === 'none' && !query.loading;

  const allPending = usePendingLocalResourcesFromMutationCache(pillarType);
  const [from, until] = [startDate.getTime(), endDate.getTime()];
  const pending = useMemo(() => allPending.filter(isWithin(from, until)), [allPending, from, until]);
  const markProcessed = useMarkResourceFromMutationCacheProcessed(pillarType);
  // No dependencies: further entries can become pending while others are being taken up.
  useEffect(() => {
    // A log-out empties the cache.
    if (!primary || !isComplete || pending.length === 0 || !readProcedureCache(variables, cache)) return;
    for (const procedure of pending) {
      appendProcedureToProcedureCache(cache, procedure, variables);
      markProcessed(procedure.id);
    }
  });

  const deleted = useDeletedResourcesFromMutationCache(pillarType);
  const data = useMemo(() => {
    const listed = list?.edges.map(({ node }) => node).filter(({ id }) => !deleted.includes(id)) ?? [];
    return [...listed, ...pending.filter(({ id }) => listed.every((procedure) => procedure.id !== id))];
  }, [list, pending, deleted]);
  return {
    pillarType,
    startDate,
    endDate,
    data,
    loading: history.kind === 'loading' || nextPage === 'available' || nextPage === 'loading',
    /** Present if the entries, or some of them, could not be loaded. */
    retry: history.kind === 'failed' ? history.retry : nextPage === 'failed' ? history.fetchNextPage : undefined,
  };
}

type ProcedureHistoryProps = HistoryOptions & {
  children: (history: ReturnType<typeof useProcedureHistory>) => ReactNode;
};

export const ProcedureHistory = ({ children, ...options }: ProcedureHistoryProps) =>
  children(useProcedureHistory(options));

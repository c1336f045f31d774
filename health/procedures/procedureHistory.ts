/*
 * Supplies a pillar's procedures of a week to components, as a hook or through a render function.
 * It queries the week's list and gives `useEntryHistory` the means to check the cache, add a
 * procedure to it and read an entry's period.
 */
import { useApolloClient } from '@apollo/client/react';
import type { ReactNode } from 'react';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import { type HistoryOptions, useEntryHistory } from '../pending/useEntryHistory';
import {
  appendProcedureToProcedureCache,
  getProcedureHistoryVariables,
  type ProcedurePillar,
  procedureTypes,
  procedureWeek,
  readProcedureCache,
} from './procedureWeek';

const periodOf = ({ performedPeriod }: FullProcedureFragment) =>
  [performedPeriod?.start, performedPeriod?.end] as const;

/** The pillar's entries of a week, including those that were saved before the week's list was cached. */
export function useProcedureHistory(options: HistoryOptions<ProcedurePillar>) {
  // The same variables serve the query, the check and the append, so all three concern one cached
  // list.
  const { pillarType, startDate, endDate } = options;
  const { cache } = useApolloClient();
  const variables = getProcedureHistoryVariables(procedureTypes[pillarType], startDate, endDate);
  const query = procedureWeek.useQuery(variables, { fetchPolicy: 'cache-and-network' });
  return useEntryHistory(options, {
    query,
    list: query.data?.patient?.proceduresConnection,
    // A cached week without entries gives an empty array and counts as cached; only null means
    // that it isn't.
    isCached: () => readProcedureCache(variables, cache) !== null,
    append: (procedure) => appendProcedureToProcedureCache(cache, procedure, variables),
    periodOf,
  });
}

type ProcedureHistoryProps = HistoryOptions<ProcedurePillar> & {
  children: (history: ReturnType<typeof useProcedureHistory>) => ReactNode;
};

export const ProcedureHistory = ({ children, ...options }: ProcedureHistoryProps) =>
  children(useProcedureHistory(options));

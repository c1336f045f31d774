import type { ApolloCache } from '@apollo/client';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import type { ProcedureIn } from '@/graphql/schemaTypes.generated';
import { safeCacheUpdate } from '@/graphql/writes';
import { appendProcedureToProcedureCache, type WeekVariables } from './procedureWeek';

export type AddProcedure = (resource: ProcedureIn, pending?: FullProcedureFragment) => void;

type Response = {
  data?: { createProcedure?: FullProcedureFragment | null; updateProcedure?: FullProcedureFragment | null } | null;
};

/** The `update` of a mutation that creates or changes a procedure. */
export const procedureMutationCacheUpdater = ({
  variables,
  procedureIn,
  addToLocalCache,
}: {
  /** Of the list to which the procedure belongs. */
  variables: WeekVariables;
  procedureIn: ProcedureIn;
  addToLocalCache: AddProcedure;
}) =>
  safeCacheUpdate((cache: ApolloCache, { data }: Response) => {
    const procedure = data?.createProcedure ?? data?.updateProcedure;
    if (!procedure) return;
    appendProcedureToProcedureCache(cache, procedure, variables);
    // Also when the list has taken it up: an older response that is still on its way can replace that list.
    addToLocalCache({ ...procedureIn, id: procedure.id }, procedure);
  });

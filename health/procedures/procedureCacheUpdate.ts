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
  /** The variables of the list to which the procedure belongs. */
  variables: WeekVariables;
  procedureIn: ProcedureIn;
  addToLocalCache: AddProcedure;
}) =>
  safeCacheUpdate((cache: ApolloCache, { data }: Response) => {
    const procedure = data?.createProcedure ?? data?.updateProcedure;
    if (!procedure) return;
    appendProcedureToProcedureCache(cache, procedure, variables);
    // Remember the entry even if the cached list has it now. An older response can still arrive, and replace the list
    // with one that lacks it.
    addToLocalCache({ ...procedureIn, id: procedure.id }, procedure);
  });

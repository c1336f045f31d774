import type { ApolloCache } from '@apollo/client';
import type { GetProceduresQueryQueryVariables } from '@/graphql/mainApiDocuments.generated';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import type { ProcedureIn } from '@/graphql/schemaTypes.generated';
import { GetProceduresQuery } from '@/graphql/sharedQueries';
import { safeCacheUpdate } from '@/graphql/writes';

/** Adds the procedure to the cached list, or replaces it there. Throws if the list isn't cached. */
export function appendProcedureToProcedureCache(
  cache: ApolloCache,
  procedure: FullProcedureFragment,
  variables: GetProceduresQueryQueryVariables,
) {
  const patient = cache.readQuery({ query: GetProceduresQuery, variables })?.patient;
  if (!patient?.proceduresConnection?.edges) throw new Error('No procedure cache yet, need to fallback');
  const { edges, ...connection } = patient.proceduresConnection;
  const data = {
    patient: {
      ...patient,
      proceduresConnection: {
        ...connection,
        edges: [
          ...edges.filter(({ node }) => node.id !== procedure.id),
          { __typename: 'ProcedureEdge' as const, node: procedure },
        ],
        pageInfo: { __typename: 'PageInfo' as const, endCursor: null, hasNextPage: false },
      },
    },
  };
  cache.writeQuery({ query: GetProceduresQuery, variables, data });
}

export type AddProcedure = (resource: ProcedureIn, pending?: FullProcedureFragment) => void;

type Answer = {
  data?: { createProcedure?: FullProcedureFragment | null; updateProcedure?: FullProcedureFragment | null } | null;
};

/** The `update` of a mutation that creates or changes a procedure. */
export const procedureMutationCacheUpdater = ({
  variables,
  procedureIn,
  addToLocalCache,
}: {
  /** Of the list to which the procedure belongs. */
  variables: GetProceduresQueryQueryVariables;
  procedureIn: ProcedureIn;
  addToLocalCache: AddProcedure;
}) =>
  safeCacheUpdate((cache: ApolloCache, { data }: Answer) => {
    const procedure = data?.createProcedure ?? data?.updateProcedure;
    if (!procedure) return;
    try {
      appendProcedureToProcedureCache(cache, procedure, variables);
    } catch {
      // The list isn't cached.
    }
    // Also when the list has taken it up: an older response that is still on its way can replace that list.
    addToLocalCache({ ...procedureIn, id: procedure.id }, procedure);
  });

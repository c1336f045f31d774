import type { ApolloCache, ApolloClient } from '@apollo/client';
import { Analytics, Events } from '@/core/analytics';
import { errors } from '@/core/errors';
import { codeForProcedureType, ProcedureType, trackingPropertiesForProcedureType } from '@/graphql/coding';
import type { GetProceduresQueryQueryVariables } from '@/graphql/mainApiDocuments.generated';
import { GetProceduresQuery } from '@/graphql/sharedQueries';
import { safeCacheUpdate } from '@/graphql/writes';
import type { DeleteResource } from '@/health';
import { deleteEntry } from '../entries/deleteEntry';
import { DeleteProcedureMutationDocument, type DeleteProcedureMutationMutation } from './procedures.generated';

type HistoryVariables = GetProceduresQueryQueryVariables & { id: string };

/** The `update` of a mutation that deletes the procedure. */
const removeProcedureFromHistoryCache = ({ id, ...variables }: HistoryVariables) =>
  safeCacheUpdate((cache: ApolloCache, { data }: { data?: DeleteProcedureMutationMutation | null }) => {
    // The server answers a refused deletion with false.
    if (!data?.deleteProcedure) return;
    const patient = cache.readQuery({ query: GetProceduresQuery, variables })?.patient;
    if (!patient?.proceduresConnection) return;
    const proceduresConnection = {
      ...patient.proceduresConnection,
      edges: patient.proceduresConnection.edges.filter(({ node }) => node.id !== id),
      pageInfo: { __typename: 'PageInfo' as const, endCursor: null, hasNextPage: false },
    };
    cache.writeQuery({ query: GetProceduresQuery, variables, data: { patient: { ...patient, proceduresConnection } } });
  });

/** `variables` are those of the list that shows the procedure. */
export const mutationDeleteProcedure = (
  id: string,
  client: ApolloClient,
  variables: HistoryVariables = { id, dates: null, codeBelow: null, sort: '-date' },
) =>
  client.mutate({
    mutation: DeleteProcedureMutationDocument,
    variables: { id },
    optimisticResponse: { deleteProcedure: true },
    update: removeProcedureFromHistoryCache(variables),
  });

const deletionErrors = {
  [ProcedureType.Activity]: errors.ERROR_DELETING_ACTIVITY,
  [ProcedureType.Sleep]: errors.ERROR_DELETING_SLEEP,
  [ProcedureType.Mindful]: errors.ERROR_DELETING_MINDFULNESS,
};

/**
 * Deletes an entry, tells the user if that fails, and resolves with whether it worked. `dates` are those of the entry's
 * week.
 */
export async function deleteProcedureEntry(
  id: string,
  dates: string[],
  client: ApolloClient,
  procedureType: ProcedureType,
  deleteResourceInMutationCache: DeleteResource,
  period: Parameters<DeleteResource>[1],
) {
  const variables = { dates, codeBelow: codeForProcedureType(procedureType), sort: '-date' };
  const isDeleted = await deleteEntry({
    id,
    request: mutationDeleteProcedure(id, client, { id, ...variables }),
    async reloadList() {
      const { data } = await client.query({ query: GetProceduresQuery, variables, fetchPolicy: 'network-only' });
      return data?.patient?.proceduresConnection;
    },
    errorFor: deletionErrors[procedureType],
  });
  if (!isDeleted) return false;
  deleteResourceInMutationCache(id, period);
  void Analytics.track(Events.pillar.itemDeleted, trackingPropertiesForProcedureType(procedureType));
  return true;
}

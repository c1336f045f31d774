import type { ApolloCache, ApolloClient } from '@apollo/client';
import { Analytics, Events } from '@/core/analytics';
import { errors, presentKWError } from '@/core/errors';
import { ProcedureType, trackingPropertiesForProcedureType } from '@/graphql/coding';
import type { GetProceduresQueryQueryVariables } from '@/graphql/mainApiDocuments.generated';
import { accepted, changeOnce, lacks, safeCacheUpdate } from '@/graphql/writes';
import { type DeleteResource, procedureWeek, procedureWeekOf, removeProcedureFromProcedureCache } from '@/health';
import { DeleteProcedureMutationDocument, type DeleteProcedureMutationMutation } from './procedures.generated';

type HistoryVariables = GetProceduresQueryQueryVariables & { id: string };

/** The `update` of a mutation that deletes the procedure. */
const removeProcedureFromHistoryCache = ({ id, ...variables }: HistoryVariables) =>
  safeCacheUpdate((cache: ApolloCache, { data }: { data?: DeleteProcedureMutationMutation | null }) => {
    // The server refuses a deletion by returning false.
    if (data?.deleteProcedure) removeProcedureFromProcedureCache(cache, id, variables);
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
 * Deletes an entry, and resolves with whether that worked. It alerts the user to a failure. `dates` is the date filter
 * of the week that lists the entry.
 */
export async function deleteProcedureEntry(
  id: string,
  dates: string[],
  client: ApolloClient,
  procedureType: ProcedureType,
  deleteResourceInMutationCache: DeleteResource,
  period: Parameters<DeleteResource>[1],
) {
  const week = procedureWeekOf(procedureType, dates);
  try {
    await changeOnce(
      () => accepted(mutationDeleteProcedure(id, client, { id, ...week })),
      async () => lacks((await procedureWeek.reload(client, week))?.patient?.proceduresConnection, id),
    );
  } catch (failure) {
    await presentKWError(deletionErrors[procedureType](failure));
    return false;
  }
  deleteResourceInMutationCache(id, period);
  void Analytics.track(Events.pillar.itemDeleted, trackingPropertiesForProcedureType(procedureType));
  return true;
}

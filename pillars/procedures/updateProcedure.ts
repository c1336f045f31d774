import type { ApolloClient } from '@apollo/client';
import { isOutcomeUnknown } from '@/core/errors';
import type { ProcedureType } from '@/graphql/coding';
import type { GetProceduresQueryQueryVariables } from '@/graphql/mainApiDocuments.generated';
import {
  accepted,
  type CodeDisplay,
  findStored,
  getMutationCreateProcedureVariables,
  optimisticProcedure,
  type ProcedureEntry,
  procedureMutationCacheUpdater,
} from '@/health';
import { UpdateProcedureMutationDocument } from './procedures.generated';

const getMutationUpdateProcedureVariables = ({ id, ...entry }: ProcedureEntry & { id: string }) => ({
  procedure: { ...getMutationCreateProcedureVariables(entry).procedure, id },
});

type AddProcedure = Parameters<typeof procedureMutationCacheUpdater>[0]['addToLocalCache'];

/** `variables` are those of the list that shows the procedure. Rejects if the change could not be saved. */
export async function mutationUpdateProcedure(
  id: string,
  start: Date,
  end: Date,
  procedureType: ProcedureType,
  client: ApolloClient,
  addToLocalCache: AddProcedure,
  codeDisplay?: CodeDisplay,
  variables: GetProceduresQueryQueryVariables = { dates: null, codeBelow: null, sort: '-date' },
) {
  const entry = { start, end, procedureType, codeDisplay };
  const input = getMutationUpdateProcedureVariables({ id, ...entry });
  // Only a stored change may be counted, but the cache update also runs for the optimistic response.
  let addStored = () => {};
  const update = procedureMutationCacheUpdater({
    variables,
    procedureIn: input.procedure,
    addToLocalCache(...change) {
      addStored = () => addToLocalCache(...change);
    },
  });
  try {
    await accepted(
      client.mutate({
        mutation: UpdateProcedureMutationDocument,
        variables: input,
        optimisticResponse: { updateProcedure: optimisticProcedure(id, entry) },
        update,
      }),
    );
  } catch (failure) {
    const updateProcedure = isOutcomeUnknown(failure) && (await findStored(client, variables, input.procedure));
    if (!updateProcedure) throw failure;
    update(client.cache, { data: { updateProcedure } });
  }
  addStored();
}

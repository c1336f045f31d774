import type { ApolloClient } from '@apollo/client';
import type { ProcedureType } from '@/graphql/coding';
import type { GetProceduresQueryQueryVariables } from '@/graphql/mainApiDocuments.generated';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import { accepted, changeOnce } from '@/graphql/writes';
import {
  type AddProcedure,
  type CodeDisplay,
  getMutationCreateProcedureVariables,
  isSameProcedure,
  optimisticProcedure,
  procedureMutationCacheUpdater,
  proceduresIn,
  procedureWeek,
} from '@/health';
import { UpdateProcedureMutationDocument } from './procedures.generated';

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
  const procedure = { ...getMutationCreateProcedureVariables(entry).procedure, id };
  let saved: FullProcedureFragment | undefined;
  async function send() {
    const request = client.mutate({
      mutation: UpdateProcedureMutationDocument,
      variables: { procedure },
      optimisticResponse: { updateProcedure: optimisticProcedure(id, entry) },
      // `addToLocalCache` does nothing here, because this also runs for the optimistic response, and only a stored
      // change counts.
      update: procedureMutationCacheUpdater({ variables, procedureIn: procedure, addToLocalCache() {} }),
    });
    saved = (await accepted(request)).data.updateProcedure;
  }
  await changeOnce(send, async () => {
    saved = proceduresIn(await procedureWeek.reload(client, variables))?.find((other) => other.id === id);
    return saved !== undefined && isSameProcedure(saved, procedure);
  });
  addToLocalCache(procedure, saved);
  return saved;
}

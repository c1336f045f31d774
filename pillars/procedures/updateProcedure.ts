import type { ApolloClient } from '@apollo/client';
import type { ProcedureType } from '@/graphql/coding';
import type { GetProceduresQueryQueryVariables } from '@/graphql/mainApiDocuments.generated';
import {
  type AddProcedure,
  type CodeDisplay,
  getMutationCreateProcedureVariables,
  optimisticProcedure,
  saveProcedure,
} from '@/health';
import { UpdateProcedureMutationDocument } from './procedures.generated';

/** `variables` are those of the list that shows the procedure. Rejects if the change could not be saved. */
export function mutationUpdateProcedure(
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
  return saveProcedure(client, {
    mutation: UpdateProcedureMutationDocument,
    procedure: { ...getMutationCreateProcedureVariables(entry).procedure, id },
    listVariables: variables,
    addToLocalCache,
    optimisticResponse: { updateProcedure: optimisticProcedure(id, entry) },
  });
}

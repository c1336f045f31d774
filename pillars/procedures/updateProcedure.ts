import type { ApolloClient } from '@apollo/client';
import { localISOString } from '@/core/format';
import { codingForActivityType, codingForProcedureType, type ProcedureType } from '@/graphql/coding';
import type { GetProceduresQueryQueryVariables } from '@/graphql/mainApiDocuments.generated';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import { ProcedureResourceType } from '@/graphql/schemaTypes.generated';
import { accepted, changeOnce } from '@/graphql/writes';
import {
  type AddProcedure,
  type CodeDisplay,
  isSameProcedure,
  procedureMutationCacheUpdater,
  proceduresIn,
  procedureWeek,
} from '@/health';
import { codingsWithType } from '../entries/entryCodings';
import { UpdateProcedureMutationDocument } from './procedures.generated';

/** Keeps the text of an unchanged time, with its time zone. */
const timeText = (time: Date, stored: string | null | undefined) =>
  stored && Date.parse(stored) === time.getTime() ? stored : localISOString(time);

/** `variables` are those of the list that shows the procedure. Rejects if the change could not be saved. */
export async function mutationUpdateProcedure(
  stored: FullProcedureFragment,
  start: Date,
  end: Date,
  procedureType: ProcedureType,
  client: ApolloClient,
  addToLocalCache: AddProcedure,
  codeDisplay?: CodeDisplay,
  variables: GetProceduresQueryQueryVariables = { dates: null, codeBelow: null, sort: '-date' },
) {
  const { id, performedPeriod } = stored;
  const type = codeDisplay ? codingForActivityType(codeDisplay) : codingForProcedureType(procedureType);
  const coding = codingsWithType(stored, type);
  const period = { start: timeText(start, performedPeriod?.start), end: timeText(end, performedPeriod?.end) };
  // The server keeps all fields that aren't sent, such as the tags.
  const procedure = {
    id,
    resourceType: ProcedureResourceType.Procedure,
    code: { coding, text: type.display },
    performedPeriod: period,
  };
  const optimistic: FullProcedureFragment = {
    ...stored,
    code: {
      __typename: 'CodeableConcept',
      coding: coding.map((one) => ({ __typename: 'Coding', ...one, educationContent: null })),
    },
    performedPeriod: { __typename: 'Period', ...period },
  };
  let saved: FullProcedureFragment | undefined;
  async function send() {
    const request = client.mutate({
      mutation: UpdateProcedureMutationDocument,
      variables: { procedure },
      optimisticResponse: { updateProcedure: optimistic },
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

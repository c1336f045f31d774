import type { ApolloClient } from '@apollo/client';
import type { GetProceduresQueryQueryVariables } from '@/graphql/mainApiDocuments.generated';
import type { ProcedureIn } from '@/graphql/schemaTypes.generated';
import { GetProceduresQuery } from '@/graphql/sharedQueries';
import { readProcedureCache } from './readProcedureCache';

type Content = Pick<ProcedureIn, 'code' | 'performedPeriod'>;

/** The kind of an entry, and when it began and ended. */
const contentOf = ({ code, performedPeriod }: Content) =>
  [code?.coding?.at(-1)?.code, Date.parse(performedPeriod?.start ?? ''), Date.parse(performedPeriod?.end ?? '')].join();

export const isSameProcedure = (one: Content, other: Content) => contentOf(one) === contentOf(other);

/**
 * Looks for an entry that could not be saved. The server can have stored it although the response was lost, and a user
 * who tries again would count it twice.
 */
export async function findStored(
  client: ApolloClient,
  historyVariables: GetProceduresQueryQueryVariables,
  procedure: ProcedureIn,
) {
  // Entries of an earlier day all end at the same time, so an equal one can have been there before.
  const known = new Set(readProcedureCache(historyVariables, client)?.map(({ node }) => node.id));
  const query = { query: GetProceduresQuery, variables: historyVariables, fetchPolicy: 'network-only' } as const;
  // If the check fails too, the first failure is the one to show.
  const { data } = await client.query(query).catch(() => ({ data: undefined }));
  const nodes = data?.patient?.proceduresConnection?.edges.map(({ node }) => node);
  return nodes?.find((node) => (node.id === procedure.id || !known.has(node.id)) && isSameProcedure(node, procedure));
}

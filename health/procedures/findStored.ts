import type { ApolloClient } from '@apollo/client';
import type { GetProceduresQueryQueryVariables } from '@/graphql/mainApiDocuments.generated';
import type { ProcedureIn } from '@/graphql/schemaTypes.generated';
import { GetProceduresQuery } from '@/graphql/sharedQueries';

/** The kind of an entry, and when it began and ended. */
const keyOf = ({ code, performedPeriod }: Pick<ProcedureIn, 'code' | 'performedPeriod'>) =>
  [code?.coding?.at(-1)?.code, Date.parse(performedPeriod?.start ?? ''), Date.parse(performedPeriod?.end ?? '')].join();

/**
 * Looks for an entry whose creation has failed. The server can have stored it although the response was lost, and a
 * user who tries again would count it twice.
 */
export async function findStored(
  client: ApolloClient,
  historyVariables: GetProceduresQueryQueryVariables,
  procedure: ProcedureIn,
) {
  const query = { query: GetProceduresQuery, variables: historyVariables, fetchPolicy: 'network-only' } as const;
  // If the check fails too, the first failure is the one to show.
  const { data } = await client.query(query).catch(() => ({ data: undefined }));
  const nodes = data?.patient?.proceduresConnection?.edges.map(({ node }) => node);
  return nodes?.find((node) => keyOf(node) === keyOf(procedure));
}

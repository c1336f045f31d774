import type { ApolloCache, ApolloClient } from '@apollo/client';
import type { GetProceduresQueryQueryVariables } from '@/graphql/mainApiDocuments.generated';
import { GetProceduresQuery } from '@/graphql/sharedQueries';

/** The cached procedures of exactly these variables, or null if they aren't cached. Never throws. */
export function readProcedureCache(variables: GetProceduresQueryQueryVariables, source: ApolloCache | ApolloClient) {
  const cache = 'cache' in source ? source.cache : source;
  try {
    const answer = cache.readQuery({ query: GetProceduresQuery, variables });
    return answer && (answer.patient?.proceduresConnection?.edges ?? []);
  } catch {
    return null;
  }
}

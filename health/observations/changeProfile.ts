import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { isSessionEnded } from '@/core/errors';
import { getAuthUserId } from '@/core/store';
import { OvraDataDocument } from '@/graphql/healthProfileDocuments.generated';
import { ovraDataVariables } from '@/graphql/profile';
import { accepted } from '@/graphql/writes';
import { type CachedObservation, removeObservationFromCache } from './observationCache';

/**
 * Saves a change of the health profile. After a failure it loads the profile again, because the server can have stored
 * the change although the response was lost: a user who tries again would then add a second answer.
 */
export async function changeProfile<Data extends object, Variables extends OperationVariables>(
  client: ApolloClient,
  mutation: ApolloClient.MutateOptions<Data, Variables>,
) {
  try {
    return await accepted(client.mutate(mutation));
  } catch (failure) {
    const query = { query: OvraDataDocument, variables: ovraDataVariables(getAuthUserId()) };
    // The client reports its failure, and the user has just been told of the first.
    if (!isSessionEnded(failure)) client.query({ ...query, fetchPolicy: 'network-only' }).catch(() => undefined);
    throw failure;
  }
}

export type DeleteMutation = TypedDocumentNode<{ deleteObservation: boolean | null }, { id: string }>;

/** Removes the observation from the cached lists at once. They get it back if the deletion fails. */
export const deleteObservation = (
  client: ApolloClient,
  mutation: DeleteMutation,
  { id, ...observation }: CachedObservation & { id: string },
) =>
  changeProfile(client, {
    mutation,
    variables: { id },
    optimisticResponse: { deleteObservation: true },
    update: removeObservationFromCache({ value: { id, ...observation } }),
  });

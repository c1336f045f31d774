import type { ApolloClient, TypedDocumentNode } from '@apollo/client';
import { type CachedObservation, removeObservationFromCache } from '../measurements/observationCache';

/** Rejects for a write that the server has refused. It answers such a write with null or false, and without an error. */
export async function accepted<Result extends { data?: object | null }>(request: Promise<Result>) {
  const result = await request;
  if (!Object.values(result.data ?? {}).every(Boolean)) throw new Error('The server has refused the change');
  return result;
}

export type DeleteMutation = TypedDocumentNode<{ deleteObservation: boolean | null }, { id: string }>;

/** Removes the observation from the cached lists at once. They get it back if the deletion fails. */
export const deleteObservation = (
  client: ApolloClient,
  mutation: DeleteMutation,
  { id, ...observation }: CachedObservation & { id: string },
) =>
  accepted(
    client.mutate({
      mutation,
      variables: { id },
      optimisticResponse: { deleteObservation: true },
      update: removeObservationFromCache({ value: { id, ...observation } }),
    }),
  );

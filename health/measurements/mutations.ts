import type { ApolloClient } from '@apollo/client';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import type { ObservationIn } from '@/graphql/schemaTypes.generated';
import { entryCreator } from '@/graphql/writes';
import {
  addObservationToCache,
  type CachedObservation,
  observationsByType,
  typeKeyOf,
} from '../observations/observationCache';
import { type DeleteMutation, deleteObservation, newObservation } from '../observations/observationChanges';
import {
  CreateImageUploadUrlMutationDocument,
  type CreateImageUploadUrlMutationMutationVariables,
  CreateObservationMutationDocument,
  DeleteObservationMutationDocument,
} from './measurements.generated';

const create = entryCreator<FullObservationFragment>();

/** `type` is the key of the observation's list, as `codeWithSystemForObservationType` writes it. */
export async function createMeasurement(client: ApolloClient, observation: ObservationIn, type: string) {
  const createObservation = await create({
    ...newObservation(client, CreateObservationMutationDocument, observation),
    // An older measurement can be taken for this one only if it has the same time and value, and then nothing is lost.
    known: [],
    reload: async () =>
      (await observationsByType.reload(client, type))?.patient?.observationsConnection?.edges.map(({ node }) => node),
    onFound: (found) => addObservationToCache(client.cache, { data: { createObservation: found } }),
  });
  return { data: { createObservation } };
}

/** Rejects if the server refuses the deletion. */
export const mutationDeleteObservation = (
  observation: CachedObservation & { id: string },
  client: ApolloClient,
  mutation: DeleteMutation = DeleteObservationMutationDocument,
) =>
  deleteObservation(client, mutation, observation, async () => {
    const type = typeKeyOf(observation);
    return type ? (await observationsByType.reload(client, type))?.patient?.observationsConnection : undefined;
  });

export const createImageUploadUrl = (variables: CreateImageUploadUrlMutationMutationVariables, client: ApolloClient) =>
  client.mutate({ mutation: CreateImageUploadUrlMutationDocument, variables });

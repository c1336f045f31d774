import type { ApolloClient } from '@apollo/client';
import type { GetObservationConnectionsByTypeQueryQuery } from '@/graphql/mainApiDocuments.generated';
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

const entriesIn = (data: GetObservationConnectionsByTypeQueryQuery | null | undefined) =>
  data?.patient?.observationsConnection?.edges.map(({ node }) => node);

/** `type` is the key of the observation's list, as `codeWithSystemForObservationType` writes it. */
export async function createMeasurement(client: ApolloClient, observation: ObservationIn, type: string) {
  const createObservation = await create({
    ...newObservation(client, CreateObservationMutationDocument, observation),
    // If the list hasn't loaded, treat it as empty. An older measurement can be taken for this one only if it has the
    // same time and value, and then nothing is lost.
    known: entriesIn(observationsByType.read(client.cache, type)) ?? [],
    reload: async () => entriesIn(await observationsByType.reload(client, type)),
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

import type { ApolloClient } from '@apollo/client';
import { deleteObservation } from '../observations/changeProfile';
import type { CachedObservation } from '../observations/observationCache';
import {
  CreateImageUploadUrlMutationDocument,
  type CreateImageUploadUrlMutationMutationVariables,
  DeleteObservationMutationDocument,
} from './measurements.generated';

/** Rejects if the server refuses the deletion. */
export const mutationDeleteObservation = (observation: CachedObservation & { id: string }, client: ApolloClient) =>
  deleteObservation(client, DeleteObservationMutationDocument, observation);

export const createImageUploadUrl = (variables: CreateImageUploadUrlMutationMutationVariables, client: ApolloClient) =>
  client.mutate({ mutation: CreateImageUploadUrlMutationDocument, variables });

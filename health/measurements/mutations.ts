import type { ApolloClient } from '@apollo/client';
import {
  CreateImageUploadUrlMutationDocument,
  type CreateImageUploadUrlMutationMutationVariables,
  DeleteObservationMutationDocument,
} from '../observations.generated';
import { type CachedObservation, removeObservationFromCache } from './observationCache';

export const mutationDeleteObservation = (observation: CachedObservation & { id: string }, client: ApolloClient) =>
  client.mutate({
    mutation: DeleteObservationMutationDocument,
    variables: { id: observation.id },
    optimisticResponse: { deleteObservation: true },
    update: removeObservationFromCache({ value: observation }),
  });

export const createImageUploadUrl = (variables: CreateImageUploadUrlMutationMutationVariables, client: ApolloClient) =>
  client.mutate({ mutation: CreateImageUploadUrlMutationDocument, variables });

// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook, mutationHook } from '../graphql/hooks';
import { type FullObservationFragment, FullObservationFragmentDoc, type FullCodeableObservationFragment, FullCodeableObservationFragmentDoc, type FullComponentObservationFragment, FullComponentObservationFragmentDoc, type FullComponentCodeableObservationFragment, FullComponentCodeableObservationFragmentDoc } from '../graphql/mainApiFragments';
import type * as Types from '../graphql/schemaTypes';
export type CreateObservationMutationMutation = { createObservation: FullObservationFragment | null };
export type CreateObservationMutationMutationVariables = { observation: Types.ObservationIn };
export const CreateObservationMutationDocument = document<CreateObservationMutationMutation, CreateObservationMutationMutationVariables>(`
mutation CreateObservationMutation($observation: ObservationIn!) {
  createObservation(observation: $observation) {
    ...FullObservation
  }
}`, () => [FullObservationFragmentDoc]);
export const useCreateObservationMutationMutation = mutationHook(CreateObservationMutationDocument);
export type CreateComponentObservationMutationMutation = { createObservation: FullComponentObservationFragment | null };
export type CreateComponentObservationMutationMutationVariables = { observation: Types.ObservationIn };
export const CreateComponentObservationMutationDocument = document<CreateComponentObservationMutationMutation, CreateComponentObservationMutationMutationVariables>(`
mutation CreateComponentObservationMutation($observation: ObservationIn!) {
  createObservation(observation: $observation) {
    ...FullComponentObservation
  }
}`, () => [FullComponentObservationFragmentDoc]);
export const useCreateComponentObservationMutationMutation = mutationHook(CreateComponentObservationMutationDocument);
export type UpdateObservationMutationMutation = { updateObservation: FullObservationFragment | null };
export type UpdateObservationMutationMutationVariables = { observation: Types.ObservationIn };
export const UpdateObservationMutationDocument = document<UpdateObservationMutationMutation, UpdateObservationMutationMutationVariables>(`
mutation UpdateObservationMutation($observation: ObservationIn!) {
  updateObservation(observation: $observation) {
    ...FullObservation
  }
}`, () => [FullObservationFragmentDoc]);
export const useUpdateObservationMutationMutation = mutationHook(UpdateObservationMutationDocument);
export type DeleteObservationMutationMutation = { deleteObservation: boolean | null };
export type DeleteObservationMutationMutationVariables = { id: string };
export const DeleteObservationMutationDocument = document<DeleteObservationMutationMutation, DeleteObservationMutationMutationVariables>(`
mutation DeleteObservationMutation($id: String!) {
  deleteObservation(id: $id)
}`, () => []);
export const useDeleteObservationMutationMutation = mutationHook(DeleteObservationMutationDocument);
export type CreateCodeableObservationMutationMutation = { createObservation: FullCodeableObservationFragment | null };
export type CreateCodeableObservationMutationMutationVariables = { observation: Types.ObservationIn };
export const CreateCodeableObservationMutationDocument = document<CreateCodeableObservationMutationMutation, CreateCodeableObservationMutationMutationVariables>(`
mutation CreateCodeableObservationMutation($observation: ObservationIn!) {
  createObservation(observation: $observation) {
    ...FullCodeableObservation
  }
}`, () => [FullCodeableObservationFragmentDoc]);
export const useCreateCodeableObservationMutationMutation = mutationHook(CreateCodeableObservationMutationDocument);
export type UpdateCodeableObservationMutationMutation = { updateObservation: FullCodeableObservationFragment | null };
export type UpdateCodeableObservationMutationMutationVariables = { observation: Types.ObservationIn };
export const UpdateCodeableObservationMutationDocument = document<UpdateCodeableObservationMutationMutation, UpdateCodeableObservationMutationMutationVariables>(`
mutation UpdateCodeableObservationMutation($observation: ObservationIn!) {
  updateObservation(observation: $observation) {
    ...FullCodeableObservation
  }
}`, () => [FullCodeableObservationFragmentDoc]);
export const useUpdateCodeableObservationMutationMutation = mutationHook(UpdateCodeableObservationMutationDocument);
export type CreateComponentCodeableObservationMutationMutation = { createObservation: FullComponentCodeableObservationFragment | null };
export type CreateComponentCodeableObservationMutationMutationVariables = { observation: Types.ObservationIn };
export const CreateComponentCodeableObservationMutationDocument = document<CreateComponentCodeableObservationMutationMutation, CreateComponentCodeableObservationMutationMutationVariables>(`
mutation CreateComponentCodeableObservationMutation($observation: ObservationIn!) {
  createObservation(observation: $observation) {
    ...FullComponentCodeableObservation
  }
}`, () => [FullComponentCodeableObservationFragmentDoc]);
export const useCreateComponentCodeableObservationMutationMutation = mutationHook(CreateComponentCodeableObservationMutationDocument);
export type UpdateComponentCodeableObservationMutationMutation = { updateObservation: FullComponentCodeableObservationFragment | null };
export type UpdateComponentCodeableObservationMutationMutationVariables = { observation: Types.ObservationIn };
export const UpdateComponentCodeableObservationMutationDocument = document<UpdateComponentCodeableObservationMutationMutation, UpdateComponentCodeableObservationMutationMutationVariables>(`
mutation UpdateComponentCodeableObservationMutation($observation: ObservationIn!) {
  updateObservation(observation: $observation) {
    ...FullComponentCodeableObservation
  }
}`, () => [FullComponentCodeableObservationFragmentDoc]);
export const useUpdateComponentCodeableObservationMutationMutation = mutationHook(UpdateComponentCodeableObservationMutationDocument);
export type DeleteExerciseMutationMutation = { deleteObservation: boolean | null };
export type DeleteExerciseMutationMutationVariables = { id: string };
export const DeleteExerciseMutationDocument = document<DeleteExerciseMutationMutation, DeleteExerciseMutationMutationVariables>(`
mutation DeleteExerciseMutation($id: String!) {
  deleteObservation(id: $id)
}`, () => []);
export const useDeleteExerciseMutationMutation = mutationHook(DeleteExerciseMutationDocument);
export type DeleteDietaryPatternMutationMutation = { deleteObservation: boolean | null };
export type DeleteDietaryPatternMutationMutationVariables = { id: string };
export const DeleteDietaryPatternMutationDocument = document<DeleteDietaryPatternMutationMutation, DeleteDietaryPatternMutationMutationVariables>(`
mutation DeleteDietaryPatternMutation($id: String!) {
  deleteObservation(id: $id)
}`, () => []);
export const useDeleteDietaryPatternMutationMutation = mutationHook(DeleteDietaryPatternMutationDocument);
export type DeletePrimaryHealthConcernMutationMutation = { deleteObservation: boolean | null };
export type DeletePrimaryHealthConcernMutationMutationVariables = { id: string };
export const DeletePrimaryHealthConcernMutationDocument = document<DeletePrimaryHealthConcernMutationMutation, DeletePrimaryHealthConcernMutationMutationVariables>(`
mutation DeletePrimaryHealthConcernMutation($id: String!) {
  deleteObservation(id: $id)
}`, () => []);
export const useDeletePrimaryHealthConcernMutationMutation = mutationHook(DeletePrimaryHealthConcernMutationDocument);
export type DeleteOccupationMutationMutation = { deleteObservation: boolean | null };
export type DeleteOccupationMutationMutationVariables = { id: string };
export const DeleteOccupationMutationDocument = document<DeleteOccupationMutationMutation, DeleteOccupationMutationMutationVariables>(`
mutation DeleteOccupationMutation($id: String!) {
  deleteObservation(id: $id)
}`, () => []);
export const useDeleteOccupationMutationMutation = mutationHook(DeleteOccupationMutationDocument);
export type DeleteConditionsMutationMutation = { deleteObservation: boolean | null };
export type DeleteConditionsMutationMutationVariables = { id: string };
export const DeleteConditionsMutationDocument = document<DeleteConditionsMutationMutation, DeleteConditionsMutationMutationVariables>(`
mutation DeleteConditionsMutation($id: String!) {
  deleteObservation(id: $id)
}`, () => []);
export const useDeleteConditionsMutationMutation = mutationHook(DeleteConditionsMutationDocument);
export type DeleteFamilyConditionsMutationMutation = { deleteObservation: boolean | null };
export type DeleteFamilyConditionsMutationMutationVariables = { id: string };
export const DeleteFamilyConditionsMutationDocument = document<DeleteFamilyConditionsMutationMutation, DeleteFamilyConditionsMutationMutationVariables>(`
mutation DeleteFamilyConditionsMutation($id: String!) {
  deleteObservation(id: $id)
}`, () => []);
export const useDeleteFamilyConditionsMutationMutation = mutationHook(DeleteFamilyConditionsMutationDocument);
export type DeleteWeightMutationMutation = { deleteObservation: boolean | null };
export type DeleteWeightMutationMutationVariables = { id: string };
export const DeleteWeightMutationDocument = document<DeleteWeightMutationMutation, DeleteWeightMutationMutationVariables>(`
mutation DeleteWeightMutation($id: String!) {
  deleteObservation(id: $id)
}`, () => []);
export const useDeleteWeightMutationMutation = mutationHook(DeleteWeightMutationDocument);
export type ObservationDateHistogramQueryQuery = { observationDateHistogram: { __typename: 'ObservationDateHistogram'; aggregations: Array<{ __typename: 'DateGraphData'; values: Array<{ __typename: 'MeasurementData'; value: number | null; unit: string | null }>; aggregationDate: string }> } | null };
export type ObservationDateHistogramQueryQueryVariables = { coding: string; timeZone: string; interval?: Types.CalendarInterval | null };
export const ObservationDateHistogramQueryDocument = document<ObservationDateHistogramQueryQuery, ObservationDateHistogramQueryQueryVariables>(`
query ObservationDateHistogramQuery($coding: String!, $timeZone: String!, $interval: CalendarInterval) {
  observationDateHistogram(
    coding: $coding
    timeZone: $timeZone
    interval: $interval
  ) {
    aggregations {
      values {
        value
        unit
      }
      aggregationDate
    }
  }
}`, () => []);
export const useObservationDateHistogramQueryQuery = queryHook(ObservationDateHistogramQueryDocument);
export const useObservationDateHistogramQueryLazyQuery = lazyQueryHook(ObservationDateHistogramQueryDocument);
export type CreateImageUploadUrlMutationMutation = { imageUploadUrl: { __typename: 'ImageUploadUrl'; uploadUrl: string | null; permanentUrl: string | null } | null };
export type CreateImageUploadUrlMutationMutationVariables = { imageType: Types.ImageType };
export const CreateImageUploadUrlMutationDocument = document<CreateImageUploadUrlMutationMutation, CreateImageUploadUrlMutationMutationVariables>(`
mutation CreateImageUploadUrlMutation($imageType: ImageType!) {
  imageUploadUrl(imageType: $imageType) {
    uploadUrl
    permanentUrl
  }
}`, () => []);
export const useCreateImageUploadUrlMutationMutation = mutationHook(CreateImageUploadUrlMutationDocument);

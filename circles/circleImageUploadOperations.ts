// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { mutationHook } from '../graphql/hooks';
import type * as Types from '../graphql/schemaTypes';
export type CircleOptamisticImage_CircleFragment = { __typename: 'Circle'; id: string; image: string | null };
export const CircleOptamisticImage_CircleFragmentDoc = document<CircleOptamisticImage_CircleFragment, unknown>(`
fragment CircleOptamisticImage_Circle on Circle {
  id
  image
  __typename
}`, () => []);
export type CircleImageUploadUrlMutationMutation = { circle: { __typename: 'CircleOperations'; circleImageUploadUrl: string | null } | null };
export type CircleImageUploadUrlMutationMutationVariables = { circleId: string; imageType: Types.ImageType };
export const CircleImageUploadUrlMutationDocument = document<CircleImageUploadUrlMutationMutation, CircleImageUploadUrlMutationMutationVariables>(`
mutation CircleImageUploadURLMutation($circleId: ID!, $imageType: ImageType!) {
  circle(id: $circleId) {
    circleImageUploadUrl(imageType: $imageType)
  }
}`, () => []);
export const useCircleImageUploadUrlMutationMutation = mutationHook(CircleImageUploadUrlMutationDocument);

// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { mutationHook } from '../graphql/hooks';
import type * as Types from '../graphql/schemaTypes';
export type UpdateClientCacheMutation = { updateClientValueCache: { __typename: 'ClientValueCache'; lastUpdated: string | null } | null };
export type UpdateClientCacheMutationVariables = { userId: string; app: Types.ClientApp; cache: Types.ClientValueCacheIn };
export const UpdateClientCacheDocument = document<UpdateClientCacheMutation, UpdateClientCacheMutationVariables>(`
mutation UpdateClientCache($userId: ID!, $app: ClientApp!, $cache: ClientValueCacheIn!) {
  updateClientValueCache(userId: $userId, app: $app, valueCache: $cache) {
    lastUpdated
  }
}`, () => []);
export const useUpdateClientCacheMutation = mutationHook(UpdateClientCacheDocument);

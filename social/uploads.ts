// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { mutationHook } from '../graphql/hooks';
import type * as Types from '../graphql/schemaTypes';
export type FileUploadUrlMutation = { fileUploadUrl: { __typename: 'FileUploadUrlPayload'; id: string | null; fileLocation: { __typename: 'FileLocation'; permanentUrl: string | null; thumbnailUrl: string | null; uploadUrl: string | null } | null } | null };
export type FileUploadUrlMutationVariables = { input: Types.FileUploadUrlInput };
export const FileUploadUrlDocument = document<FileUploadUrlMutation, FileUploadUrlMutationVariables>(`
mutation FileUploadUrl($input: FileUploadUrlInput!) {
  fileUploadUrl(input: $input) {
    id
    fileLocation {
      permanentUrl
      thumbnailUrl
      uploadUrl
    }
  }
}`, () => []);
export const useFileUploadUrlMutation = mutationHook(FileUploadUrlDocument);
export type PrivatePostFileUploadUrlInputMutation = { privatePostFileUploadUrl: { __typename: 'FileUploadUrlPayload'; id: string | null; fileLocation: { __typename: 'FileLocation'; permanentUrl: string | null; thumbnailUrl: string | null; uploadUrl: string | null } | null } | null };
export type PrivatePostFileUploadUrlInputMutationVariables = { input: Types.PrivatePostFileUploadUrlInput };
export const PrivatePostFileUploadUrlInputDocument = document<PrivatePostFileUploadUrlInputMutation, PrivatePostFileUploadUrlInputMutationVariables>(`
mutation PrivatePostFileUploadUrlInput($input: PrivatePostFileUploadUrlInput!) {
  privatePostFileUploadUrl(input: $input) {
    id
    fileLocation {
      permanentUrl
      thumbnailUrl
      uploadUrl
    }
  }
}`, () => []);
export const usePrivatePostFileUploadUrlInputMutation = mutationHook(PrivatePostFileUploadUrlInputDocument);

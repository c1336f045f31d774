// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { mutationHook } from '../graphql/hooks';
import { type FullProcedureFragment, FullProcedureFragmentDoc } from '../graphql/mainApiFragments';
import type * as Types from '../graphql/schemaTypes';
export type CreateProcedureMutationMutation = { createProcedure: FullProcedureFragment | null };
export type CreateProcedureMutationMutationVariables = { procedure: Types.ProcedureIn };
export const CreateProcedureMutationDocument = document<CreateProcedureMutationMutation, CreateProcedureMutationMutationVariables>(`
mutation CreateProcedureMutation($procedure: ProcedureIn!) {
  createProcedure(procedure: $procedure) {
    ...FullProcedure
  }
}`, () => [FullProcedureFragmentDoc]);
export const useCreateProcedureMutationMutation = mutationHook(CreateProcedureMutationDocument);

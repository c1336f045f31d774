// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { mutationHook } from '../graphql/hooks';
import { type FullProcedureFragment, FullProcedureFragmentDoc } from '../graphql/mainApiFragments';
import type * as Types from '../graphql/schemaTypes';
export type UpdateProcedureMutationMutation = { updateProcedure: FullProcedureFragment | null };
export type UpdateProcedureMutationMutationVariables = { procedure: Types.ProcedureIn };
export const UpdateProcedureMutationDocument = document<UpdateProcedureMutationMutation, UpdateProcedureMutationMutationVariables>(`
mutation UpdateProcedureMutation($procedure: ProcedureIn!) {
  updateProcedure(procedure: $procedure) {
    ...FullProcedure
  }
}`, () => [FullProcedureFragmentDoc]);
export const useUpdateProcedureMutationMutation = mutationHook(UpdateProcedureMutationDocument);
export type DeleteProcedureMutationMutation = { deleteProcedure: boolean | null };
export type DeleteProcedureMutationMutationVariables = { id: string };
export const DeleteProcedureMutationDocument = document<DeleteProcedureMutationMutation, DeleteProcedureMutationMutationVariables>(`
mutation DeleteProcedureMutation($id: String!) {
  deleteProcedure(id: $id)
}`, () => []);
export const useDeleteProcedureMutationMutation = mutationHook(DeleteProcedureMutationDocument);

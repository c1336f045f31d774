// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { mutationHook } from '../graphql/hooks';
import type * as Types from '../graphql/schemaTypes';
export type UpdatePatientGenderMutationMutation = { updatePatient: { __typename: 'Patient'; id: string; gender: Types.PatientGender | null } | null };
export type UpdatePatientGenderMutationMutationVariables = { patient: Types.PatientIn };
export const UpdatePatientGenderMutationDocument = document<UpdatePatientGenderMutationMutation, UpdatePatientGenderMutationMutationVariables>(`
mutation UpdatePatientGenderMutation($patient: PatientIn!) {
  updatePatient(patient: $patient) {
    id
    gender
  }
}`, () => []);
export const useUpdatePatientGenderMutationMutation = mutationHook(UpdatePatientGenderMutationDocument);
export type UpdateExtensionMutationMutation = { updatePatient: { __typename: 'Patient'; extension: Array<{ __typename: 'Extension'; url: string | null; valueCodeableConcept: { __typename: 'CodeableConcept'; coding: Array<{ __typename: 'Coding'; system: string | null; code: string | null; display: string | null }> | null } | null }> | null } | null };
export type UpdateExtensionMutationMutationVariables = { patientId: string; extension?: Array<Types.ExtensionIn> | null };
export const UpdateExtensionMutationDocument = document<UpdateExtensionMutationMutation, UpdateExtensionMutationMutationVariables>(`
mutation UpdateExtensionMutation($patientId: String!, $extension: [ExtensionIn!]) {
  updatePatient(
    patient: {id: $patientId, resourceType: Patient, extension: $extension}
  ) {
    extension {
      url
      valueCodeableConcept {
        coding {
          system
          code
          display
        }
      }
    }
  }
}`, () => []);
export const useUpdateExtensionMutationMutation = mutationHook(UpdateExtensionMutationDocument);
export type PatientRace_PatientFragment = { __typename: 'Patient'; extension: Array<{ __typename: 'Extension'; url: string | null }> | null };
export const PatientRace_PatientFragmentDoc = document<PatientRace_PatientFragment, unknown>(`
fragment PatientRace_Patient on Patient {
  extension {
    url
  }
}`, () => []);

// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../../graphql/document';
import { queryHook, lazyQueryHook, mutationHook } from '../../graphql/hooks';
import type * as Types from '../../graphql/schemaTypes';
export type GetObservationsQuery = { patient: { __typename: 'Patient'; observationsConnection: { __typename: 'ObservationsConnection'; edges: Array<{ __typename: 'ObservationEdge'; node: { __typename: 'Observation'; id: string; effectiveDateTime: string | null; code: { __typename: 'CodeableConcept'; coding: Array<{ __typename: 'Coding'; system: string | null; code: string | null; id: string | null; display: string | null }> | null } | null; valueQuantity: { __typename: 'Quantity'; value: number | null } | null } }> } | null; proceduresConnection: { __typename: 'ProceduresConnection'; edges: Array<{ __typename: 'ProcedureEdge'; node: { __typename: 'Procedure'; id: string; code: { __typename: 'CodeableConcept'; coding: Array<{ __typename: 'Coding'; system: string | null; code: string | null; id: string | null; display: string | null }> | null } | null; performedPeriod: { __typename: 'Period'; start: string | null; end: string | null } | null } }> } | null } | null };
export type GetObservationsQueryVariables = { dates?: Array<string> | null; codeBelow: string; patientId?: string | null };
export const GetObservationsDocument = document<GetObservationsQuery, GetObservationsQueryVariables>(`
query GetObservations($dates: [String!], $codeBelow: String!, $patientId: String) {
  patient(id: $patientId) {
    observationsConnection(dates: $dates, codeBelow: $codeBelow) {
      edges {
        node {
          id
          effectiveDateTime
          code {
            coding {
              system
              code
              id
              display
            }
          }
          valueQuantity {
            value
          }
        }
      }
    }
    proceduresConnection(dates: $dates, codeBelow: $codeBelow) {
      edges {
        node {
          id
          code {
            coding {
              system
              code
              id
              display
            }
          }
          performedPeriod {
            start
            end
          }
        }
      }
    }
  }
}`, () => []);
export const useGetObservationsQuery = queryHook(GetObservationsDocument);
export const useGetObservationsLazyQuery = lazyQueryHook(GetObservationsDocument);
export type CreateObservationMutation = { resource: { __typename: 'Observation'; id: string; effectiveDateTime: string | null; valueQuantity: { __typename: 'Quantity'; value: number | null } | null } | null };
export type CreateObservationMutationVariables = { resource: Types.ObservationIn };
export const CreateObservationDocument = document<CreateObservationMutation, CreateObservationMutationVariables>(`
mutation CreateObservation($resource: ObservationIn!) {
  resource: createObservation(observation: $resource) {
    id
    effectiveDateTime
    valueQuantity {
      value
    }
  }
}`, () => []);
export const useCreateObservationMutation = mutationHook(CreateObservationDocument);
export type UpdateObservationMutation = { resource: { __typename: 'Observation'; id: string; effectiveDateTime: string | null; valueQuantity: { __typename: 'Quantity'; value: number | null } | null } | null };
export type UpdateObservationMutationVariables = { resource: Types.ObservationIn };
export const UpdateObservationDocument = document<UpdateObservationMutation, UpdateObservationMutationVariables>(`
mutation UpdateObservation($resource: ObservationIn!) {
  resource: updateObservation(observation: $resource) {
    id
    effectiveDateTime
    valueQuantity {
      value
    }
  }
}`, () => []);
export const useUpdateObservationMutation = mutationHook(UpdateObservationDocument);
export type CreateProcedureMutation = { resource: { __typename: 'Procedure'; id: string; performedPeriod: { __typename: 'Period'; start: string | null; end: string | null } | null } | null };
export type CreateProcedureMutationVariables = { resource: Types.ProcedureIn };
export const CreateProcedureDocument = document<CreateProcedureMutation, CreateProcedureMutationVariables>(`
mutation CreateProcedure($resource: ProcedureIn!) {
  resource: createProcedure(procedure: $resource) {
    id
    performedPeriod {
      start
      end
    }
  }
}`, () => []);
export const useCreateProcedureMutation = mutationHook(CreateProcedureDocument);
export type UpdateProcedureMutation = { resource: { __typename: 'Procedure'; id: string; performedPeriod: { __typename: 'Period'; start: string | null; end: string | null } | null } | null };
export type UpdateProcedureMutationVariables = { resource: Types.ProcedureIn };
export const UpdateProcedureDocument = document<UpdateProcedureMutation, UpdateProcedureMutationVariables>(`
mutation UpdateProcedure($resource: ProcedureIn!) {
  resource: updateProcedure(procedure: $resource) {
    id
    performedPeriod {
      start
      end
    }
  }
}`, () => []);
export const useUpdateProcedureMutation = mutationHook(UpdateProcedureDocument);
export type DeleteObservationMutation = { success: boolean | null };
export type DeleteObservationMutationVariables = { id: string };
export const DeleteObservationDocument = document<DeleteObservationMutation, DeleteObservationMutationVariables>(`
mutation deleteObservation($id: String!) {
  success: deleteObservation(id: $id)
}`, () => []);
export const useDeleteObservationMutation = mutationHook(DeleteObservationDocument);
export type DeleteProcedureMutation = { success: boolean | null };
export type DeleteProcedureMutationVariables = { id: string };
export const DeleteProcedureDocument = document<DeleteProcedureMutation, DeleteProcedureMutationVariables>(`
mutation deleteProcedure($id: String!) {
  success: deleteProcedure(id: $id)
}`, () => []);
export const useDeleteProcedureMutation = mutationHook(DeleteProcedureDocument);
export type FetchOntologyQuery = { searchCodings: { __typename: 'RelationshipEntriesConnection'; edges: Array<{ __typename: 'RelationshipEntryEdge'; node: { __typename: 'RelationshipEntry'; id: string | null; code: string | null; system: string | null; display: string | null; educationContent: { __typename: 'EducationContent'; description: string | null; thumbnail: string | null; url: string | null } | null; relationshipConnection: { __typename: 'RelationshipEntriesConnection'; edges: Array<{ __typename: 'RelationshipEntryEdge'; node: { __typename: 'RelationshipEntry'; id: string | null; code: string | null; system: string | null; display: string | null; educationContent: { __typename: 'EducationContent'; description: string | null; thumbnail: string | null; url: string | null } | null; relationshipConnection: { __typename: 'RelationshipEntriesConnection'; edges: Array<{ __typename: 'RelationshipEntryEdge'; node: { __typename: 'RelationshipEntry'; id: string | null; code: string | null; system: string | null; display: string | null; educationContent: { __typename: 'EducationContent'; description: string | null; thumbnail: string | null; url: string | null } | null; relationshipConnection: { __typename: 'RelationshipEntriesConnection'; edges: Array<{ __typename: 'RelationshipEntryEdge'; node: { __typename: 'RelationshipEntry'; id: string | null; code: string | null; system: string | null; display: string | null; educationContent: { __typename: 'EducationContent'; description: string | null; thumbnail: string | null; url: string | null } | null } }> } | null } }> } | null } }> } | null } }> } | null };
export type FetchOntologyQueryVariables = { project: string; code: string };
export const FetchOntologyDocument = document<FetchOntologyQuery, FetchOntologyQueryVariables>(`
query fetchOntology($project: String!, $code: String!) {
  searchCodings(
    project: $project
    code: $code
    relationship: SPECIALIZES
    sort: "display"
  ) {
    edges {
      node {
        id
        code
        system
        display
        educationContent {
          description
          thumbnail
          url
        }
        relationshipConnection(relationship: SPECIALIZES) {
          edges {
            node {
              id
              code
              system
              display
              educationContent {
                description
                thumbnail
                url
              }
              relationshipConnection(relationship: SPECIALIZES) {
                edges {
                  node {
                    id
                    code
                    system
                    display
                    educationContent {
                      description
                      thumbnail
                      url
                    }
                    relationshipConnection(relationship: SPECIALIZES) {
                      edges {
                        node {
                          id
                          code
                          system
                          display
                          educationContent {
                            description
                            thumbnail
                            url
                          }
                        }
                      }
                    }
                  }
                }
              }
            }
          }
        }
      }
    }
  }
}`, () => []);
export const useFetchOntologyQuery = queryHook(FetchOntologyDocument);
export const useFetchOntologyLazyQuery = lazyQueryHook(FetchOntologyDocument);

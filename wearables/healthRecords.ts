// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook } from '../graphql/hooks';
export type ProcedureDateRangeFragment = { __typename: 'Procedure'; performedPeriod: { __typename: 'Period'; start: string | null; end: string | null } | null };
export const ProcedureDateRangeFragmentDoc = document<ProcedureDateRangeFragment, unknown>(`
fragment ProcedureDateRange on Procedure {
  performedPeriod {
    start
    end
  }
}`, () => []);
export type GetProcedureDateRangeQueryQuery = { procedure: { __typename: 'Procedure'; id: string; performedPeriod: { __typename: 'Period'; start: string | null; end: string | null } | null } | null };
export type GetProcedureDateRangeQueryQueryVariables = { id: string };
export const GetProcedureDateRangeQueryDocument = document<GetProcedureDateRangeQueryQuery, GetProcedureDateRangeQueryQueryVariables>(`
query GetProcedureDateRangeQuery($id: String!) {
  procedure(id: $id) {
    id
    ...ProcedureDateRange
  }
}`, () => [ProcedureDateRangeFragmentDoc]);
export const useGetProcedureDateRangeQueryQuery = queryHook(GetProcedureDateRangeQueryDocument);
export const useGetProcedureDateRangeQueryLazyQuery = lazyQueryHook(GetProcedureDateRangeQueryDocument);
export type GetEhrRecordsQuery = { patient: { __typename: 'Patient'; observationsConnection: { __typename: 'ObservationsConnection'; edges: Array<{ __typename: 'ObservationEdge'; node: { __typename: 'Observation'; id: string } }> } | null; proceduresConnection: { __typename: 'ProceduresConnection'; edges: Array<{ __typename: 'ProcedureEdge'; node: { __typename: 'Procedure'; id: string } }> } | null } | null };
export type GetEhrRecordsQueryVariables = { patientId?: string | null; tag?: string | null };
export const GetEhrRecordsDocument = document<GetEhrRecordsQuery, GetEhrRecordsQueryVariables>(`
query GetEHRRecords($patientId: String, $tag: String) {
  patient(id: $patientId) {
    observationsConnection(tag: $tag, first: 1) {
      edges {
        node {
          id
        }
      }
    }
    proceduresConnection(tag: $tag, first: 1) {
      edges {
        node {
          id
        }
      }
    }
  }
}`, () => []);
export const useGetEhrRecordsQuery = queryHook(GetEhrRecordsDocument);
export const useGetEhrRecordsLazyQuery = lazyQueryHook(GetEhrRecordsDocument);

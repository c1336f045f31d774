// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook } from '../graphql/hooks';
export type RestrictedListCodesQuery = { searchCodings: { __typename: 'RelationshipEntriesConnection'; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean }; edges: Array<{ __typename: 'RelationshipEntryEdge'; node: { __typename: 'RelationshipEntry'; code: string | null; display: string | null; system: string | null; version: string | null; relationshipConnection: { __typename: 'RelationshipEntriesConnection'; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean }; edges: Array<{ __typename: 'RelationshipEntryEdge'; node: { __typename: 'RelationshipEntry'; code: string | null; display: string | null; system: string | null; version: string | null } }> } | null } }> } | null };
export type RestrictedListCodesQueryVariables = { projectCode: string; questionCode: string; system: string };
export const RestrictedListCodesDocument = document<RestrictedListCodesQuery, RestrictedListCodesQueryVariables>(`
query RestrictedListCodes($projectCode: String!, $questionCode: String!, $system: String!) {
  searchCodings(
    project: $projectCode
    relationship: SPECIALIZES
    code: $questionCode
    sort: "code"
    system: $system
  ) {
    pageInfo {
      endCursor
      hasNextPage
    }
    edges {
      node {
        code
        display
        system
        version
        relationshipConnection(relationship: EQUIVALENT, sort: "display") {
          pageInfo {
            endCursor
            hasNextPage
          }
          edges {
            node {
              code
              display
              system
              version
            }
          }
        }
      }
    }
  }
}`, () => []);
export const useRestrictedListCodesQuery = queryHook(RestrictedListCodesDocument);
export const useRestrictedListCodesLazyQuery = lazyQueryHook(RestrictedListCodesDocument);

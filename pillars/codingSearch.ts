// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook } from '../graphql/hooks';
import type * as Types from '../graphql/schemaTypes';
export type FullEducationContentFragment = { __typename: 'EducationContent'; id: string; code: Array<{ __typename: 'Coding'; code: string | null }> | null; description: string | null; publishedDate: string | null; thumbnail: string | null; title: string | null; type: Types.EducationContentType | null; url: string | null; status: Types.EducationContentStatus | null };
export const FullEducationContentFragmentDoc = document<FullEducationContentFragment, unknown>(`
fragment FullEducationContent on EducationContent {
  id
  code {
    code
  }
  description
  publishedDate
  thumbnail
  title
  type
  url
  status
}`, () => []);
export type SearchCodingsQueryQuery = { searchCodings: { __typename: 'RelationshipEntriesConnection'; edges: Array<{ __typename: 'RelationshipEntryEdge'; node: { __typename: 'RelationshipEntry'; id: string | null; code: string | null; display: string | null; system: string | null; educationContent: FullEducationContentFragment | null; relationshipConnection: { __typename: 'RelationshipEntriesConnection'; edges: Array<{ __typename: 'RelationshipEntryEdge'; node: { __typename: 'RelationshipEntry'; id: string | null; code: string | null; display: string | null; system: string | null; educationContent: FullEducationContentFragment | null; relationshipConnection: { __typename: 'RelationshipEntriesConnection'; edges: Array<{ __typename: 'RelationshipEntryEdge'; node: { __typename: 'RelationshipEntry'; id: string | null; code: string | null; display: string | null; system: string | null; educationContent: FullEducationContentFragment | null; relationshipConnection: { __typename: 'RelationshipEntriesConnection'; edges: Array<{ __typename: 'RelationshipEntryEdge'; node: { __typename: 'RelationshipEntry'; id: string | null; code: string | null; display: string | null; system: string | null; educationContent: FullEducationContentFragment | null } }> } | null } }> } | null } }> } | null } }> } | null };
export type SearchCodingsQueryQueryVariables = { project: string; code?: string | null; relationship: Types.RelationshipType; sort?: string | null };
export const SearchCodingsQueryDocument = document<SearchCodingsQueryQuery, SearchCodingsQueryQueryVariables>(`
query SearchCodingsQuery($project: String!, $code: String, $relationship: RelationshipType!, $sort: String) {
  searchCodings(
    project: $project
    code: $code
    relationship: $relationship
    sort: $sort
  ) {
    edges {
      node {
        id
        code
        display
        system
        educationContent {
          ...FullEducationContent
        }
        relationshipConnection(relationship: $relationship) {
          edges {
            node {
              id
              code
              display
              system
              educationContent {
                ...FullEducationContent
              }
              relationshipConnection(relationship: $relationship) {
                edges {
                  node {
                    id
                    code
                    display
                    system
                    educationContent {
                      ...FullEducationContent
                    }
                    relationshipConnection(relationship: $relationship) {
                      edges {
                        node {
                          id
                          code
                          display
                          system
                          educationContent {
                            ...FullEducationContent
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
}`, () => [FullEducationContentFragmentDoc]);
export const useSearchCodingsQueryQuery = queryHook(SearchCodingsQueryDocument);
export const useSearchCodingsQueryLazyQuery = lazyQueryHook(SearchCodingsQueryDocument);

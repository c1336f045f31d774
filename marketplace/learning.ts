// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook } from '../graphql/hooks';
import type * as Types from '../graphql/schemaTypes';
export type AccountFeaturesQuery = { accounts: Array<{ __typename: 'Account'; id: string; features: Array<Types.Features> | null }> | null };
export type AccountFeaturesQueryVariables = Record<string, never>;
export const AccountFeaturesDocument = document<AccountFeaturesQuery, AccountFeaturesQueryVariables>(`
query AccountFeatures {
  accounts {
    id
    features
  }
}`, () => []);
export const useAccountFeaturesQuery = queryHook(AccountFeaturesDocument);
export const useAccountFeaturesLazyQuery = lazyQueryHook(AccountFeaturesDocument);
export type RecentEducationContentQuery = { paginatedRecentEducationContent: { __typename: 'EducationContentConnection'; edges: Array<{ __typename: 'EducationContentEdge'; node: { __typename: 'EducationContent'; id: string; title: string | null; url: string | null; thumbnail: string | null; type: Types.EducationContentType | null; publishedDate: string | null; status: Types.EducationContentStatus | null } }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean } } | null };
export type RecentEducationContentQueryVariables = { first?: number | null; after?: string | null; type?: Types.EducationContentFilterTypes | null; useLanguageHeader?: boolean | null };
export const RecentEducationContentDocument = document<RecentEducationContentQuery, RecentEducationContentQueryVariables>(`
query RecentEducationContent($first: Int, $after: String, $type: EducationContentFilterTypes, $useLanguageHeader: Boolean) {
  paginatedRecentEducationContent(
    first: $first
    after: $after
    type: $type
    useLanguageHeader: $useLanguageHeader
  ) {
    edges {
      node {
        id
        title
        url
        thumbnail
        type
        publishedDate
        status
      }
    }
    pageInfo {
      endCursor
      hasNextPage
    }
  }
}`, () => []);
export const useRecentEducationContentQuery = queryHook(RecentEducationContentDocument);
export const useRecentEducationContentLazyQuery = lazyQueryHook(RecentEducationContentDocument);

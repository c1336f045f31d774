// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook } from '../graphql/hooks';
import type * as Types from '../graphql/schemaTypes';
export type LesMillsVideoFragment = { __typename: 'ActiveVideo'; id: string; title: string | null; description: string | null; duration: number | null; manifests: { __typename: 'VideoManifests'; mpdUrl: string | null; m3u8Url: string | null } | null; thumbnails: Array<{ __typename: 'VideoThumbnail'; xsmall: string | null; small: string | null; medium: string | null; large: string | null; orig: string | null }> | null; tags: { __typename: 'VideoTags'; intensity: Array<string> | null; category: Array<string> | null } | null };
export const LesMillsVideoFragmentDoc = document<LesMillsVideoFragment, unknown>(`
fragment LesMillsVideo on ActiveVideo {
  id
  title
  description
  duration
  manifests {
    mpdUrl
    m3u8Url
  }
  thumbnails {
    xsmall
    small
    medium
    large
    orig
  }
  tags {
    intensity
    category
  }
}`, () => []);
export type ListVideosQuery = { listVideos: { __typename: 'VideosConnection'; totalResults: number | null; edges: Array<{ __typename: 'VideoEdge'; node: { __typename: 'ActiveVideo'; id: string; title: string | null; description: string | null; duration: number | null; manifests: { __typename: 'VideoManifests'; mpdUrl: string | null; m3u8Url: string | null } | null; thumbnails: Array<{ __typename: 'VideoThumbnail'; xsmall: string | null; small: string | null; medium: string | null; large: string | null; orig: string | null }> | null; tags: { __typename: 'VideoTags'; intensity: Array<string> | null; category: Array<string> | null } | null } }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean } } | null };
export type ListVideosQueryVariables = { searchFilter?: Types.VideoSearchFilter | null; first?: number | null; after?: string | null };
export const ListVideosDocument = document<ListVideosQuery, ListVideosQueryVariables>(`
query ListVideos($searchFilter: VideoSearchFilter, $first: Int, $after: String) {
  listVideos(searchFilter: $searchFilter, first: $first, after: $after) {
    totalResults
    edges {
      node {
        id
        ...LesMillsVideo
      }
    }
    pageInfo {
      endCursor
      hasNextPage
    }
  }
}`, () => [LesMillsVideoFragmentDoc]);
export const useListVideosQuery = queryHook(ListVideosDocument);
export const useListVideosLazyQuery = lazyQueryHook(ListVideosDocument);
export type GetAccountsQuery = { accounts: Array<{ __typename: 'Account'; id: string; name: string | null; status: Types.AccountStatus | null; products: Array<Types.Products> | null }> | null };
export type GetAccountsQueryVariables = Record<string, never>;
export const GetAccountsDocument = document<GetAccountsQuery, GetAccountsQueryVariables>(`
query GetAccounts {
  accounts {
    id
    name
    status
    products
  }
}`, () => []);
export const useGetAccountsQuery = queryHook(GetAccountsDocument);
export const useGetAccountsLazyQuery = lazyQueryHook(GetAccountsDocument);

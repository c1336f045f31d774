// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook, mutationHook } from '../graphql/hooks';
export type BaseTileFragment = { __typename: 'Tile'; id: string; name: string | null; image: string | null; behavior: { __typename: 'LaunchUrlTileBehavior'; url: string | null; appClientId: string | null } | { __typename: 'WebAppletTileBehavior'; url: string | null; authorDisplay: string | null; description: string | null } | { __typename: 'TovrikTileBehavior'; tovrikAccount: string | null; directory: string | null } | null };
export const BaseTileFragmentDoc = document<BaseTileFragment, unknown>(`
fragment BaseTile on Tile {
  id
  name
  image
  behavior {
    ... on LaunchUrlTileBehavior {
      __typename
      url
      appClientId
    }
    ... on WebAppletTileBehavior {
      __typename
      url
      authorDisplay
      description
    }
    ... on TovrikTileBehavior {
      __typename
      tovrikAccount
      directory
    }
  }
}`, () => []);
export type GetInstalledTilesQuery = { installedTiles: { __typename: 'TilesConnection'; edges: Array<{ __typename: 'TileEdge'; node: BaseTileFragment }>; pageInfo: { __typename: 'PageInfo'; hasNextPage: boolean; endCursor: string | null } } | null };
export type GetInstalledTilesQueryVariables = { first?: number | null; after?: string | null };
export const GetInstalledTilesDocument = document<GetInstalledTilesQuery, GetInstalledTilesQueryVariables>(`
query GetInstalledTiles($first: Int, $after: String) {
  installedTiles(first: $first, after: $after) {
    edges {
      node {
        ...BaseTile
      }
    }
    pageInfo {
      hasNextPage
      endCursor
    }
  }
}`, () => [BaseTileFragmentDoc]);
export const useGetInstalledTilesQuery = queryHook(GetInstalledTilesDocument);
export const useGetInstalledTilesLazyQuery = lazyQueryHook(GetInstalledTilesDocument);
export type ApplicationFragment = { __typename: 'AppStoreWebApplication'; id: string; name: string | null; description: string | null; image: string | null; authorDisplay: string | null; url: string | null };
export const ApplicationFragmentDoc = document<ApplicationFragment, unknown>(`
fragment Application on AppStoreApplication {
  id
  name
  description
  image
  authorDisplay
  ... on AppStoreWebApplication {
    url
  }
}`, () => []);
export type GetAppsQueryQuery = { apps: { __typename: 'AppStoreApplicationsConnection'; edges: Array<{ __typename: 'AppStoreApplicationEdge'; node: ApplicationFragment }>; pageInfo: { __typename: 'PageInfo'; hasNextPage: boolean; endCursor: string | null } } | null };
export type GetAppsQueryQueryVariables = { after?: string | null };
export const GetAppsQueryDocument = document<GetAppsQueryQuery, GetAppsQueryQueryVariables>(`
query GetAppsQuery($after: String) {
  apps(input: {product: ZQ, after: $after}) {
    edges {
      node {
        ...Application
      }
    }
    pageInfo {
      hasNextPage
      endCursor
    }
  }
}`, () => [ApplicationFragmentDoc]);
export const useGetAppsQueryQuery = queryHook(GetAppsQueryDocument);
export const useGetAppsQueryLazyQuery = lazyQueryHook(GetAppsQueryDocument);
export type GetAppQueryQuery = { app: ApplicationFragment | null };
export type GetAppQueryQueryVariables = { id: string };
export const GetAppQueryDocument = document<GetAppQueryQuery, GetAppQueryQueryVariables>(`
query GetAppQuery($id: ID!) {
  app(id: $id) {
    ...Application
  }
}`, () => [ApplicationFragmentDoc]);
export const useGetAppQueryQuery = queryHook(GetAppQueryDocument);
export const useGetAppQueryLazyQuery = lazyQueryHook(GetAppQueryDocument);
export type InstallWebAppMutationMutation = { installWebApp: ApplicationFragment | null };
export type InstallWebAppMutationMutationVariables = { appId: string; userId: string };
export const InstallWebAppMutationDocument = document<InstallWebAppMutationMutation, InstallWebAppMutationMutationVariables>(`
mutation InstallWebAppMutation($appId: ID!, $userId: String!) {
  installWebApp(input: {appId: $appId, userId: $userId}) {
    ...Application
  }
}`, () => [ApplicationFragmentDoc]);
export const useInstallWebAppMutationMutation = mutationHook(InstallWebAppMutationDocument);
export type UninstallWebAppMutationMutation = { uninstallWebApp: boolean | null };
export type UninstallWebAppMutationMutationVariables = { appId: string; userId: string };
export const UninstallWebAppMutationDocument = document<UninstallWebAppMutationMutation, UninstallWebAppMutationMutationVariables>(`
mutation UninstallWebAppMutation($appId: ID!, $userId: String!) {
  uninstallWebApp(input: {appId: $appId, userId: $userId})
}`, () => []);
export const useUninstallWebAppMutationMutation = mutationHook(UninstallWebAppMutationDocument);

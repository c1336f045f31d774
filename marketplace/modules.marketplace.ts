// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook, mutationHook } from '../graphql/hooks';
import type * as Types from './marketplaceSchemaTypes';
export type MarketplaceModuleFragment = { __typename: 'MarketplaceModule'; id: string; category: Types.ModuleCategory | null; authorV2: string | null; title: string | null; description: string | null; iconV2: { __typename: 'Image'; url: string | null } | null; version: string | null; previewImagesV2: { __typename: 'PreviewImages'; images: Array<{ __typename: 'Image'; url: string | null }> | null } | null; entitlements: Array<string> | null; websiteUrl: string | null; previewVideoUrls: Array<string> | null; prices: Array<{ __typename: 'Price'; id: string | null; amount: number | null; interval: Types.PaymentInterval | null }> | null; source: { __typename: 'AppTile'; id: string | null; name: string | null; description: string | null; url: string | null } | { __typename: 'ProgramEnrollment'; idReq: string; slug: string | null } | null; products: Array<Types.ModuleProduct> | null };
export const MarketplaceModuleFragmentDoc = document<MarketplaceModuleFragment, unknown>(`
fragment MarketplaceModule on MarketplaceModule {
  id
  category
  authorV2
  title
  description
  iconV2 {
    url
  }
  version
  previewImagesV2 {
    images {
      url
    }
  }
  entitlements
  websiteUrl
  previewVideoUrls
  prices {
    id
    amount
    interval
  }
  source {
    ... on AppTile {
      id
      name
      description
      url
    }
    ... on ProgramEnrollment {
      idReq: id
      slug
    }
  }
  products
}`, () => []);
export type GetModulesQuery = { modules: { __typename: 'ModulesConnection'; edges: Array<{ __typename: 'ModuleEdge'; node: MarketplaceModuleFragment }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean } } | null };
export type GetModulesQueryVariables = { input: Types.ModulesInput; first?: number | null; after?: string | null };
export const GetModulesDocument = document<GetModulesQuery, GetModulesQueryVariables>(`
query GetModules($input: ModulesInput!, $first: Int, $after: String) {
  modules(input: $input, first: $first, after: $after) {
    edges {
      node {
        ...MarketplaceModule
      }
    }
    pageInfo {
      endCursor
      hasNextPage
    }
  }
}`, () => [MarketplaceModuleFragmentDoc]);
export const useGetModulesQuery = queryHook(GetModulesDocument);
export const useGetModulesLazyQuery = lazyQueryHook(GetModulesDocument);
export type GetModuleQuery = { module: MarketplaceModuleFragment | null };
export type GetModuleQueryVariables = { moduleId: string };
export const GetModuleDocument = document<GetModuleQuery, GetModuleQueryVariables>(`
query GetModule($moduleId: ID!) {
  module(moduleId: $moduleId) {
    ...MarketplaceModule
  }
}`, () => [MarketplaceModuleFragmentDoc]);
export const useGetModuleQuery = queryHook(GetModuleDocument);
export const useGetModuleLazyQuery = lazyQueryHook(GetModuleDocument);
export type InstallProgramEnrollmentModuleMutation = { installProgramEnrollmentModule: { __typename: 'InstalledModule'; moduleId: string | null; version: string | null } | null };
export type InstallProgramEnrollmentModuleMutationVariables = { input: Types.InstallProgramEnrollmentModuleInput };
export const InstallProgramEnrollmentModuleDocument = document<InstallProgramEnrollmentModuleMutation, InstallProgramEnrollmentModuleMutationVariables>(`
mutation InstallProgramEnrollmentModule($input: InstallProgramEnrollmentModuleInput!) {
  installProgramEnrollmentModule(input: $input) {
    moduleId
    version
  }
}`, () => []);
export const useInstallProgramEnrollmentModuleMutation = mutationHook(InstallProgramEnrollmentModuleDocument);
export type InstallPublicAppTileModuleMutation = { installPublicAppTileModule: { __typename: 'InstalledAppTile'; moduleId: string | null; version: string | null; appTileId: string | null } | null };
export type InstallPublicAppTileModuleMutationVariables = { input: Types.InstallPublicAppTileModuleInput };
export const InstallPublicAppTileModuleDocument = document<InstallPublicAppTileModuleMutation, InstallPublicAppTileModuleMutationVariables>(`
mutation InstallPublicAppTileModule($input: InstallPublicAppTileModuleInput!) {
  installPublicAppTileModule(input: $input) {
    moduleId
    version
    appTileId
  }
}`, () => []);
export const useInstallPublicAppTileModuleMutation = mutationHook(InstallPublicAppTileModuleDocument);

/*
 * Sends the marketplace's GraphQL requests and returns converted records, or throws if the
 * response lacks the expected data. Lists come back as pages: a page's cursor is passed as `after`
 * to get the next one, and null asks for the first. Modules are read from the public endpoint and
 * installed through the signed-in one, while the other requests name no endpoint. Installing
 * chooses between three mutations by the shape of the item.
 */
import { App, currentApp } from '@/core/config';
import { Feature, hasFeatures } from '@/core/features';
import { isTestUser } from '@/core/session';
import { getAuthUserId } from '@/core/store';
import { GraphQlEndpoint, getApollo } from '@/graphql/client';
import { GetProgramEnrollmentsDocument } from '@/graphql/mainApiDocuments.generated';
import { ModuleCategory, ModuleProduct, type ModulesInput } from '../marketplaceSchemaTypes.generated';
import {
  GetModuleDocument,
  GetModulesDocument,
  InstallProgramEnrollmentModuleDocument,
  InstallPublicAppTileModuleDocument,
} from '../modules.marketplace.generated';
import {
  GetAppQueryDocument,
  GetInstalledTilesDocument,
  InstallWebAppMutationDocument,
  UninstallWebAppMutationDocument,
} from '../tiles.generated';
import { buildAppFromMarketplaceNode, buildTileFromApplication, buildTileFromGqlNode } from './converters';
import type {
  MarketplaceResource,
  ProgramEnrollmentRecord,
  ProgramEnrollmentStatus,
  ResourcePage,
  TileResource,
} from './marketplaceTypes';

const publicEndpoint = { endPoint: GraphQlEndpoint.Marketplace };
const signedInEndpoint = { endPoint: GraphQlEndpoint.MarketplaceAuthed };

export type ModuleSearch = { first?: number; tags?: string[] };

/**
 * Shared by both module lists. The caller's input fixes the category, and the search adds the tags
 * and the page size.
 */
async function fetchModules(
  input: ModulesInput,
  { first, tags }: ModuleSearch,
  after: string | null,
): Promise<ResourcePage<MarketplaceResource>> {
  // Read before the first await, so it describes the user at the time of the call, even if the
  // session changes while the client is being prepared.
  const includeTestModules = isTestUser(getAuthUserId());
  const client = await getApollo();
  const { data } = await client.query({
    query: GetModulesDocument,
    variables: { input: { ...input, tags, includeTestModules }, first: first ?? null, after },
    context: publicEndpoint,
    fetchPolicy: 'no-cache',
  });
  if (!data?.modules) throw new Error('Missing data in response');
  const { edges, pageInfo } = data.modules;
  // Modules without a usable source are dropped after paging. A page can therefore hold fewer than
  // `first` items, but the cursor still marks the end of the server's page, so the next request
  // skips nothing.
  return { values: edges.flatMap(({ node }) => buildAppFromMarketplaceNode(node) ?? []), cursor: pageInfo.endCursor };
}

export const fetchAppTiles = (search: ModuleSearch, after: string | null) =>
  fetchModules({ category: ModuleCategory.APP_TILE }, search, after);

/**
 * Every app needs an entry, even an empty one, because the result is spread into the product list.
 */
const productsOfApp = {
  [App.Tarvel]: [ModuleProduct.TARVEL_APP],
  [App.Solvane]: [ModuleProduct.SOLVANE_APP],
  [App.Quorid]: [],
};

export async function fetchPrograms(search: ModuleSearch, after: string | null) {
  const products = [ModuleProduct.OVRA_MOBILE_APPS, ...productsOfApp[currentApp()]];
  const page = await fetchModules({ category: ModuleCategory.PROGRAM_ENROLLMENT, products }, search, after);
  if (hasFeatures(Feature.marketplaceViewPaidPrograms)) return page;
  // Without the feature, programmes with at least one entitlement are removed; a missing or empty
  // list counts as free. This also happens after paging, so a page can be empty although its
  // cursor leads to more.
  return { ...page, values: page.values.filter(({ entitlements }) => !entitlements?.length) };
}

export async function fetchInstalledTiles(after: string | null): Promise<ResourcePage<TileResource>> {
  const client = await getApollo();
  const { data } = await client.query({
    query: GetInstalledTilesDocument,
    variables: { after },
    fetchPolicy: 'no-cache',
  });
  if (!data?.installedTiles) throw new Error('Data is missing');
  const { edges, pageInfo } = data.installedTiles;
  // Tiles of an unknown kind stay in the page as `Unknown`, whereas module pages drop what they
  // can't convert.
  return { values: edges.map(({ node }) => buildTileFromGqlNode(node)), cursor: pageInfo.endCursor };
}

const shownStatuses: ProgramEnrollmentStatus[] = ['active', 'paused', 'paymentRequired', 'scheduled'];

/**
 * A null list counts as no enrolments; the call throws if the whole response is empty. The cursor
 * is null because everything arrives in one page.
 */
export async function fetchEnrollments(): Promise<ResourcePage<ProgramEnrollmentRecord>> {
  const client = await getApollo();
  const { data } = await client.query({ query: GetProgramEnrollmentsDocument, fetchPolicy: 'no-cache' });
  if (!data) throw new Error('Data is missing');
  // A record needs a slug, which is its key in the store, and one of the shown statuses. `||`
  // turns an empty scheduled time into undefined as well.
  const values = (data.getProgramEnrollments ?? []).flatMap(({ programSlug, status, ...dates }) =>
    programSlug && status && shownStatuses.includes(status)
      ? {
          programSlug,
          status,
          creationDate: dates.creationDate ?? '',
          enrollmentScheduledTime: dates.enrollmentScheduledTime || undefined,
        }
      : [],
  );
  return { values, cursor: null };
}

const notFound = (id: string) => new Error(`Could not find application with id ${id}`);

export async function fetchApplication(id: string) {
  const client = await getApollo();
  const { data } = await client.query({ query: GetAppQueryDocument, variables: { id } });
  if (!data?.app) throw notFound(id);
  return buildTileFromApplication(data.app);
}

/**
 * No fetch policy is set, unlike for the lists, so a repeated ID can be answered from the client's
 * cache. The result is undefined for a module that exists but has no usable source; an unknown ID
 * throws.
 */
export async function fetchModule(moduleId: string) {
  const client = await getApollo();
  const { data } = await client.query({ query: GetModuleDocument, variables: { moduleId }, context: publicEndpoint });
  if (!data?.module) throw notFound(moduleId);
  return buildAppFromMarketplaceNode(data.module);
}

export type Installable = (MarketplaceResource | TileResource) & { enrollmentScheduledTime?: string };

/** Resolves to what was installed: a programme or a tile. */
export async function install(resource: Installable) {
  // The time is taken out first, because a tile is returned as it is and would otherwise carry the
  // time into the store.
  const { enrollmentScheduledTime, ...item } = resource;
  // Tiles have no `source` field, so its presence marks a marketplace resource. Both helpers
  // resolve to a boolean, and false becomes the error below.
  const isInstalled = 'source' in item ? installModule(item, enrollmentScheduledTime) : installApplication(item);
  if (!(await isInstalled)) throw new Error(`Could not install ${item.id}`);
  return 'source' in item ? item.source : item;
}

/**
 * The default covers resources without a version, such as those built from an app store tile.
 */
async function installModule({ type, id, version = '' }: MarketplaceResource, enrollmentScheduledTime?: string) {
  const client = await getApollo();
  const input = { moduleId: id, version };
  const options = { context: signedInEndpoint, fetchPolicy: 'no-cache' } as const;
  // The scheduled time is sent for programmes and ignored for app tiles.
  if (type === 'Program') {
    const variables = { input: { ...input, enrollmentScheduledTime } };
    const { data } = await client.mutate({ ...options, mutation: InstallProgramEnrollmentModuleDocument, variables });
    return Boolean(data?.installProgramEnrollmentModule);
  }
  const { data } = await client.mutate({
    ...options,
    mutation: InstallPublicAppTileModuleDocument,
    variables: { input },
  });
  return Boolean(data?.installPublicAppTileModule);
}

async function installApplication({ id }: TileResource) {
  const variables = { appId: id, userId: getAuthUserId() };
  const client = await getApollo();
  const { data } = await client.mutate({ mutation: InstallWebAppMutationDocument, variables });
  return Boolean(data?.installWebApp);
}

export async function uninstall(tile: TileResource) {
  const variables = { appId: tile.id, userId: getAuthUserId() };
  const client = await getApollo();
  const { data } = await client.mutate({ mutation: UninstallWebAppMutationDocument, variables });
  // An explicit false is what counts as failure here, while the install functions need a truthy
  // result.
  if (data?.uninstallWebApp === false) throw new Error(`Could not uninstall ${tile.id}`);
  return tile;
}

/*
 * Turns GraphQL nodes into the plain records that the marketplace slice stores. App store nodes
 * become tiles, whose `type` decides the shape of `behavior`. Marketplace modules become resources
 * that wrap a `source`, which is the tile or programme that installing the module yields. A module
 * with another kind of source gives undefined, so callers have to drop it.
 */
import type { MarketplaceModuleFragment as Module } from '../modules.marketplace.generated';
import type { ApplicationFragment, BaseTileFragment } from '../tiles.generated';
import {
  type MarketplacePrice,
  type MarketplaceResource,
  PaymentInterval,
  type ResourceSource,
  type TileResource,
} from './marketplaceTypes';

/**
 * A missing behavior, or one of a kind not listed here, gives an `Unknown` tile with an empty
 * behavior, so a page that contains one still converts.
 */
export function buildTileFromGqlNode({ id, name, image, behavior }: BaseTileFragment): TileResource {
  const tile = { id, name: name ?? '', image: image ?? '' };
  switch (behavior?.__typename) {
    case 'LaunchUrlTileBehavior':
      return { ...tile, type: 'LaunchUrl', behavior: withoutTypename(behavior) };
    case 'WebAppletTileBehavior':
      return { ...tile, type: 'WebApplet', behavior: withoutTypename(behavior) };
    case 'TovrikTileBehavior':
      return { ...tile, type: 'Tovrik', behavior: withoutTypename(behavior) };
    default:
      return { ...tile, type: 'Unknown', behavior: {} };
  }
}

/**
 * Makes a shallow copy without `__typename`, which the stored types don't declare.
 */
const withoutTypename = <Node extends { __typename: string }>({ __typename, ...fields }: Node) => fields;

export function buildTileFromApplication(application: ApplicationFragment): TileResource<'WebApplet'> {
  const { id, name, image, authorDisplay, description, url } = application;
  return { type: 'WebApplet', id, name: name ?? '', image: image ?? '', behavior: { authorDisplay, description, url } };
}

/** Returns undefined for a module that is neither an app tile nor a programme. */
export function buildSourceFromMarketplaceModule({ source, ...module }: Module): ResourceSource | undefined {
  switch (source?.__typename) {
    case 'AppTile':
      // `||` also replaces an empty string, while `??` replaces just null and undefined. A source
      // named '' in a module titled 'Sleep' gets the name 'Sleep', but a source ID of '' would
      // stay ''.
      return {
        type: 'AppTile',
        source: {
          type: 'WebApplet',
          id: source.id ?? module.id,
          name: source.name || (module.title ?? ''),
          image: module.iconV2?.url ?? '',
          behavior: {
            url: source.url,
            authorDisplay: module.authorV2,
            description: source.description || module.description,
          },
        },
      };
    case 'ProgramEnrollment':
      return { type: 'Program', source: { id: source.idReq, slug: source.slug ?? '' } };
    default:
      return undefined;
  }
}

/** Leaves out prices with an interval that this version of the app doesn't know. */
export const buildPricesFromMarketplaceModule = ({ prices }: Module): MarketplacePrice[] =>
  (prices ?? []).flatMap(({ id, amount, interval }) =>
    interval && Object.hasOwn(PaymentInterval, interval) ? { id, amount, interval } : [],
  );

export function buildAppFromMarketplaceNode(module: Module): MarketplaceResource | undefined {
  const source = buildSourceFromMarketplaceModule(module);
  // The spread supplies `type` and `source`. The outer `id` is the module's and can differ from
  // `source.id`: module-sleep-sounds wraps the tile sleep-sounds. Installing a module needs the
  // outer one.
  return (
    source && {
      ...source,
      id: module.id,
      name: module.title ?? '',
      description: module.description ?? undefined,
      image: module.iconV2?.url ?? undefined,
      author: module.authorV2 ?? undefined,
      version: module.version ?? undefined,
      images: module.previewImagesV2?.images?.map(withoutTypename),
      websiteUrl: module.websiteUrl ?? undefined,
      previewVideoUrls: module.previewVideoUrls ?? undefined,
      entitlements: module.entitlements ?? undefined,
      prices: buildPricesFromMarketplaceModule(module),
    }
  );
}

export const getResourceTypeFromMarketplaceModule = (module: Module) => buildSourceFromMarketplaceModule(module)?.type;

/**
 * The resource and its source share one ID here. Fields that a tile lacks, such as `version` and
 * `prices`, stay undefined.
 */
export const buildMarketplaceResourceFromAppStoreResource = (tile: TileResource<'WebApplet'>): MarketplaceResource => ({
  id: tile.id,
  name: tile.name,
  type: 'AppTile',
  description: tile.behavior.description ?? undefined,
  image: tile.image,
  author: tile.behavior.authorDisplay ?? undefined,
  source: tile,
});

export const buildWebAppletMarketplaceResourceFromAppStoreNode = (application: ApplicationFragment) =>
  buildMarketplaceResourceFromAppStoreResource(buildTileFromApplication(application));

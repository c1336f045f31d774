/*
 * Builds the reader that turns unknown data into a typed project configuration. Small readers for
 * tiles and wearables are combined into larger ones with `objectOf` and `listOf`. An entry that
 * lacks a required field is read as undefined.
 */
import { readBrand } from '@/app/branding/readBrand';
import type { AppTile, CircleTile, RequiredWearable } from '@/common/contexts';
import { asBoolean, asRecord, asString, listOf, objectOf, type Reader } from '@/core/validation/untrustedData';

const strings = listOf(asString);

const appTileFields = objectOf({
  id: asString,
  title: asString,
  icon: asString,
  source: objectOf({ url: asString }),
  clientId: asString,
  callbackUrls: strings,
  scope: asString,
});

const readAppTile: Reader<AppTile> = (value) => {
  // A value without readable fields becomes an empty object and ends as undefined, like a tile
  // without an id. A missing title is accepted and becomes an empty string.
  const { id, title = '', source, ...tile } = appTileFields(value) ?? {};
  // Rebuilding `source` gives it a `url` that is certain to be a string, as `AppTile` needs.
  return id && source?.url ? { ...tile, id, title, source: { url: source.url } } : undefined;
};

const circleTileFields = objectOf({
  circleId: asString,
  circleName: asString,
  buttonText: asString,
  isMember: asBoolean,
});

export const readCircleTiles = listOf<CircleTile>((value) => {
  // Membership that isn't stated counts as false.
  const { circleId, circleName = '', isMember = false, ...tile } = circleTileFields(value) ?? {};
  return circleId ? { ...tile, circleId, circleName, isMember } : undefined;
});

const readWearable: Reader<RequiredWearable> = (value) => {
  // Only the type is kept. Other fields of the entry are dropped.
  const ehrType = asString(asRecord(value)?.ehrType);
  return ehrType ? { ehrType } : undefined;
};

export const readProjectConfiguration = objectOf({
  homeTab: objectOf({
    tiles: strings,
    appTiles: listOf(readAppTile),
    connectTile: objectOf({ account: asString, showInitialQuestion: asBoolean, initialButtonText: asString }),
    circleTiles: readCircleTiles,
    trackTileSettings: objectOf({ title: asString, useAccountFhirStore: asBoolean }),
    pillarSettings: objectOf({ useAccountFhirStore: asBoolean, advancedScreenTrackers: strings }),
    supportTileSettings: objectOf({ titleOverride: asString, appWidgetId: asString, widgetOptionsOverrides: asRecord }),
  }),
  wearables: listOf(readWearable),
  brand: readBrand,
});

/**
 * Derived from the reader, so a field added there appears here too.
 */
export type ProjectConfiguration = NonNullable<ReturnType<typeof readProjectConfiguration>>;

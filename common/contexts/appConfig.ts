/*
 * Holds the brand and the project's tile settings in a context that components read with
 * `useAppConfig`. Until a provider supplies a real record, they get the one from `noAppConfig`:
 * still loading, with empty lists and a usable brand.
 */
import { createContext, useContext } from 'react';
import type { Brand } from '@/common/brand/brandTypes';

export type AppTile = {
  id: string;
  title: string;
  icon?: string;
  source: { url: string };
  clientId?: string;
  callbackUrls?: string[];
  scope?: string;
};

export type CircleTile = { circleId: string; circleName: string; buttonText?: string; isMember: boolean };

type ConnectTile = { account?: string; showInitialQuestion?: boolean; initialButtonText?: string };

type TrackTileSettings = { title?: string; useAccountFhirStore?: boolean };

type PillarSettings = { useAccountFhirStore?: boolean; advancedScreenTrackers?: string[] };

type SupportTileSettings = {
  titleOverride?: string;
  appWidgetId?: string;
  widgetOptionsOverrides?: Record<string, unknown>;
};

export type RequiredWearable = { ehrType: string };

export type AppConfigRecord = {
  brand: Brand;
  loading: boolean;
  error?: unknown;
  /** Whether a configuration has loaded. After a failed request the previous one is still used. */
  isKnown?: boolean;
  /**
   * The optional settings can be undefined, so a reader has to treat a missing flag as its own
   * case.
   */
  appTiles?: AppTile[];
  trackTileEnabled?: boolean;
  pillarsTileEnabled?: boolean;
  todayTileEnabled?: boolean;
  connectTileEnabled?: boolean;
  learningTileEnabled?: boolean;
  supportTileEnabled?: boolean;
  /**
   * Required, unlike the settings above: `circles`, `connectTile` and `wearables` start out empty,
   * so they can be read without a check.
   */
  circles: CircleTile[];
  connectTile: ConnectTile;
  trackTileSettings?: TrackTileSettings;
  pillarSettings?: PillarSettings;
  supportTileSettings?: SupportTileSettings;
  wearables: RequiredWearable[];
  /**
   * The literal type admits no other value than false.
   */
  descriptionEnabled: false;
  refetch: () => Promise<void>;
};

export const noAppConfig = (brand: Brand): AppConfigRecord => ({
  brand,
  loading: true,
  wearables: [],
  circles: [],
  connectTile: {},
  descriptionEnabled: false,
  // Resolves without loading anything, so awaiting it before a provider exists does no harm, but
  // `loading` stays true.
  refetch: () => Promise.resolve(),
});

/**
 * The empty objects matter: `HomeTileCard`, for one, looks up `icons['tile-select-arrow']` and
 * `theme.tiles` directly and would throw if `icons` or `theme` were missing.
 */
const plainBrand: Brand = {
  id: '',
  name: '',
  appName: '',
  logos: {},
  icons: {},
  styles: {},
  components: {},
  theme: {},
};

/** The root provides the build's brand, and a signed-in user's project adds its configuration. */
export const AppConfigContext = createContext<AppConfigRecord>(noAppConfig(plainBrand));

export const useAppConfig = () => useContext(AppConfigContext);

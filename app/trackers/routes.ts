/*
 * Declares the params of each tracker screen and builds the name and params pairs that callers
 * spread into `navigate` or `push`. `as const` keeps the name a literal type, so the compiler can
 * check the params against it.
 */
import type { TrackerRecord, TrackerValueRecord, TrackerValuesContext } from '@/track-tile';
import type { ServiceKind } from './TrackTileServiceProvider';

/**
 * `type` decides which service, and so which datastore, the opened screen uses.
 */
type TileParams = { type: ServiceKind; valuesContext: TrackerValuesContext };
type TrackerParams = TileParams & { tracker: TrackerRecord };

export type TrackerRoutes = {
  'tiles/TrackTile': TrackerParams;
  trackTileSettings: TileParams;
  advancedTrackerDetails: TrackerParams;
  advancedTrackerEditor: TrackerParams & { trackerValue: TrackerValueRecord };
};

export const trackerRoute = (params: TrackerRoutes['tiles/TrackTile']) => ['tiles/TrackTile', params] as const;
export const trackerSettingsRoute = (params: TrackerRoutes['trackTileSettings']) =>
  ['trackTileSettings', params] as const;
export const advancedTrackerRoute = (params: TrackerRoutes['advancedTrackerDetails']) =>
  ['advancedTrackerDetails', params] as const;
export const advancedTrackerEditorRoute = (params: TrackerRoutes['advancedTrackerEditor']) =>
  ['advancedTrackerEditor', params] as const;

/**
 * Merging into the global list gives an untyped `useNavigation()` these names and params.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends TrackerRoutes {}
  }
}

/*
 * Collects what the rest of the app may import from this module: model types and converters,
 * change notifications, the service context, the tiles and the screens. The tiles are exported
 * directly and load together with this module, while the four screens load through dynamic
 * imports.
 */
import { lazyScreen } from '@/common/navigation';

export * from './model/constants';
export { toDateKey } from './model/days';
export * from './model/documents';
export {
  extractMetricCoding,
  extractMetricId,
  extractTrackerValues,
  isCodeEqual,
  type TrackerResourceInput,
  toFhirObservationResource,
  toFhirProcedureResource,
  toFhirResource,
} from './model/fhirResources';
export type { OntologyCoding } from './model/ontology';
export {
  extractBulkSettings,
  isInstalledMetric,
  metricKey,
  type TrackerDayValues,
  type TrackerRecord,
  type TrackerValueRecord,
  type TrackerValuesContext,
} from './model/types';
export { PillarsTileProvider as PillarsTile } from './pillars/PillarsTile';
export { notifyEntriesChanged, notifySaveEditTrackerValue, notifyTrackerRemoved } from './sync/events';
export * from './sync/serviceContext';
export type { TrackTileService } from './sync/trackTileService';
export { TrackTileProvider as TrackTile } from './tile/TrackTile';

/**
 * The loader maps the named provider to a default export, which is the shape it resolves to. A
 * static import of the screen here would load it along with the tiles.
 */
export const TrackerDetails = lazyScreen(async () => ({
  default: (await import('./details/TrackerDetails')).TrackerDetailsProvider,
}));
export const ManageTrackers = lazyScreen(async () => ({
  default: (await import('./manage/ManageTrackers')).ManageTrackersProvider,
}));
export const AdvancedTrackerDetails = lazyScreen(async () => ({
  default: (await import('./advanced/AdvancedTrackerDetails')).AdvancedTrackerDetailsProvider,
}));
export const AdvancedTrackerEditor = lazyScreen(async () => ({
  default: (await import('./advanced/AdvancedTrackerEditor')).AdvancedTrackerEditorProvider,
}));

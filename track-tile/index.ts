import { lazy } from 'react';

export { TRACKER_CODE, TRACKER_CODE_SYSTEM, TRACKER_PILLAR_CODE, TRACKER_PILLAR_CODE_SYSTEM } from './constants';
export { notifySaveEditTrackerValue, notifyTrackerRemoved } from './events';
export { metricKey, type TrackerRecord, type TrackerValueRecord, type TrackerValuesContext } from './model';
export { PillarsTileProvider as PillarsTile } from './pillars/PillarsTile';
export { useAxiosTrackTileService } from './serviceContext';
export { TrackTileProvider as TrackTile } from './tile/TrackTile';
export type { TrackTileService } from './trackTileService';

// Screens load when they are opened: their host shows something in the meantime.
export const TrackerDetails = lazy(() =>
  import('./details/TrackerDetails').then(({ TrackerDetailsProvider }) => ({ default: TrackerDetailsProvider })),
);
export const ManageTrackers = lazy(() =>
  import('./manage/ManageTrackers').then(({ ManageTrackersProvider }) => ({ default: ManageTrackersProvider })),
);
export const AdvancedTrackerDetails = lazy(() =>
  import('./advanced/AdvancedTrackerDetails').then((file) => ({ default: file.AdvancedTrackerDetailsProvider })),
);
export const AdvancedTrackerEditor = lazy(() =>
  import('./advanced/AdvancedTrackerEditor').then((file) => ({ default: file.AdvancedTrackerEditorProvider })),
);

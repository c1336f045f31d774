import { lazy } from 'react';

export { TRACKER_CODE, TRACKER_CODE_SYSTEM, TRACKER_PILLAR_CODE, TRACKER_PILLAR_CODE_SYSTEM } from './model/constants';
export { metricKey, type TrackerRecord, type TrackerValueRecord, type TrackerValuesContext } from './model/types';
export { PillarsTileProvider as PillarsTile } from './pillars/PillarsTile';
export { notifySaveEditTrackerValue, notifyTrackerRemoved } from './sync/events';
export { useAxiosTrackTileService } from './sync/serviceContext';
export type { TrackTileService } from './sync/trackTileService';
export { TrackTileProvider as TrackTile } from './tile/TrackTile';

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

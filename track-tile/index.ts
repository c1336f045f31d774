import { lazy } from 'react';

export { notifySaveEditTrackerValue, notifyTrackerRemoved } from './data/events';
export { useAxiosTrackTileService } from './data/serviceContext';
export type { TrackTileService } from './data/trackTileService';
export { TRACKER_CODE, TRACKER_CODE_SYSTEM, TRACKER_PILLAR_CODE, TRACKER_PILLAR_CODE_SYSTEM } from './model/constants';
export { metricKey, type TrackerRecord, type TrackerValueRecord, type TrackerValuesContext } from './model/types';
export { PillarsTileProvider as PillarsTile } from './pillars/PillarsTile';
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

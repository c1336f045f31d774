import { lazyScreen } from '@/common/navigation';

export { TRACKER_CODE, TRACKER_CODE_SYSTEM, TRACKER_PILLAR_CODE, TRACKER_PILLAR_CODE_SYSTEM } from './model/constants';
export { metricKey, type TrackerRecord, type TrackerValueRecord, type TrackerValuesContext } from './model/types';
export { PillarsTileProvider as PillarsTile } from './pillars/PillarsTile';
export { notifySaveEditTrackerValue, notifyTrackerRemoved } from './sync/events';
export { useAxiosTrackTileService } from './sync/serviceContext';
export type { TrackTileService } from './sync/trackTileService';
export { TrackTileProvider as TrackTile } from './tile/TrackTile';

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

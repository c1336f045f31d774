export { createTrackerStackGroup } from './createTrackerStackGroup';
export { PillarsHomeTile } from './PillarsHomeTile';
export { TrackTileHomeTile } from './TrackTileHomeTile';
export { TrackTileServiceProvider, useAppTrackTileService } from './TrackTileServiceProvider';

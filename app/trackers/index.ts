export { PillarsHomeTile } from './PillarsHomeTile';
export { createTrackerStackGroup } from './routeMap';
export { TrackTileHomeTile } from './TrackTileHomeTile';
export { TrackTileServiceProvider, useAppTrackTileService } from './TrackTileServiceProvider';

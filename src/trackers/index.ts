export { createTrackerStackGroup } from './createTrackerStackGroup';
export { PillarsHomeTile } from './PillarsHomeTile';
export { TrackTileHomeTile } from './TrackTileHomeTile';
export { default as useAppTrackTileService, TrackTileServiceProvider } from './TrackTileServiceProvider';

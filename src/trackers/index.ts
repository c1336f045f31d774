export { createTrackerStackGroup } from './createTrackerStackGroup';
export { TrackTileHomeTile } from './TrackTileHomeTile';
export { default as useAppTrackTileService, TrackTileServiceProvider } from './TrackTileServiceProvider';

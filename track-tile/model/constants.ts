import { codeSystems } from '@/core/config';

export const TRACK_TILE_CAPABILITIES_VERSION = 2;
export const TRACK_TILE_CAPABILITIES_VERSION_HEADER = 'Norvale-TrackTile-Capabilities-Version';

/** Parent code of all ordinary tracker metrics. */
export const TRACKER_CODE = 'f0ff8f26-eb4d-4322-9683-390c90aab83d';
export const TRACKER_CODE_SYSTEM = codeSystems.trackTileValue;
/** Parent code of all pillar tracker metrics. */
export const TRACKER_PILLAR_CODE = 'b7d1b3f4-89cd-4c11-9f00-024a9a7bd235';
export const TRACKER_PILLAR_CODE_SYSTEM = codeSystems.trackTilePillarValue;

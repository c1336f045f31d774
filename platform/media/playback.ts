import { createListeners } from '@/platform/listeners';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { Bitmap } from './bitmap';

export type AudioTrack = { id: string; url: string; title: string; artist: string; artwork: Bitmap };

export type Playback = {
  /** The track that is loaded. */
  track?: AudioTrack;
  state: 'none' | 'loading' | 'playing' | 'paused';
  /** In seconds. */
  position: number;
};

type PlayerEvent =
  /** The track has played to its end, after `position` seconds. */
  | { type: 'ended'; position: number }
  | { type: 'failed' }
  /** The user has stopped the player outside the app, in the system's media controls. */
  | { type: 'stopped' };

const nothing: Playback = { state: 'none', position: 0 };
let playback = nothing;
const changes = createListeners();
const events = createListeners<[PlayerEvent]>();

export const getPlayback = () => playback;

export const watchPlayback = changes.subscribe;
export const onPlayerEvent = events.subscribe;

// The platform's player reports through these.

export function updatePlayback(change: Partial<Playback>) {
  playback = { ...playback, ...change };
  changes.notify();
}

export function unload() {
  playback = nothing;
  changes.notify();
}

export const reportPlayerEvent = events.notify;

resetBeforeTest(() => {
  playback = nothing;
});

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
const watchers = new Set<() => void>();
const listeners = new Set<(event: PlayerEvent) => void>();

export const getPlayback = () => playback;

export function watchPlayback(watcher: () => void) {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

export function onPlayerEvent(listener: (event: PlayerEvent) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

// The platform's player reports through these.

export function updatePlayback(change: Partial<Playback>) {
  playback = { ...playback, ...change };
  for (const watcher of watchers) watcher();
}

export function unload() {
  playback = nothing;
  for (const watcher of watchers) watcher();
}

export function reportPlayerEvent(event: PlayerEvent) {
  for (const listener of [...listeners]) listener(event);
}

resetBeforeTest(() => {
  playback = nothing;
  watchers.clear();
  listeners.clear();
});

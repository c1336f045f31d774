import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import { type AudioTrack, reportPlayerEvent, unload, updatePlayback } from './playback';

/** Lets a test simulate the events of the native player. */
export const audioPlayer = {
  /** The ids of the tracks that were started, in order. */
  started: [] as string[],
  advanceTo: (position: number) => updatePlayback({ position }),
  end: (position: number) => reportPlayerEvent({ type: 'ended', position }),
  fail: () => reportPlayerEvent({ type: 'failed' }),
  stopFromOutside: () => reportPlayerEvent({ type: 'stopped' }),
};

export const setUpPlayer = () => undefined;

export async function playTrack(track: AudioTrack) {
  audioPlayer.started.push(track.id);
  updatePlayback({ track, state: 'playing', position: 0 });
}

export async function resumePlayer() {
  updatePlayback({ state: 'playing' });
}

export const pausePlayer = () => updatePlayback({ state: 'paused' });

export const resetPlayer = unload;

export const destroyPlayer = unload;

resetBeforeTest(() => {
  audioPlayer.started = [];
});

import { Asset } from 'expo-asset';
import { type AudioPlayer, type AudioStatus, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Image } from 'react-native';
import type { Bitmap } from './bitmap';
import { type AudioTrack, getPlayback, reportPlayerEvent, unload, updatePlayback } from './playback';

// One player for the whole app, so that the audio continues when its screen closes. `playback` holds its state.

let player: AudioPlayer | undefined;

export function setUpPlayer() {
  if (player) return;
  player = createAudioPlayer(null, { updateInterval: 500 });
  player.addListener('playbackStatusUpdate', report);
}

function report(status: AudioStatus) {
  const { track, state } = getPlayback();
  if (!track) return;
  if (status.error) return reportPlayerEvent({ type: 'failed' });
  if (status.didJustFinish) return reportPlayerEvent({ type: 'ended', position: status.currentTime });
  // A player is also idle before it begins to load a track.
  if (status.playbackState === 'idle' && state !== 'loading') return reportPlayerEvent({ type: 'stopped' });
  const isLoading = !status.isLoaded || status.isBuffering;
  updatePlayback({
    state: isLoading ? 'loading' : status.playing ? 'playing' : 'paused',
    position: status.currentTime,
  });
}

/** Plays the track from its beginning, in place of any other. */
export async function playTrack(track: AudioTrack) {
  setUpPlayer();
  updatePlayback({ track, state: 'loading', position: 0 });
  player?.replace({ uri: track.url });
  player?.play();
  await setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'doNotMix', shouldPlayInBackground: true });
  // The controls also work without a picture.
  const artworkUrl = await fileOf(track.artwork).catch(() => undefined);
  // While the artwork was loading, the user may have started another track or stopped this one.
  if (getPlayback().track !== track) return;
  player?.setActiveForLockScreen(
    true,
    { title: track.title, artist: track.artist, artworkUrl },
    { showSeekForward: false, showSeekBackward: false },
  );
}

/** The lock screen needs a URL, and the images of a released app only have names. */
async function fileOf(image: Bitmap) {
  const { localUri } = await Asset.fromURI(Image.resolveAssetSource(image).uri).downloadAsync();
  return localUri ?? undefined;
}

export async function resumePlayer() {
  player?.play();
}

export function pausePlayer() {
  player?.pause();
}

/** Stops, and unloads the track. */
export function resetPlayer() {
  unload();
  player?.pause();
  player?.clearLockScreenControls();
}

/** Releases the player. `setUpPlayer` creates a new one. */
export function destroyPlayer() {
  unload();
  player?.remove();
  // On Android, `remove` alone doesn't stop the audio.
  player?.release();
  player = undefined;
}

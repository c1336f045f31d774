import { type AudioPlayer, type AudioStatus, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Image } from 'react-native';
import { type AudioTrack, getPlayback, reportPlayerEvent, unload, updatePlayback } from './playback';

// One player for the whole app, which plays on while screens come and go. `playback` tells what it does.

let player: AudioPlayer | undefined;

export function setUpPlayer() {
  if (player) return;
  player = createAudioPlayer(null, { updateInterval: 500 });
  player.addListener('playbackStatusUpdate', report);
}

function report(status: AudioStatus) {
  if (status.mediaServicesDidReset) return reportPlayerEvent({ type: 'stopped' });
  if (!getPlayback().track) return;
  if (status.error) return reportPlayerEvent({ type: 'failed' });
  if (status.didJustFinish) return reportPlayerEvent({ type: 'ended', position: status.currentTime });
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
  await setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'doNotMix', shouldPlayInBackground: true });
  player?.replace({ uri: track.url });
  player?.setActiveForLockScreen(
    true,
    { title: track.title, artist: track.artist, artworkUrl: Image.resolveAssetSource(track.artwork).uri },
    { showSeekForward: false, showSeekBackward: false },
  );
  player?.play();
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

/** The next track sets the player up again. */
export function destroyPlayer() {
  unload();
  player?.remove();
  player = undefined;
}

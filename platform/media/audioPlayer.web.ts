import { type AudioTrack, getPlayback, reportPlayerEvent, unload, updatePlayback } from './playback';

let audio: HTMLAudioElement | undefined;

export function setUpPlayer() {
  if (audio) return;
  const element = new Audio();
  element.onplaying = () => updatePlayback({ state: 'playing' });
  element.onwaiting = () => updatePlayback({ state: 'loading' });
  // At its end, a track also counts as paused.
  element.onpause = () => getPlayback().track && !element.ended && updatePlayback({ state: 'paused' });
  element.ontimeupdate = () => getPlayback().track && updatePlayback({ position: element.currentTime });
  element.onended = () => reportPlayerEvent({ type: 'ended', position: element.currentTime });
  element.onerror = () => getPlayback().track && reportPlayerEvent({ type: 'failed' });
  // The browser itself handles play and pause.
  navigator.mediaSession?.setActionHandler('stop', () => reportPlayerEvent({ type: 'stopped' }));
  audio = element;
}

export async function playTrack(track: AudioTrack) {
  setUpPlayer();
  updatePlayback({ track, state: 'loading', position: 0 });
  if (audio) audio.src = track.url;
  if (navigator.mediaSession) {
    const { title, artist } = track;
    const { uri }: { uri?: unknown } = Object(track.artwork);
    navigator.mediaSession.metadata = new MediaMetadata({ title, artist, artwork: [{ src: String(uri) }] });
  }
  await resumePlayer();
}

export async function resumePlayer() {
  try {
    await audio?.play();
  } catch (error) {
    // Another track has been started, or the player paused, before this one could play. A source that can't be played
    // is also reported by the element's `error` event.
    if (!(error instanceof DOMException && ['AbortError', 'NotSupportedError'].includes(error.name))) throw error;
  }
}

export function pausePlayer() {
  audio?.pause();
}

export function resetPlayer() {
  unload();
  if (!audio) return;
  audio.pause();
  audio.removeAttribute('src');
  audio.load();
}

export function destroyPlayer() {
  resetPlayer();
  audio = undefined;
}

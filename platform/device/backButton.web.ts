import { watchBrowserBack } from './browserHistory';

const listeners = new Set<() => boolean>();

export function onBackButton(listener: () => boolean) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** In Android's order: an open dialog, then the listeners from the newest to the oldest, then the navigators. */
export const connectBackButton = (goBack: () => boolean) =>
  watchBrowserBack(() => dispatchToDialog() || [...listeners].reverse().some((listener) => listener()) || goBack());

function dispatchToDialog() {
  // The newest is in front: a full-screen dialog can open an alert.
  const alert = [...document.querySelectorAll('dialog[open]')].at(-1);
  // A `Modal` that is still sliding in has no role yet. It ignores the press, but the screen under it must stay.
  const modal = document.querySelector('[aria-modal=true]');
  if (alert) alert.dispatchEvent(new Event('back'));
  // react-native-web's `Modal` calls `onRequestClose` on Escape.
  else modal?.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  return Boolean(alert ?? modal);
}

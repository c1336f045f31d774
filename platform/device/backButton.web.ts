import { watchBrowserBack } from './browserHistory';

const listeners = new Set<() => boolean>();

export function onBackButton(listener: () => boolean) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** In Android's order: an open dialog, then the listeners from the newest to the oldest, then the navigators. */
export const connectBackButton = (goBack: () => boolean) =>
  watchBrowserBack(() => tellDialog() || [...listeners].reverse().some((listener) => listener()) || goBack());

function tellDialog() {
  const alert = document.querySelector('dialog[open]');
  const modal = document.querySelector('[role=dialog][aria-modal=true]');
  if (alert) alert.dispatchEvent(new Event('back'));
  // react-native-web's `Modal` calls `onRequestClose` on Escape.
  else modal?.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  return Boolean(alert ?? modal);
}

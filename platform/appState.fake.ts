/**
 * Simulates the app's moves between foreground and background with a flag that tests switch by
 * hand.
 */
const listeners = new Set<() => void>();
let inForeground = true;

export const isInForeground = () => inForeground;

export function onForeground(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function goToBackground() {
  inForeground = false;
}

export function returnToForeground() {
  // Set before the listeners run, so that one that calls `isInForeground` gets `true`.
  inForeground = true;
  for (const listener of listeners) listener();
}

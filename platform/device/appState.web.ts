/**
 * Treats a visible page as an active app and a hidden one as in the background. Both subscriptions
 * listen to the same `visibilitychange` event and read the state again when it fires, so each
 * listener hears only its own direction.
 */
export const currentAppState = (): string => (document.visibilityState === 'visible' ? 'active' : 'background');

export function onAppStateChange(listener: () => void) {
  document.addEventListener('visibilitychange', listener);
  return () => document.removeEventListener('visibilitychange', listener);
}

export const onForeground = (listener: () => void) =>
  onAppStateChange(() => {
    if (currentAppState() === 'active') listener();
  });

export const isInBackground = () => currentAppState() === 'background';

export const onBackground = (listener: () => void) =>
  onAppStateChange(() => {
    if (isInBackground()) listener();
  });

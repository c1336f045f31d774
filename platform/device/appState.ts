import { AppState } from 'react-native';

/** "active" in the foreground; any other value in the background or during a transition. */
export const currentAppState = (): string => AppState.currentState;

export function onAppStateChange(listener: () => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

/** Fires once per return from the background. Closing a system dialog over the app doesn't count. */
export function onForeground(listener: () => void) {
  let wasInBackground = AppState.currentState === 'background';
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'background') wasInBackground = true;
    if (state !== 'active' || !wasInBackground) return;
    wasInBackground = false;
    listener();
  });
  return () => subscription.remove();
}

export const isInBackground = () => currentAppState() === 'background';

/** The last moment to save: the system may end the app, or the page is being closed or reloaded. */
export const onBackground = (listener: () => void) =>
  onAppStateChange(() => {
    if (isInBackground()) listener();
  });

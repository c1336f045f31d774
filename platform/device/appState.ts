import { AppState } from 'react-native';

/** "active" in the foreground; anything else in the background, and on the way there or back. */
export const currentAppState = (): string => AppState.currentState;

export function onAppStateChange(listener: () => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

/** Called once for each return from the background; a dialog of the system over the app is no such return. */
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

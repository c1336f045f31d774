import { AppState } from 'react-native';

export const isInForeground = () => AppState.currentState === 'active';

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

import { BackHandler } from 'react-native';

/** The listener returns true if it handled the press; otherwise the navigator goes back. */
export function onBackButton(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

/** Passes unhandled presses to the navigators. A no-op on native, where React Navigation does that itself. */
export const connectBackButton = (_goBack: () => boolean) => () => {};

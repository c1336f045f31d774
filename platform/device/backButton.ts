import { BackHandler } from 'react-native';

/** The listener answers whether it has dealt with the press; otherwise the screen is left. */
export function onBackButton(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

/** Gives the navigators the presses that no listener handles. On a phone React Navigation does that by itself. */
export const connectBackButton = (_goBack: () => boolean) => () => {};

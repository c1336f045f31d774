import { Keyboard, View, type ViewProps } from 'react-native';

export const isKeyboardShown = () => Keyboard.isVisible();

/** Calls back after the on-screen keyboard has been shown or hidden. */
export function onKeyboardChange(listener: (isShown: boolean) => void) {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', () => listener(true)),
    Keyboard.addListener('keyboardDidHide', () => listener(false)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

/** Holds controls that belong to a text field: using them doesn't hide the keyboard. */
export const KeyboardAccessory = (props: ViewProps) => <View {...props} />;

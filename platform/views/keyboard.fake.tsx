import { View, type ViewProps } from 'react-native';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

const listeners = new Set<(isShown: boolean) => void>();
let isShown = false;

export const isKeyboardShown = () => isShown;

export function onKeyboardChange(listener: (isShown: boolean) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const KeyboardAccessory = (props: ViewProps) => <View {...props} />;

/** Focusing a field doesn't show the keyboard in Jest. Call these inside `act`. */
export const showKeyboard = () => change(true);
export const hideKeyboard = () => change(false);

function change(next: boolean) {
  isShown = next;
  for (const listener of [...listeners]) listener(next);
}

resetBeforeTest(() => {
  isShown = false;
});

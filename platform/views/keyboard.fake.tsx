/*
 * Replaces the on-screen keyboard in tests: a module variable holds its state, which tests switch
 * by hand and subscribers hear about.
 */
import { View, type ViewProps } from 'react-native';
import { createListeners } from '@/platform/listeners';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

const { subscribe, notify } = createListeners<[isShown: boolean]>();
let isShown = false;

export const isKeyboardShown = () => isShown;

export const onKeyboardChange = subscribe;

export const KeyboardAccessory = (props: ViewProps) => <View {...props} />;

/** Focusing a field doesn't show the keyboard in Jest. Call these inside `act`. */
export const showKeyboard = () => change(true);
export const hideKeyboard = () => change(false);

function change(next: boolean) {
  // Set before notifying, so a listener that calls `isKeyboardShown` gets the new value.
  isShown = next;
  notify(next);
}

resetBeforeTest(() => {
  isShown = false;
});

import { type RefObject, useEffect } from 'react';
import type { TextInput } from 'react-native';
import { isInBackground } from '@/platform/device/appState';
import { onKeyboardChange } from '@/platform/views/keyboard';

/** Takes the focus from the field when the keyboard hides. Android's back button leaves it there. */
export function useBlurWithKeyboard(field: RefObject<TextInput | null>) {
  useEffect(
    () =>
      onKeyboardChange((isShown) => {
        // Leaving the app hides the keyboard too, but the user may return and continue.
        if (!isShown && !isInBackground()) field.current?.blur();
      }),
    [field],
  );
}

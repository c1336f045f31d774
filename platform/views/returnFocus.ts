import type { TextInput } from 'react-native';
import { isKeyboardShown } from './keyboard';

/** In milliseconds. No keyboard opens before the modal's window has closed. */
const closingTime = 100;

/**
 * Returns the focus to a field after a modal, and then calls back. The modal has taken the keyboard away but left the
 * focus, and a field that has the focus ignores `focus()`.
 */
export function returnFocus(field: TextInput | null, onReturn?: () => void) {
  // A chosen photo can arrive seconds after the modal has closed. By then the user may be typing again.
  if (!isKeyboardShown()) field?.blur();
  const timer = setTimeout(() => {
    field?.focus();
    onReturn?.();
  }, closingTime);
  return () => clearTimeout(timer);
}

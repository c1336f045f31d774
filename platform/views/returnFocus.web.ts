/*
 * Focuses and calls back synchronously, so there is nothing to cancel.
 */
import type { TextInput } from 'react-native';

export function returnFocus(field: TextInput | null, onReturn?: () => void) {
  field?.focus();
  onReturn?.();
  return () => {};
}

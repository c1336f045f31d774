/*
 * Tells whether the screen has been focused at least once, and stays true after that.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

export function useHasBeenFocused() {
  const isFocused = useIsFocused();
  const [wasFocused, setWasFocused] = useState(isFocused);
  if (isFocused && !wasFocused) setWasFocused(true);
  return wasFocused;
}

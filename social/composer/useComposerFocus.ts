import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import type { TextInput } from 'react-native';
import { isKeyboardShown, onKeyboardChange } from '@/platform/views/keyboard';

/**
 * Tells leaving the composer apart from using its controls. A picker or the formatting help also takes the focus and
 * hides the keyboard, but the user is still writing, and gets the focus back afterwards.
 */
export function useComposerFocus(onLeave?: () => void) {
  const field = useRef<TextInput>(null);
  const hasKeyboard = useSyncExternalStore(onKeyboardChange, isKeyboardShown);
  const [hasOverlay, setHasOverlay] = useState(false);
  // The blur and the hidden keyboard come one after the other, and `onLeave` must be called for only the first.
  const isWriting = useRef(false);

  function finish() {
    isWriting.current = false;
    onLeave?.();
    field.current?.blur();
  }

  function leave() {
    if (isWriting.current && !hasOverlay) finish();
  }

  const followKeyboard = useEffectEvent((isShown: boolean) => isShown || leave());
  useEffect(() => onKeyboardChange((isShown) => followKeyboard(isShown)), []);

  const hadOverlay = useRef(false);
  useEffect(() => {
    if (hadOverlay.current && !hasOverlay) field.current?.focus();
    hadOverlay.current = hasOverlay;
  }, [hasOverlay]);

  return {
    field,
    hasKeyboard,
    hasOverlay,
    setHasOverlay,
    finish,
    onFocus() {
      isWriting.current = true;
    },
    onBlur() {
      // While the keyboard stays, the focus has only moved to the toolbar or to an alert.
      if (!isKeyboardShown()) leave();
    },
  };
}

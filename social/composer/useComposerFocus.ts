import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { isKeyboardShown, onKeyboardChange } from '@/platform/views/keyboard';
import { returnFocus } from '@/platform/views/returnFocus';
import { useHasKeyboard } from './useHasKeyboard';

/**
 * Tells leaving the composer apart from using its controls. A picker or the formatting help also takes the focus and
 * hides the keyboard, but the user is still writing, and gets the focus back afterwards.
 */
export function useComposerFocus(onLeave?: () => void) {
  const field = useRef<TextInput>(null);
  const hasKeyboard = useHasKeyboard();
  const [hasOverlay, setHasOverlay] = useState(false);
  // Leaving the composer both blurs the field and hides the keyboard. This makes `onLeave` run only for the first
  // event.
  const isWriting = useRef(false);
  // True from when an overlay opens until the field has the focus again. That is longer than `hasOverlay`, because a
  // closing overlay blurs the field once more.
  const isAway = useRef(false);
  const cancelReturn = useRef<() => void>(undefined);

  function finish() {
    // "Post" may be pressed before the field has the focus again.
    cancelReturn.current?.();
    isAway.current = false;
    isWriting.current = false;
    onLeave?.();
    field.current?.blur();
  }

  function leave() {
    if (isWriting.current && !isAway.current) finish();
  }

  const followKeyboard = useEffectEvent((isShown: boolean) => isShown || leave());
  useEffect(() => onKeyboardChange((isShown) => followKeyboard(isShown)), []);

  useEffect(() => {
    if (hasOverlay || !isAway.current) return undefined;
    cancelReturn.current = returnFocus(field.current, () => {
      isAway.current = false;
    });
    return cancelReturn.current;
  }, [hasOverlay]);

  return {
    field,
    hasKeyboard,
    hasOverlay,
    toggleOverlay(isOpen: boolean) {
      if (isOpen) isAway.current = true;
      setHasOverlay(isOpen);
    },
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

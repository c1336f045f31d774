import { type KeyboardEvent, useEffect, useRef } from 'react';
import { type GestureResponderEvent, Text, TouchableOpacity, View } from 'react-native';
import { isControl, PlainTouchable } from './plainTouchable';
import type { TextLinkProps, TouchableProps } from './touchable';

export { Pressable } from 'react-native';

/** Activation keys that react-native-web doesn't handle for these roles. It activates only links with an `href`. */
const missingKeys: Partial<Record<string, string>> = {
  link: 'Enter',
  checkbox: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
};

const pressedByKey = (role = ''): object => ({
  onKeyDownCapture(event: KeyboardEvent<HTMLElement>) {
    if (event.key !== missingKeys[role] || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) event.currentTarget.click();
  },
});

/** A browser takes the focus from a button that is disabled, as many are during their request. This gives it back. */
function useFocusAfterDisabled({ disabled, onFocus, onBlur }: TouchableProps): TouchableProps {
  const focused = useRef<HTMLElement>(null);
  useEffect(() => {
    if (disabled || !focused.current) return;
    function restore() {
      const { activeElement, body } = document;
      if (activeElement === body) focused.current?.focus({ preventScroll: true });
      else if (activeElement !== focused.current) focused.current = null;
    }
    // A failed request shows an alert, which keeps the focus until it closes.
    const dialog = document.querySelector('dialog[open]');
    if (!dialog || dialog.contains(focused.current)) return restore();
    dialog.addEventListener('close', restore);
    return () => dialog.removeEventListener('close', restore);
  }, [disabled]);
  return {
    onFocus(event) {
      if (event.currentTarget instanceof HTMLElement) focused.current = event.currentTarget;
      onFocus?.(event);
    },
    onBlur(event) {
      // The element also blurs when the user leaves the tab, but it is still the active one then.
      if (focused.current !== document.activeElement && !focused.current?.matches(':disabled')) focused.current = null;
      onBlur?.(event);
    },
  };
}

/** The browser may still count a long press as a tap. Its click would close the sheet that the press has opened. */
function useLongPressWithoutClick({ onLongPress }: TouchableProps): object | undefined {
  const isLongPress = useRef(false);
  if (!onLongPress) return undefined;
  return {
    onTouchStart() {
      isLongPress.current = false;
    },
    onLongPress(event: GestureResponderEvent) {
      isLongPress.current = true;
      onLongPress(event);
    },
    onTouchEnd(event: GestureResponderEvent) {
      if (isLongPress.current && event.cancelable) event.preventDefault();
    },
  };
}

/**
 * Adds what react-native-web's touchable lacks: `hitSlop`, `accessibilityState`, and a role for image buttons and
 * summaries.
 */
function Control({ hitSlop, accessibilityRole, accessibilityState, children, ...props }: TouchableProps) {
  const area = typeof hitSlop === 'number' ? { top: hitSlop, bottom: hitSlop, left: hitSlop, right: hitSlop } : hitSlop;
  const { top = 0, bottom = 0, left = 0, right = 0 } = area ?? {};
  const isButton = ['button', 'imagebutton', 'summary'].includes(accessibilityRole ?? '');
  const focusHandlers = useFocusAfterDisabled(props);
  const longPressHandlers = useLongPressWithoutClick(props);
  return (
    <TouchableOpacity
      accessibilityRole={isButton ? 'button' : accessibilityRole}
      aria-busy={accessibilityState?.busy}
      aria-checked={accessibilityState?.checked}
      aria-expanded={accessibilityState?.expanded}
      {...{ [isButton ? 'aria-pressed' : 'aria-selected']: accessibilityState?.selected }}
      {...pressedByKey(props.role ?? accessibilityRole)}
      {...props}
      {...focusHandlers}
      {...longPressHandlers}
    >
      {area && <View style={{ position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right }} />}
      {children}
    </TouchableOpacity>
  );
}

export const Touchable = (props: TouchableProps) =>
  isControl(props) ? <Control {...props} /> : <PlainTouchable {...props} />;

export const TextLink = (props: TextLinkProps) => (
  <Text accessibilityRole="link" {...pressedByKey('link')} {...props} />
);

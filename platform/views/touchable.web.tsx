import type { KeyboardEvent } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';
import type { TextLinkProps, TouchableProps } from './touchable';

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

/** Adds what react-native-web's touchable lacks: `hitSlop`, `accessibilityState` and a role for image buttons. */
export function Touchable({ hitSlop, accessibilityRole, accessibilityState, children, ...props }: TouchableProps) {
  const area = typeof hitSlop === 'number' ? { top: hitSlop, bottom: hitSlop, left: hitSlop, right: hitSlop } : hitSlop;
  const { top = 0, bottom = 0, left = 0, right = 0 } = area ?? {};
  const isButton = accessibilityRole === 'button' || accessibilityRole === 'imagebutton';
  return (
    <TouchableOpacity
      accessibilityRole={isButton ? 'button' : accessibilityRole}
      aria-busy={accessibilityState?.busy}
      aria-checked={accessibilityState?.checked}
      aria-expanded={accessibilityState?.expanded}
      {...{ [isButton ? 'aria-pressed' : 'aria-selected']: accessibilityState?.selected }}
      {...pressedByKey(props.role ?? accessibilityRole)}
      {...props}
    >
      {area && <View style={{ position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right }} />}
      {children}
    </TouchableOpacity>
  );
}

export const TextLink = (props: TextLinkProps) => (
  <Text accessibilityRole="link" {...pressedByKey('link')} {...props} />
);

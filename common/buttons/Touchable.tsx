/*
 * Picks the touchable for the platform: the toolkit's own on native, and a wrapper with browser
 * fixes on the web.
 */
import type { Ref } from 'react';
import { Platform, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { followsOnEnter } from '@/common/helpers/followsOnEnter';

export interface TouchableProps extends TouchableOpacityProps {
  ref?: Ref<View>;
}

/** What the toolkit's touchable lacks in a browser: a touch area around itself, states, a role for picture buttons. */
function BrowserTouchable({ hitSlop, accessibilityRole, accessibilityState, children, ...props }: TouchableProps) {
  // A number counts for all sides, so 9 becomes 9 on each; an object may omit sides, which then
  // count as 0.
  const area = typeof hitSlop === 'number' ? { top: hitSlop, bottom: hitSlop, left: hitSlop, right: hitSlop } : hitSlop;
  const { top = 0, bottom = 0, left = 0, right = 0 } = area ?? {};
  // Buttons report a selected state as aria-pressed, other roles as aria-selected.
  const isButton = accessibilityRole === 'button' || accessibilityRole === 'imagebutton';
  return (
    <TouchableOpacity
      accessibilityRole={isButton ? 'button' : accessibilityRole}
      aria-busy={accessibilityState?.busy}
      aria-checked={accessibilityState?.checked}
      aria-expanded={accessibilityState?.expanded}
      {...{ [isButton ? 'aria-pressed' : 'aria-selected']: accessibilityState?.selected }}
      {...(accessibilityRole === 'link' && followsOnEnter)}
      {...props}
    >
      {area && <View style={{ position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right }} />}
      {children}
    </TouchableOpacity>
  );
}

/**
 * Chosen once at load, so the component type stays the same between renders.
 */
export const Touchable = Platform.OS === 'web' ? BrowserTouchable : TouchableOpacity;

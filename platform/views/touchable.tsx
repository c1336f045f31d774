import { type ReactNode, type Ref, useRef } from 'react';
import {
  type AccessibilityRole,
  type GestureResponderEvent,
  Pressable as NativePressable,
  type PressableProps,
  type Role,
  Text,
  type TextProps,
  TouchableOpacity,
  type TouchableOpacityProps,
  type View,
} from 'react-native';
import { isControl, PlainTouchable } from './plainTouchable';
import { useRenderedHandler } from './renderedHandler';

export interface TouchableProps extends TouchableOpacityProps {
  ref?: Ref<View>;
  role?: Extract<Role, AccessibilityRole>;
}

/**
 * A press that begins and ends before React has rendered may follow a letter that isn't rendered either, so it waits for
 * that. Any other press is handled at once, because only what the handler itself changes is sure to be rendered before
 * the next event.
 */
function usePress({ onPress, onPressIn, disabled }: PressableProps) {
  const pressRendered = useRenderedHandler(disabled ? undefined : onPress);
  const hasJustBegun = useRef(false);
  return {
    onPressIn(event: GestureResponderEvent) {
      hasJustBegun.current = true;
      queueMicrotask(() => {
        hasJustBegun.current = false;
      });
      onPressIn?.(event);
    },
    onPress: onPress
      ? (event: GestureResponderEvent) => (hasJustBegun.current ? pressRendered : onPress)?.(event)
      : undefined,
  };
}

/** React Native's touchable ignores `role`. */
const Control = ({ role, accessibilityRole = role, ...props }: TouchableProps) => (
  <TouchableOpacity accessibilityRole={accessibilityRole} {...props} {...usePress(props)} />
);

/** Without a press handler it is plain content. */
export const Touchable = (props: TouchableProps) =>
  isControl(props) ? <Control {...props} /> : <PlainTouchable {...props} />;

export const Pressable = (props: PressableProps): ReactNode => <NativePressable {...props} {...usePress(props)} />;

export interface TextLinkProps extends Omit<TextProps, 'onPress'> {
  onPress: () => void;
}

/** A link within a text. */
export const TextLink = (props: TextLinkProps) => <Text accessibilityRole="link" {...props} />;

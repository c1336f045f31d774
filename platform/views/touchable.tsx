import type { Ref } from 'react';
import {
  type AccessibilityRole,
  type Role,
  Text,
  type TextProps,
  TouchableOpacity,
  type TouchableOpacityProps,
  type View,
} from 'react-native';
import { isControl, PlainTouchable } from './plainTouchable';

export interface TouchableProps extends TouchableOpacityProps {
  ref?: Ref<View>;
  role?: Extract<Role, AccessibilityRole>;
}

/** React Native's touchable ignores `role`. */
const Control = ({ role, accessibilityRole = role, ...props }: TouchableProps) => (
  <TouchableOpacity accessibilityRole={accessibilityRole} {...props} />
);

/** Without a press handler it is plain content. */
export const Touchable = (props: TouchableProps) =>
  isControl(props) ? <Control {...props} /> : <PlainTouchable {...props} />;

export interface TextLinkProps extends Omit<TextProps, 'onPress'> {
  onPress: () => void;
}

/** A link within a text. */
export const TextLink = (props: TextLinkProps) => <Text accessibilityRole="link" {...props} />;

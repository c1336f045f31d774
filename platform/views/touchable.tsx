import type { Ref } from 'react';
import { Text, type TextProps, TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';
import { isControl, PlainTouchable } from './plainTouchable';

export interface TouchableProps extends TouchableOpacityProps {
  ref?: Ref<View>;
}

/** Without a press handler it is plain content. */
export const Touchable = (props: TouchableProps) =>
  isControl(props) ? <TouchableOpacity {...props} /> : <PlainTouchable {...props} />;

export interface TextLinkProps extends Omit<TextProps, 'onPress'> {
  onPress: () => void;
}

/** A link within a text. */
export const TextLink = (props: TextLinkProps) => <Text accessibilityRole="link" {...props} />;

import type { Ref } from 'react';
import { Text, type TextProps, TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';

export interface TouchableProps extends TouchableOpacityProps {
  ref?: Ref<View>;
}

export const Touchable = (props: TouchableProps) => <TouchableOpacity {...props} />;

export interface TextLinkProps extends Omit<TextProps, 'onPress'> {
  onPress: () => void;
}

/** A link within a text. */
export const TextLink = (props: TextLinkProps) => <Text accessibilityRole="link" {...props} />;

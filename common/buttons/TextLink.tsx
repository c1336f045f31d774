import { Platform, Text, type TextProps } from 'react-native';

interface Props extends Omit<TextProps, 'onPress'> {
  onPress: () => void;
}

/** A link within a text. In a browser it follows the Enter key too, which the toolkit's text doesn't. */
export function TextLink({ onPress, ...props }: Props) {
  const keyboard: object =
    Platform.OS === 'web' ? { onKeyDown: ({ key }: { key: string }) => key === 'Enter' && onPress() } : {};
  return <Text accessibilityRole="link" {...keyboard} {...props} onPress={onPress} />;
}

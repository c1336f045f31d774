/*
 * Renders inline text that acts as a link.
 */
import { Text, type TextProps } from 'react-native';
import { followsOnEnter } from '@/common/helpers/followsOnEnter';

interface Props extends Omit<TextProps, 'onPress'> {
  /**
   * Required here, although optional on a plain Text.
   */
  onPress: () => void;
}

/** A link within a text. */
export const TextLink = (props: Props) => <Text accessibilityRole="link" {...followsOnEnter} {...props} />;

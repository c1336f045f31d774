/*
 * Shows a text in a group that is labelled with the same text.
 */
import { Text, View } from 'react-native';

export type PlainTextProps = {
  text: string;
};

export const PlainText = ({ text }: PlainTextProps) => (
  <View role="group" accessibilityLabel={text}>
    <Text>{text}</Text>
  </View>
);

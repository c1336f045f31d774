import { Children } from 'react';
import { View, type ViewProps } from 'react-native';
import { Text } from './Text';

/** A `parent` for `Trans`. A translation may have words between its tags, and a bare string in a `View` throws. */
export const TransTextParent = ({ children, ...props }: ViewProps) => (
  <View {...props}>
    {Children.map(children, (child) => (typeof child === 'string' ? <Text>{child}</Text> : child))}
  </View>
);

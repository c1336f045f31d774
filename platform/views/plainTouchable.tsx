import { View } from 'react-native';
import type { TouchableProps } from './touchable';

/** Whether a press does anything, or will once the control is enabled. */
export const isControl = ({ onPress, onLongPress, disabled }: TouchableProps) =>
  Boolean(onPress || onLongPress || disabled);

/** The content alone, which neither looks nor sounds like a control. */
export const PlainTouchable = ({ ref, style, testID, children }: TouchableProps) => (
  <View ref={ref} style={style} testID={testID}>
    {children}
  </View>
);

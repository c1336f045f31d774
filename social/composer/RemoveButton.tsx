/*
 * Draws a small round X inside a keyboard accessory and leaves the effect of a press to the
 * caller.
 */
import X from 'lucide-react-native/icons/x';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/common/buttons';
import { borderWidth, colors } from '@/common/theme/socialTokens';
import { KeyboardAccessory } from '@/platform/views/keyboard';

/**
 * `style` positions the outer accessory, not the circle. `onPress` and `testID` go to the
 * touchable inside, and `label` is what a screen reader announces.
 */
type Props = { label: string; onPress?: () => void; testID?: string; style?: StyleProp<ViewStyle> };

/** A round close button that is visible on any image, and leaves the focus in the text field. */
export const RemoveButton = ({ label, style, ...props }: Props) => (
  <KeyboardAccessory style={style}>
    <Touchable {...props} accessibilityRole="button" accessibilityLabel={label} hitSlop={10} style={styles.button}>
      <X size={14} strokeWidth={3} color={colors.white} />
    </Touchable>
  </KeyboardAccessory>
);

/**
 * Half of this is the radius, which makes the square a circle. With the hit slop of 10 on each
 * side, the touch area is 44 by 44.
 */
const size = 24;

const styles = StyleSheet.create({
  button: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size / 2,
    borderWidth: borderWidth.sm,
    borderColor: colors.white,
    backgroundColor: colors.neutral,
  },
});

/*
 * Draws a checkbox whose value belongs to the caller. A press on the row calls `onChange`, the new
 * `value` comes back as a prop, and `CheckboxMark` then fades its filled layer in or out. Only the
 * row sets a role and a checked state, so whoever renders the mark alone has to provide these.
 */
import { useEffect, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Touchable, type TouchableProps } from '@/common/buttons';
import { CommonImages } from '@/common/images';
import { AppColors, textStyles, ZQSpacing } from '@/common/theme';

interface CheckboxRowProps extends Omit<TouchableProps, 'onPress'> {
  value: boolean;
  /** The component is controlled: the caller toggles the value. */
  onChange: () => void;
  text: string;
  textStyle?: StyleProp<TextStyle>;
}

/** The box alone, for a caller that is the checkbox itself. */
export function CheckboxMark({ value, color = AppColors.ovraBlue }: { value: boolean; color?: string }) {
  // Starts at the opacity of the first value, so a box that mounts ticked does not fade in. The
  // ref keeps one animated value across renders.
  const tick = useRef(new Animated.Value(value ? 1 : 0)).current;
  useEffect(() => {
    // Starts from the current opacity, so a second press during the 250 ms turns the fade around
    // without a jump.
    Animated.timing(tick, { toValue: value ? 1 : 0, duration: 250, useNativeDriver: false }).start();
  }, [tick, value]);
  return (
    <View style={styles.box}>
      <Animated.View style={[styles.ticked, { backgroundColor: color, opacity: tick }]}>
        <Animated.Image source={CommonImages.buttons.check} style={styles.tick} tintColor={AppColors.white} />
      </Animated.View>
    </View>
  );
}

/**
 * `onPress` and `style` come after the spread props, while `role` and `aria-checked` come before
 * them and can be overridden.
 */
export const CheckboxRow = ({ value, onChange, text, textStyle, style, ...props }: CheckboxRowProps) => (
  <Touchable role="checkbox" aria-checked={value} {...props} onPress={onChange} style={[styles.row, style]}>
    <CheckboxMark value={value} />
    <Text style={[textStyles.regular, textStyles.dark, styles.text, textStyle]}>{text}</Text>
  </Touchable>
);

/**
 * The inset of -1 makes the filled layer cover the border too: 18 inside the border plus 1 on each
 * side is 20.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', minHeight: 44, paddingVertical: ZQSpacing.s },
  box: { width: 20, height: 20, borderWidth: 1, borderColor: AppColors.black, borderRadius: 3 },
  ticked: {
    position: 'absolute',
    inset: -1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
  },
  tick: { width: 14, height: 14 },
  text: { flexShrink: 1, marginStart: ZQSpacing.m, fontSize: 16, lineHeight: 22 },
});

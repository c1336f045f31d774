/*
 * Draws a switch as two halves, with the chosen label on the coloured one, which comes first for
 * `true` and second for `false`. It holds no state: a press anywhere on it reports the opposite
 * value, and the halves swap only when the parent passes that value back.
 */
import { LayoutAnimation, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/common/buttons';
import { AppColors, textStyles } from '@/common/theme';

type Props = {
  value: boolean;
  onValueChange: (value: boolean) => void;
  /** The labels of `true` and `false`. */
  labels: { on: string; off: string };
  /**
   * Announced together with the checked state, so it has to fit what `true` means. The privacy row
   * passes the label of public.
   */
  accessibilityLabel: string;
  testID?: string;
};

/** A switch that names both of its options. */
export function TwoOptionToggle({ value, onValueChange, labels, accessibilityLabel, testID }: Props) {
  function toggle() {
    // Has to precede the callback, since it animates the layout change that follows.
    LayoutAnimation.easeInEaseOut();
    onValueChange(!value);
  }
  // The keys let React move the halves when they swap instead of changing their contents in place.
  const knob = (
    <View key="knob" style={[styles.half, styles.knob, value ? styles.on : styles.off]}>
      <Text testID="toggleText" style={[styles.label, styles.chosen]}>
        {value ? labels.on : labels.off}
      </Text>
    </View>
  );
  // The test ID names the option that isn't chosen: with `value` true, it is the off text.
  const free = (
    <View key="free" style={styles.half}>
      <Text testID={value ? 'untoggledOffText' : 'untoggledOnText'} style={styles.label}>
        {value ? labels.off : labels.on}
      </Text>
    </View>
  );
  return (
    <Touchable
      accessibilityRole="switch"
      aria-checked={value}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      onPress={toggle}
      style={styles.track}
    >
      {value ? [knob, free] : [free, knob]}
    </Touchable>
  );
}

const corner = { borderRadius: 12 };
/**
 * Without the type, `'center'` would widen to `string`, which the styles don't accept.
 */
const centered: ViewStyle = { alignItems: 'center', justifyContent: 'center' };

const styles = StyleSheet.create({
  track: { ...corner, flexDirection: 'row', height: 42, backgroundColor: AppColors.backgroundLightGray },
  half: { ...centered, flex: 1, height: '100%' },
  knob: corner,
  on: { backgroundColor: AppColors.selectedGreen },
  off: { backgroundColor: AppColors.black },
  label: { ...textStyles.bold, color: AppColors.text.gray, textTransform: 'uppercase' },
  chosen: { color: AppColors.white },
});

/*
 * Draws the button with which a card connects, disconnects or requests data. `enabled` describes
 * the thing behind the button and changes only its look, whereas `disabled` is what blocks
 * presses. `loading` merely runs the spinner, so a caller that wants no presses meanwhile must
 * pass `disabled` too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { Spinner } from '@/common/loading';
import { mergeStyles, type StylesOf } from './styles';
import { CORNER_RADIUS, Colors, Margin, Padding, TOUCH_TARGET, Typography } from './tokens';

type Props = {
  testID?: string;
  accessibilityLabel?: string;
  title: string;
  icon?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  /** Whether the thing that it toggles is on. The button then offers to turn it off, in red. */
  enabled?: boolean;
  loading?: boolean;
  styles?: StylesOf<typeof ToggleButtonDefaultStyles>;
};

/**
 * `touchable` keeps testID, accessibilityLabel, onPress and disabled.
 */
export function ToggleButton({ title, icon, enabled, loading = false, styles: overrides, ...touchable }: Props) {
  const styles = mergeStyles(ToggleButtonDefaultStyles, overrides);
  // Read without being taken out of `touchable`, so that the button still gets it through the
  // spread and the spinner can derive its own from it.
  const { testID } = touchable;
  return (
    <View style={styles.toggleButtonWrapper}>
      <TouchableOpacityDebounced
        {...touchable}
        role="button"
        style={[styles.toggleButton, enabled && styles.toggleOffButton]}
      >
        <View style={styles.loadingWrapper} aria-hidden>
          <Spinner testID={testID && `${testID}-loader`} size="small" animating={loading} />
        </View>
        {icon && <View style={styles.iconWrapper}>{icon}</View>}
        <Text style={[styles.toggleText, enabled && styles.toggleOffText]}>{title}</Text>
      </TouchableOpacityDebounced>
    </View>
  );
}

/**
 * Used three times, and the uses must stay equal. The spinner's width of 28 and its margin of -28
 * add up to 0, so it doesn't move the title, and the side padding of 28 leaves room for it even
 * when the title fills the button.
 */
const SPINNER_SPACE = 28;

/**
 * The toggleOff styles are applied after the basic ones, so they win while `enabled` is set, even
 * over an override of toggleButton or toggleText.
 */
export const ToggleButtonDefaultStyles = StyleSheet.create({
  toggleButtonWrapper: { marginTop: Padding.small },
  toggleButton: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: TOUCH_TARGET,
    paddingVertical: Margin.small,
    paddingHorizontal: SPINNER_SPACE,
    borderRadius: CORNER_RADIUS,
    borderWidth: 1,
    borderColor: Colors.connectButtonBorder,
  },
  toggleOffButton: { backgroundColor: Colors.disconnectBackground, borderWidth: 0 },
  toggleText: { ...Typography.body, flexShrink: 1, fontWeight: '600', textAlign: 'center' },
  toggleOffText: { color: Colors.text.onColor },
  iconWrapper: { marginEnd: Margin.standard },
  // The spinner takes no space, so that the title stays centred.
  loadingWrapper: { width: SPINNER_SPACE, marginStart: -SPINNER_SPACE, alignItems: 'flex-start' },
});

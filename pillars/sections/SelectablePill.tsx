/*
 * Draws a pill-shaped button whose fill shows a selection that the caller holds and changes in
 * `onPress`; the pill keeps no state of its own.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/common/buttons';
import { AppColors, H6, useCurrentTheme, ZQSpacing } from '@/common/theme';

type Props = {
  title: string;
  /** Fills the pill with colour. Screen readers don't get it as a state, because recent entries are always filled. */
  isSelected: boolean;
  disabled?: boolean;
  onPress: () => void;
  accessibilityLabel?: string;
  /**
   * Goes to the touchable around the pill, so it can place the pill but not recolour it.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * `memo` skips a render only if all props are identical, so `onPress` and `style` should be
 * stable; a new function in each render of the parent undoes it.
 */
export const SelectablePill = memo(function SelectablePill({
  title,
  isSelected,
  disabled = false,
  onPress,
  accessibilityLabel = title,
  style,
  testID,
}: Props) {
  const { primaryColor } = useCurrentTheme();
  // `false` when not selected, which React Native skips in a style array, so the black border
  // stays. The fill must come after `styles.pill` to replace that border's colour.
  const fill = isSelected && { backgroundColor: primaryColor, borderColor: primaryColor };
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      onPress={onPress}
      hitSlop={{ top: 5, bottom: 5 }}
      style={style}
      testID={testID}
    >
      <View style={[styles.pill, fill, disabled && styles.disabled]}>
        <H6 onDark={isSelected}>{title}</H6>
      </View>
    </Touchable>
  );
});

/**
 * The border has the same width in both states, so selecting a pill doesn't change its size.
 */
const styles = StyleSheet.create({
  pill: {
    minWidth: 65,
    alignItems: 'center',
    paddingVertical: ZQSpacing.xs,
    paddingHorizontal: ZQSpacing.m,
    borderWidth: 2,
    borderRadius: 20,
    borderColor: AppColors.black,
  },
  disabled: { opacity: 0.3 },
});

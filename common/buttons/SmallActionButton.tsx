/*
 * Renders a small outlined button whose title gives way to a spinner while loading.
 * SmallActionButtonBase draws it, and the exported SmallActionButton adds the guard against quick
 * repeated taps.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { AppColors, textStyles } from '@/common/theme';
import { Touchable, type TouchableProps } from '@/platform/views/touchable';
import { DebouncedTouchable } from './DebouncedTouchable';

export interface SmallActionButtonProps extends Omit<TouchableProps, 'style'> {
  title: string;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * The hitSlop of 9 widens the touch area on all four sides, unless a caller passes another. The
 * spinner takes the title as its label, and a test ID derived from the button's: "follow" gives
 * "follow-loading", and without a testID it has none.
 */
export function SmallActionButtonBase({ title, loading = false, style, textStyle, ...props }: SmallActionButtonProps) {
  return (
    <Touchable
      activeOpacity={0.5}
      accessibilityRole="button"
      aria-busy={loading}
      hitSlop={9}
      {...props}
      style={[styles.button, props.disabled && styles.disabled, style]}
    >
      {loading ? (
        <ActivityIndicator
          size="small"
          color={AppColors.textLightBlue}
          accessibilityLabel={title}
          testID={props.testID && `${props.testID}-loading`}
        />
      ) : (
        <Text style={[styles.title, textStyle]}>{title}</Text>
      )}
    </Touchable>
  );
}

export const SmallActionButton = DebouncedTouchable(SmallActionButtonBase);

const styles = StyleSheet.create({
  button: {
    borderColor: AppColors.ovraBlue,
    borderWidth: 2,
    borderRadius: 4,
    paddingHorizontal: 4,
    paddingVertical: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.3 },
  title: { ...textStyles.body, ...textStyles.bold, color: AppColors.ovraBlue },
});

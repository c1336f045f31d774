/*
 * Renders a compact button in one of two background colours, with a title or custom content.
 * Presses go through TouchableOpacityDebounced, so quick repeated taps act once.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { AppColors, Size, textStyles } from '@/common/theme';
import { TouchableOpacityDebounced } from './DebouncedTouchable';

export const ButtonColors = {
  blue: 'blue',
  white: 'white',
} as const;
/**
 * Shares its name with the constant above, so one import serves as both value and type.
 */
export type ButtonColors = (typeof ButtonColors)[keyof typeof ButtonColors];

export interface ButtonProps extends Omit<ComponentProps<typeof TouchableOpacityDebounced>, 'style' | 'children'> {
  title?: string;
  /** Replaces the title. Children other than text are rendered unchanged. */
  children?: ReactNode;
  color?: ButtonColors;
  styleOverrides?: StyleProp<ViewStyle>;
}

/**
 * The title is only the default for children, so null children leave the button empty instead of
 * showing it. Only a string is wrapped in the white text style; an element must bring its own
 * colours.
 */
export function Button({ title, children = title, color = ButtonColors.blue, styleOverrides, ...props }: ButtonProps) {
  return (
    <TouchableOpacityDebounced
      accessibilityRole="button"
      hitSlop={{ top: 8, bottom: 8 }}
      {...props}
      style={[styles.button, styles[color], props.disabled && styles.disabled, styleOverrides]}
    >
      {typeof children === 'string' ? <Text style={styles.text}>{children}</Text> : children}
    </TouchableOpacityDebounced>
  );
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: Size.xs, paddingVertical: Size.xs3, borderRadius: 2 },
  blue: { backgroundColor: AppColors.ovraBlue },
  white: { backgroundColor: AppColors.white },
  disabled: { opacity: 0.3 },
  text: { ...textStyles.bold, color: AppColors.white },
});

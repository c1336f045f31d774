/*
 * Renders a text-only button that is announced as a link, with a debounced version for general
 * use.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { AppColors } from '@/common/theme';
import { Touchable, type TouchableProps } from '@/platform/views/touchable';
import { DebouncedTouchable } from './DebouncedTouchable';

export interface LinkButtonProps extends TouchableProps {
  title: string;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * The touch area reaches 12 units above and below the text. The textStyle comes last, so a colour
 * in it also replaces the disabled colour.
 */
export const LinkButtonBase = ({ title, textStyle, ...props }: LinkButtonProps) => (
  <Touchable accessibilityRole="link" hitSlop={{ top: 12, bottom: 12 }} {...props}>
    <Text style={[styles.title, props.disabled && styles.disabled, textStyle]}>{title}</Text>
  </Touchable>
);

export const LinkButton = DebouncedTouchable(LinkButtonBase);

const styles = StyleSheet.create({
  title: { color: AppColors.textLightBlue, fontSize: 17, textAlign: 'center' },
  disabled: { color: AppColors.disabledText },
});

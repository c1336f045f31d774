/*
 * Draws the widget's filled button, a touchable around a centred title. `Button` hands the
 * platform's touchable to `GenericButton`, which takes its styles from the theme and lays the
 * caller's styles over them.
 */
import type { ComponentType } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Touchable, type TouchableProps } from '@/platform/views/touchable';
import { makeStyles } from './ThemeProvider';

/**
 * `style` and `children` are left out because the button sets both itself. Callers use
 * `buttonStyle`, `textStyle` and `title` instead.
 */
export interface ButtonProps extends Omit<TouchableProps, 'style' | 'children'> {
  title: string;
  size?: 'small' | 'medium' | 'large';
  fullWidth?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Lets the title wrap. */
  multiLine?: boolean;
}

type GenericButtonProps = ButtonProps & { TouchableComponent: ComponentType<TouchableProps> };

/**
 * The order of props matters: a caller can replace `hitSlop`, which stands before the spread, but
 * not the role or `activeOpacity`, which stand after it. In the style lists later entries win, so
 * `small` turns the horizontal padding of 20 into 8, and `buttonStyle` wins even over the disabled
 * background.
 */
function GenericButton({
  title,
  size = 'medium',
  fullWidth,
  disabled,
  TouchableComponent,
  buttonStyle,
  textStyle,
  multiLine,
  ...props
}: GenericButtonProps) {
  const styles = useStyles();
  return (
    <TouchableComponent
      // The smallest button is 32 high.
      hitSlop={6}
      {...props}
      disabled={disabled}
      accessibilityRole="button"
      activeOpacity={0.8}
      style={[
        styles.button,
        fullWidth && styles.fullWidth,
        size !== 'medium' && styles[size],
        disabled && styles.disabled,
        buttonStyle,
      ]}
    >
      <View style={styles.content}>
        <Text
          numberOfLines={multiLine ? undefined : 1}
          style={[styles.title, size === 'large' && styles.largeTitle, disabled && styles.disabledTitle, textStyle]}
        >
          {title}
        </Text>
      </View>
    </TouchableComponent>
  );
}

export const Button = (props: ButtonProps) => <GenericButton {...props} TouchableComponent={Touchable} />;

/**
 * There is no `medium` entry, because `button` itself has the medium measures. `small` and `large`
 * are looked up by the value of `size`, so their names must stay equal to it.
 */
const useStyles = makeStyles(({ palette, shape, typography }) => ({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderRadius: shape.borderRadius.large,
    backgroundColor: palette.primary.main,
    minWidth: 88,
    minHeight: 30,
  },
  fullWidth: { width: '100%' },
  small: { paddingVertical: 6, paddingHorizontal: 8, minWidth: 64, minHeight: 32 },
  large: { paddingVertical: 12, paddingHorizontal: 35, minWidth: 112, minHeight: 40 },
  disabled: { backgroundColor: palette.action.disabledBackground },
  content: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { ...typography.button, flexShrink: 1, color: '#fff', textAlign: 'center' },
  largeTitle: typography.button2,
  disabledTitle: { color: palette.action.disabled },
}));

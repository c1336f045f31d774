/*
 * Renders a large button with a centred title beside an optional image or drawing. It takes its
 * shape from bigButton, and a spinner replaces the whole row while loading. The exported version
 * is wrapped against quick repeated taps.
 */
import {
  ActivityIndicator,
  Image,
  type ImageResizeMode,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import type { Drawing, DrawingProps } from '@/common/images';
import { Touchable, type TouchableProps } from '@/platform/views/touchable';
import { bigButton } from './BigActionButton';
import { DebouncedTouchable } from './DebouncedTouchable';

export interface BigIconButtonProps extends Omit<TouchableProps, 'style'> {
  title: string;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  icon?: ImageSourcePropType;
  /**
   * Colours the title and the spinner, and tints the image icon. A drawing is unaffected and gets
   * its colour from IconComponentProps.
   */
  textColor?: string;
  /**
   * An alternative to icon. The two are checked separately, so passing both draws both.
   */
  IconComponent?: Drawing;
  IconComponentProps?: DrawingProps;
  resizeMode?: ImageResizeMode;
  /** Spread onto the touchable last, so these override all other props. */
  touchableProps?: TouchableProps;
  borderColor?: string;
}

/**
 * Loading blocks presses but does not dim the button; only disabled lowers the opacity. The
 * spinner is labelled with the title, which is not rendered at that time. With an icon, the row
 * ends in an empty view as wide as the icon's 16 + 14 + 14 = 44. Its grow factor of 1000 against
 * the title's 1 lets it claim free space first, up to that width, and a long title leaves it none.
 */
export function BigIconButtonBase({
  title,
  loading = false,
  disabled,
  style,
  icon,
  textColor,
  IconComponent,
  IconComponentProps,
  resizeMode = 'contain',
  touchableProps,
  borderColor,
  ...props
}: BigIconButtonProps) {
  return (
    <Touchable
      accessibilityRole="button"
      aria-busy={loading}
      {...props}
      disabled={disabled || loading}
      style={[
        bigButton,
        borderColor !== undefined && { borderWidth: 2, borderColor },
        disabled && styles.disabled,
        style,
      ]}
      {...touchableProps}
    >
      {loading ? (
        <ActivityIndicator size="large" color={textColor} accessibilityLabel={title} />
      ) : (
        <View style={styles.row}>
          {icon !== undefined && (
            <Image source={icon} resizeMode={resizeMode} tintColor={textColor} style={styles.icon} />
          )}
          {IconComponent && (
            <View style={styles.drawing}>
              <IconComponent {...IconComponentProps} />
            </View>
          )}
          <Text style={[styles.title, { color: textColor }]}>{title}</Text>
          {(icon !== undefined || IconComponent) && <View style={styles.counterweight} />}
        </View>
      )}
    </Touchable>
  );
}

export const BigIconButton = DebouncedTouchable(BigIconButtonBase);

const styles = StyleSheet.create({
  disabled: { opacity: 0.3 },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  icon: { width: 16, height: 16, marginHorizontal: 14 },
  // Matches the width of an image icon with its margins.
  drawing: { width: 44, alignItems: 'center' },
  // Balances the icon to keep the title centred, and shrinks when a long title needs the space.
  counterweight: { flexGrow: 1000, maxWidth: 44 },
  title: { flexGrow: 1, flexShrink: 1, fontSize: 18, textAlign: 'center', marginHorizontal: 8 },
});

/*
 * Draws a pressable button whose look is worked out on each render from its type, size and
 * appearance and the current theme. The size picks an entry of `sizes`, while type and appearance
 * decide the fill, border and text colours. Props that aren't destructured go on to
 * `TouchableOpacityDebounced`, which receives the press. While loading, a spinner replaces the
 * title, its icon and the chevron, but nothing here disables the button, so a caller that wants
 * presses blocked has to pass `disabled` too.
 */
import type { ComponentType } from 'react';
import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { isCompactScreen } from '@/common/helpers/screen';
import { Chevron } from '@/common/icons';
import { AppColors, B1, B2, B3, useCurrentTheme, ZQSpacing } from '@/common/theme';
import { t } from '@/core/i18n';
import type { TouchableProps } from '@/platform/views/touchable';
import { type DebouncedProps, TouchableOpacityDebounced } from './DebouncedTouchable';

export const ZQButtonType = {
  text: 0,
  outlined: 1,
  contained: 2,
} as const;
/**
 * The type shares its name with the object above and is the union of its values, 0 | 1 | 2, so one
 * import serves for both.
 */
export type ZQButtonType = (typeof ZQButtonType)[keyof typeof ZQButtonType];

export const ZQButtonAppearance = {
  dark: 0,
  light: 1,
} as const;
export type ZQButtonAppearance = (typeof ZQButtonAppearance)[keyof typeof ZQButtonAppearance];

export const ZQButtonSize = {
  sm: 0,
  md: 1,
  lg: 2,
} as const;
export type ZQButtonSize = (typeof ZQButtonSize)[keyof typeof ZQButtonSize];

export const ZQIconPosition = {
  start: 0,
  end: 1,
} as const;
export type ZQIconPosition = (typeof ZQIconPosition)[keyof typeof ZQIconPosition];

export const largeZQButtonHeight = 42;
export const mediumZQButtonHeight = 30;
export const smallZQButtonHeight = 22;

/**
 * Needs an entry for each `ZQButtonSize`, because the component destructures whatever it finds
 * here. Larger sizes have more padding, and compact screens use the next smaller step.
 */
const sizes = {
  [ZQButtonSize.lg]: {
    height: largeZQButtonHeight,
    Title: B1,
    spacing: { compact: ZQSpacing.l, regular: ZQSpacing.xl },
    disclosureMargin: ZQSpacing.s,
  },
  [ZQButtonSize.md]: {
    height: mediumZQButtonHeight,
    Title: B2,
    spacing: { compact: ZQSpacing.m, regular: ZQSpacing.l },
    disclosureMargin: ZQSpacing.xs,
  },
  [ZQButtonSize.sm]: {
    height: smallZQButtonHeight,
    Title: B3,
    spacing: { compact: ZQSpacing.s, regular: ZQSpacing.m },
    disclosureMargin: ZQSpacing.xxs,
  },
};

export interface ZQButtonProps extends Omit<TouchableProps, 'style' | 'children'>, Omit<DebouncedProps, 'title'> {
  type: ZQButtonType;
  size: ZQButtonSize;
  /** Applies only to contained buttons. */
  appearance?: ZQButtonAppearance;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  isLoading?: boolean;
  /** Overrides the theme's colours. */
  tintColor?: string;
  /**
   * Read for outlined buttons only. Without it the border takes the theme's accessible colour,
   * even if `tintColor` is set.
   */
  borderColor?: string;
  /** Rendered beside the title, and only if there is a title. */
  IconComponent?: ComponentType;
  iconComponentPosition?: ZQIconPosition;
  /** Shows a chevron after a text button. */
  showDisclosure?: boolean;
  /**
   * Shown after the other content for any type of button, and also while loading.
   */
  iconDisclosure?: ImageSourcePropType;
  customIconStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
}

export function ZQButton({
  type,
  size,
  appearance = ZQButtonAppearance.dark,
  title,
  titleStyle,
  isLoading = false,
  tintColor,
  borderColor,
  IconComponent,
  iconComponentPosition = ZQIconPosition.end,
  showDisclosure = false,
  iconDisclosure,
  customIconStyle,
  style,
  ...props
}: ZQButtonProps) {
  const { accessibleColor, primaryColor } = useCurrentTheme();
  const { height, Title, spacing, disclosureMargin } = sizes[size];
  const accent = tintColor ?? accessibleColor;
  const isContained = type === ZQButtonType.contained;
  const isDark = isContained && appearance === ZQButtonAppearance.dark;
  // A dark contained button has white text on the accent colour. The light one reverses that, and
  // outlined or text buttons put the accent on a transparent ground.
  const color = isDark ? AppColors.white : accent;
  // Chevron and disclosure image fall back to the primary colour, not to the accessible one that
  // the text uses.
  const iconTint = tintColor ?? primaryColor;
  // Extends the touch area to a height of 44: a large button gets (44 - 42) / 2 = 1 above and
  // below, a medium one 7 and a small one 11. A height above 44 would make this negative.
  const reach = (44 - height) / 2;

  // The order matters: `props` comes after the role, busy state and hit slop, so a caller can
  // replace those, while `style` is merged last of the styles. `minHeight` lets a button grow with
  // its text, and the transparent border keeps the types equally large.
  return (
    <TouchableOpacityDebounced
      accessibilityRole="button"
      aria-busy={isLoading}
      hitSlop={{ top: reach, bottom: reach }}
      {...props}
      style={[
        styles.box,
        {
          minHeight: height,
          paddingVertical: size === ZQButtonSize.lg ? 4 : 0,
          backgroundColor: isDark ? accent : isContained ? AppColors.white : 'transparent',
          borderColor: type === ZQButtonType.outlined ? (borderColor ?? accessibleColor) : 'transparent',
          opacity: props.disabled ? 0.38 : 1,
        },
        type !== ZQButtonType.text && { paddingHorizontal: isCompactScreen() ? spacing.compact : spacing.regular },
        style,
      ]}
    >
      {isLoading && <ActivityIndicator size="small" color={color} accessibilityLabel={t('Loading Indicator')} />}
      {!isLoading && title ? (
        <View style={iconComponentPosition === ZQIconPosition.start ? styles.iconFirst : styles.iconLast}>
          <Title style={[styles.title, { color }, titleStyle]}>{title}</Title>
          {IconComponent && <IconComponent />}
        </View>
      ) : null}
      {!isLoading && type === ZQButtonType.text && showDisclosure && <Chevron color={iconTint} size={height / 2} />}
      {iconDisclosure !== undefined && (
        <Image
          source={iconDisclosure}
          resizeMode="contain"
          tintColor={iconTint}
          style={[{ marginStart: disclosureMargin }, customIconStyle]}
        />
      )}
    </TouchableOpacityDebounced>
  );
}

/**
 * Both icon positions keep the title first in the tree and differ in direction only. Shrinking
 * lets a long title give way to what stands beside it.
 */
const row: ViewStyle = { flexShrink: 1, alignItems: 'center', gap: ZQSpacing.xs };

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderRadius: 6, borderWidth: 1 },
  title: { flexShrink: 1, textAlign: 'center' },
  iconFirst: { ...row, flexDirection: 'row-reverse' },
  iconLast: { ...row, flexDirection: 'row' },
});

/*
 * Renders a bordered bar with a full-featured ZQButton and optional content above it, inside a
 * view that avoids the keyboard.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NavBarKeyboardAvoidingView } from '@/common/inputs/NavBarKeyboardAvoidingView';
import { AppColors, Margin, Padding } from '@/common/theme';
import { ZQButton, type ZQButtonProps, ZQButtonSize, ZQButtonType } from './ZQButton';

/**
 * The footer fixes the button's type and size, so callers can't pass them. Other button props are
 * forwarded and may replace the default tintColor. The style applies to the bar, not to the
 * button.
 */
type Props = Omit<ZQButtonProps, 'type' | 'size' | 'style'> & {
  /** Shown above the button. */
  support?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The bar at the bottom of a screen, with its main button. */
export const StickyFooter = ({ support, style, ...button }: Props) => (
  <NavBarKeyboardAvoidingView iosBehavior="position">
    <View style={[styles.bar, style]}>
      {support}
      <ZQButton type={ZQButtonType.contained} size={ZQButtonSize.lg} tintColor={AppColors.text.primary} {...button} />
    </View>
  </NavBarKeyboardAvoidingView>
);

const styles = StyleSheet.create({
  bar: {
    gap: Margin.medium,
    padding: Padding.standard,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.pillar.borderGray,
    backgroundColor: AppColors.white,
  },
});

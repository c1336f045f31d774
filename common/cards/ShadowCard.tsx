/*
 * A white box with a shadow, margin and padding around its children. The caller's style is applied
 * last and can replace any of these.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppColors, Margin, shadow } from '@/common/theme';

type Props = {
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

export const ShadowCard = ({ style, ...props }: Props) => <View {...props} style={[styles.card, style]} />;

const styles = StyleSheet.create({
  card: {
    ...shadow(2, AppColors.boxShadow, 1, 3),
    backgroundColor: AppColors.white,
    margin: Margin.small,
    padding: Margin.medium,
  },
});

/*
 * Draws an optional title and subtitle and any children on a two-colour gradient.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { H3, H5, Margin, Padding } from '@/common/theme';
import { LinearGradient } from '@/platform/views/gradient';
import { isRightToLeft } from '@/platform/views/layoutDirection';

type Props = {
  title?: string;
  subtitle?: string;
  gradientColors: readonly [string, string];
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  testID?: string;
  children?: ReactNode;
};

/** A block of white text on a gradient that runs diagonally in the reading direction. */
export function GradientHeader({ title, subtitle, gradientColors, style, titleStyle, testID, children }: Props) {
  // Mirrors the gradient for right-to-left layouts. With x = 0 it runs from the top left (0, 0) to
  // the bottom right (1, 1), and with x = 1 from the top right (1, 0) to the bottom left (0, 1).
  const x = isRightToLeft() ? 1 : 0;
  // The conditional expressions give null for an empty title or subtitle. With && the empty string
  // itself would be rendered outside a text element, which React Native doesn't allow.
  return (
    <LinearGradient
      colors={gradientColors}
      start={{ x, y: 0 }}
      end={{ x: 1 - x, y: 1 }}
      style={[styles.block, style]}
      testID={testID}
    >
      {title ? (
        <H3 onDark style={titleStyle}>
          {title}
        </H3>
      ) : null}
      {subtitle ? <H5 onDark>{subtitle}</H5> : null}
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ block: { gap: Margin.half, padding: Padding.standard } });

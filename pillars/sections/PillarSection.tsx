/*
 * Draws a padded block with an optional heading above its children and a line below it, so that
 * sections stacked on a screen look alike and stay apart.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppColors, H2, Subtitle1, ZQSpacing } from '@/common/theme';

export type PillarSectionProps = {
  title?: string;
  subtitle?: string;
  showDivider?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches only `title`; the subtitle's look can't be changed from outside.
   */
  titleStyle?: StyleProp<TextStyle>;
  testID?: string;
  children?: ReactNode;
};

/**
 * The heading's box is left out when both texts are missing or empty, because its bottom margin
 * would otherwise leave a gap above the children. `style` comes last, so a caller can override the
 * padding and the divider.
 */
export const PillarSection = ({
  title,
  subtitle,
  showDivider = true,
  style,
  titleStyle,
  testID,
  children,
}: PillarSectionProps) => (
  <View testID={testID} style={[styles.section, showDivider && styles.divider, style]}>
    {title || subtitle ? (
      <View role="heading" style={styles.heading}>
        {title ? <Subtitle1 style={[styles.title, titleStyle]}>{title}</Subtitle1> : null}
        {subtitle ? <H2 autoscaling>{subtitle}</H2> : null}
      </View>
    ) : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { padding: ZQSpacing.l },
  divider: { borderBottomWidth: 1, borderBottomColor: AppColors.pillar.borderGray },
  heading: { marginBottom: ZQSpacing.m },
  title: { color: AppColors.subtitleGray },
});

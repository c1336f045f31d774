/*
 * Draws a titled card with a coloured line under its header, and the flag icon that can be passed
 * in as that header's icon. While loading is set, the card shows a spinner and keeps its children
 * mounted but hidden. The caller passes the same colour to the icon and to the card if the two
 * should match.
 */
import Flag from 'lucide-react-native/icons/flag';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShadowCard } from '@/common/cards';
import { Spinner } from '@/common/loading';
import { AppColors, H5, Margin, Padding } from '@/common/theme';

export const ChallengeFlagIcon = ({ color = AppColors.black }: { color?: string }) => <Flag size={25} color={color} />;

type Props = { color?: string; headerIcon?: ReactNode; title: string; loading?: boolean; children?: ReactNode };

export const CategoryCard = ({ color = AppColors.black, headerIcon, title, loading, children }: Props) => (
  <ShadowCard style={styles.card}>
    <View style={[styles.header, { borderColor: color }]}>
      {headerIcon}
      <H5 role="heading">{title}</H5>
    </View>
    {loading && <Spinner testID="category-card-activity-indicator" style={styles.spinner} />}
    {/* Hidden, not unmounted, so that a refresh keeps the cards expanded or collapsed. */}
    <View style={loading && styles.hidden}>{children}</View>
  </ShadowCard>
);

/**
 * The card has no padding of its own, so the header's line reaches both edges, and overflow clips
 * the content to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { margin: Margin.medium, marginBottom: 0, padding: 0, borderRadius: Margin.half, overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Margin.half,
    padding: Padding.medium,
    borderBottomWidth: 2,
  },
  spinner: { padding: Padding.large },
  hidden: { display: 'none' },
});

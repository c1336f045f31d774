/*
 * Lays out one detail of a card as a row: an icon column of fixed width, then the content in the
 * space that is left. The column is rendered even without an icon, so the content of stacked
 * sections starts at the same edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { mergeStyles, type StylesOf } from './styles';
import { Padding } from './tokens';

type Props = {
  icon?: ReactNode;
  children?: ReactNode;
  styles?: StylesOf<typeof WearableRowDetailSectionDefaultStyles>;
};

export function WearableRowDetailSection({ icon, children, styles: overrides }: Props) {
  const styles = mergeStyles(WearableRowDetailSectionDefaultStyles, overrides);
  return (
    <View style={styles.iconAndDetails}>
      <View style={styles.iconWrapper}>{icon}</View>
      <View style={styles.sectionDetails}>{children}</View>
    </View>
  );
}

export const WearableRowDetailSectionDefaultStyles = StyleSheet.create({
  iconAndDetails: { flexDirection: 'row', alignItems: 'flex-start', gap: Padding.medium },
  iconWrapper: { width: 31, alignItems: 'center' },
  sectionDetails: { flex: 1 },
});

/*
 * Draws a hairline rule in the brand's divider colour, with a margin of 28 above and below unless
 * the `condensed` variant is asked for.
 */
import { StyleSheet, View } from 'react-native';
import { BrandColors } from '@/common/brand';

export function Divider({ variant }: { variant?: 'condensed' }) {
  return <View style={[styles.rule, variant !== 'condensed' && styles.spaced]} />;
}

const styles = StyleSheet.create({
  rule: { height: StyleSheet.hairlineWidth, backgroundColor: BrandColors.divider },
  spaced: { marginVertical: 28 },
});

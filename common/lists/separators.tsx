/*
 * Draws the thin lines that separate parts of a list or screen. All three are plain views without
 * state: two are filled boxes whose size and colour follow from props, and one is a top border
 * with a fixed look.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppColors } from '@/common/theme';

type DividerProps = {
  height?: number;
  color?: string;
};

export const Divider = ({ height = 1, color = AppColors.pillar.borderGray }: DividerProps) => (
  <View testID="divider" style={{ width: '100%', height, backgroundColor: color }} />
);

export const ListDivider = () => <View style={styles.listDivider} />;

type LineSeparatorProps = {
  vertical?: boolean;
  bold?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function LineSeparator({ vertical, bold, style }: LineSeparatorProps) {
  // A vertical line is 1.2 wide with or without `bold`, which then changes only the colour. A
  // horizontal one grows from 0.8 to 3.
  const size: ViewStyle = vertical ? { width: 1.2, alignSelf: 'stretch' } : { height: bold ? 3 : 0.8 };
  // The caller's style comes last, so it can override both size and colour.
  return <View style={[size, { backgroundColor: bold ? AppColors.black : AppColors.backgroundLightGray }, style]} />;
}

const styles = StyleSheet.create({
  listDivider: { borderTopWidth: 1, borderTopColor: AppColors.boxShadow },
});

/*
 * Draws small coloured pills with a single line of bold text. `RankBadge` turns a rank into an
 * ordinal and a colour and hands both to `Badge`, which does the drawing.
 */
import { StyleSheet, Text, View, type ViewProps } from 'react-native';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors, Padding, textStyles } from '@/common/theme';

/**
 * `style` comes after the spread, so a `style` passed by the caller is replaced.
 */
export const Badge = ({ text, color, ...props }: { text: string; color: string } & ViewProps) => (
  <View {...props} style={[styles.pill, { backgroundColor: color }]}>
    <Text numberOfLines={1} ellipsizeMode="clip" style={styles.text}>
      {text}
    </Text>
  </View>
);

/**
 * Indexed by `rank - 1`: rank 3 reads index 2, while rank 4 finds nothing and falls back to black.
 */
const medalColors = [AppColors.rankGold, AppColors.rankSilver, AppColors.rankBronze];

/** `rank` is 1 for the first place. */
export function RankBadge({ rank }: { rank: number }) {
  const text = useIntl().formatMessage(
    { id: 'xEMmxi', defaultMessage: '{position, selectordinal, one {#st} two {#nd} few {#rd} other {#th}}' },
    { position: rank },
  );
  return (
    <Badge
      text={text}
      color={medalColors[rank - 1] ?? AppColors.black}
      testID="user-rank-container"
      role="img"
      aria-label={text}
    />
  );
}

const styles = StyleSheet.create({
  pill: { borderRadius: 999, paddingHorizontal: Padding.half, paddingVertical: Padding.xsmall },
  text: { ...textStyles.bold, ...textStyles.ten, color: AppColors.white, textAlign: 'center' },
});

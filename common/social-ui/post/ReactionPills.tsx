/*
 * Turns reaction totals into pills, each with a picture or a text emoji and a formatted count.
 * Totals with a zero or null count are dropped, and the result is an array without a container, so
 * the parent decides the layout. No selection is stored here: a press only calls the host, and a
 * pill looks selected once the total passed in says that the user has reacted.
 */
import { StyleSheet, Text } from 'react-native';
import { colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';
import { Touchable } from '@/platform/views/touchable';
import type { AuthSource } from '../attachments/attachmentTypes';
import { LoadingImage } from '../attachments/LoadingImage';
import { useIntl } from '../intl';
import type { ReactionTotal, ToggleReaction } from './postTypes';

type PillsProps = {
  reactions: readonly ReactionTotal[];
  onPress?: ToggleReaction;
  authSource: AuthSource;
  /**
   * Receives the whole total, while `onPress` gets just the type and the image URL.
   */
  onLongPressReactionList?: (total: ReactionTotal) => void;
  /** Laid out from the end. */
  isReversed?: boolean;
};

/**
 * Uses the same count test as the pills' filter, so a caller can tell beforehand whether any pill
 * would appear. A missing list gives undefined, and an empty one gives false.
 */
export const hasReactions = (totals?: readonly ReactionTotal[] | null) => totals?.some(({ count }) => count);

/**
 * Counts of 1200, 0 and 1 give two pills. The type serves as the React key, so it must be unique
 * within the list.
 */
export const ReactionPills = ({ reactions, ...props }: PillsProps) =>
  reactions.filter(({ count }) => count).map((total) => <ReactionPill key={total.type} {...props} total={total} />);

interface PillProps extends Omit<PillsProps, 'reactions'> {
  total: ReactionTotal;
}

/**
 * With only a long-press handler the pill stays enabled, and a short press does nothing. A null
 * URL is passed to `onPress` as undefined, which is what `ToggleReaction` accepts.
 */
function ReactionPill({ total, onPress, authSource, onLongPressReactionList, isReversed }: PillProps) {
  const { formatNumber } = useIntl();
  const { type, url, userHasReacted } = total;
  const count = total.count ?? 0;
  return (
    <Touchable
      testID={`${type} Reaction`}
      accessibilityRole="button"
      accessibilityLabel={`${type} ${formatNumber(count)}`}
      accessibilityState={{ selected: Boolean(userHasReacted) }}
      hitSlop={{ top: 7, bottom: 7, left: 5, right: 5 }}
      disabled={!onPress && !onLongPressReactionList}
      onPress={() => onPress?.(type, url ?? undefined)}
      onLongPress={onLongPressReactionList && (() => onLongPressReactionList(total))}
      style={[styles.pill, isReversed ? styles.reversed : styles.ordered, userHasReacted && styles.reacted]}
    >
      {url ? (
        <LoadingImage source={authSource(url)} resizeMode="contain" showHiddenImg={false} style={styles.picture} />
      ) : (
        <Text style={styles.emoji}>{type}</Text>
      )}
      <Text style={styles.count}>{formatNumber(count)}</Text>
    </Touchable>
  );
}

/**
 * Every pill has a border of the same width, in the background's colour until the user reacts, so
 * reacting changes the colours but not the size.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.highlight,
    backgroundColor: colors.highlight,
    paddingVertical: 2,
    paddingStart: 4,
    paddingEnd: 6,
  },
  ordered: { marginEnd: spacing._1 },
  reversed: { marginStart: spacing._1 },
  reacted: { borderColor: colors.primary, backgroundColor: colors.primaryHighlight },
  picture: { width: 18, height: 18 },
  emoji: { fontSize: fontSize.med, fontWeight: fontWeight.semibold, color: colors.text1 },
  count: { fontSize: fontSize.xs, fontWeight: fontWeight.medium, color: colors.text3, marginStart: 2 },
});

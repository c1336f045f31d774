/*
 * Draws one line of a leaderboard as a card: the avatar and summary open the profile, and beside
 * them stand the points, a possible medal and, for admins, a remove button. Whether
 * `getMemberPoints` returns a number decides between the two kinds of row. The selected day and
 * week then decide which current details may appear.
 */
import { isToday } from 'date-fns/isToday';
import X from 'lucide-react-native/icons/x';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable, TouchableOpacityDebounced } from '@/common/buttons';
import { ShadowCard } from '@/common/cards';
import { SortType } from '@/common/headers';
import { useNumberFormatter } from '@/common/helpers';
import { useProfileRoute } from '@/common/navigation';
import { AvatarImageLocation } from '@/common/people';
import { AppColors, H6, Margin, Padding, textStyles } from '@/common/theme';
import { Events } from '@/core/analytics';
import { isCurrentAppZQ } from '@/core/config';
import { t } from '@/core/i18n';
import { getAuthUserId } from '@/core/store';
import type { LeaderboardMember } from '../leaderboards/leaderboardQuery';
import { RankBadge } from './badges';
import { AvatarWithFast } from './CircleMember';
import { MemberFastInfo, MemberSummary } from './MemberSummary';
import { getMemberAddress, getMemberPoints, visibleFast } from './memberRules';

type Props = {
  member: LeaderboardMember;
  sortType: SortType;
  /** The row's position, from 0. */
  rowIndex: number;
  /** The day that the leaderboard shows. */
  currentDate: Date;
  /** Whether the weekly leaderboard shows the current week. */
  sameWeek: boolean;
  /** Given to every row if the viewer is an admin, so that the points stay in one column. */
  onRemoveTap?: (member: LeaderboardMember) => void;
  /** Admins can't be removed. */
  isAdmin?: boolean;
  /**
   * Applied after the card's own style, so it wins where both set the same property.
   */
  rowStyle?: StyleProp<ViewStyle>;
};

/**
 * The number of rows from the top that can get a badge.
 */
const medals = 3;

/** A member with their points or, when sorted by `Fast`, only with their fast. */
export function CircleMemberRow(props: Props) {
  const { member, sortType, rowIndex, currentDate, sameWeek, onRemoveTap, isAdmin, rowStyle } = props;
  const { userId, profile, fast, moodV2 } = member;
  const name = profile?.displayName ?? undefined;
  // The hook takes `undefined` for a missing name, which is why the null of a profile without one
  // is converted above.
  const openProfile = useProfileRoute(userId, false, Events.circle.circleMemberViewed, name);
  const points = getMemberPoints({ sortType, value: member });
  // Tests for `undefined` because 0 points still make a points row. The check also narrows
  // `points` to a number wherever the flag is false.
  const isFastingRow = points === undefined;
  // Fasts and moods are the current ones, so they don't belong on an earlier day's leaderboard.
  const showsToday = isToday(currentDate);

  // A fasting row shows mood and fast text whatever the date, while a points row shows the mood
  // only for today and the fast text only on today's daily leaderboard. The ring needs today in
  // both. A badge needs one of the first three places and more than 0 points: index 2 with 5
  // points gets rank 3, index 0 with 0 points gets none. For admin viewers, the rows of other
  // admins have an empty box as wide as the remove button.
  return (
    <ShadowCard testID={isFastingRow ? 'OvraCard' : 'ZQCard'} style={[styles.card, rowStyle]}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t('Circle Member: {{name}}', { name })}
        testID={`circle-details.member-avatar.${userId}`}
        onPress={openProfile}
        style={styles.member}
      >
        <AvatarWithFast
          user={member}
          fast={showsToday ? visibleFast(member, getAuthUserId()) : undefined}
          size={40}
          ringSize={45}
          imageLocation={AvatarImageLocation.CircleDetails}
          hidePoints={sortType === SortType.Weekly && !sameWeek}
          customPointsStyle={styles.pointsPill}
        />
        <MemberSummary
          userId={userId}
          name={name}
          mood={isFastingRow || showsToday ? moodV2 : null}
          address={getMemberAddress(member, getAuthUserId())}
        >
          {fast && (isFastingRow || (showsToday && sortType === SortType.Daily)) && <MemberFastInfo fast={fast} />}
        </MemberSummary>
      </Touchable>
      {!isFastingRow && (
        <View style={styles.standing}>
          <MemberPoints userId={userId} points={points} sortType={sortType} />
          {rowIndex < medals && points > 0 && <RankBadge rank={rowIndex + 1} />}
        </View>
      )}
      {onRemoveTap &&
        (isAdmin ? (
          <View style={styles.remove} />
        ) : (
          <RemoveMemberButton userId={userId} name={name} onPress={() => onRemoveTap(member)} />
        ))}
    </ShadowCard>
  );
}

/**
 * `points` must be a number here, so the caller renders this only in points rows.
 */
function MemberPoints({ userId, points, sortType }: { userId: string; points: number; sortType: SortType }) {
  const { format } = useNumberFormatter();
  // Affects only the test ID: the total and weekly orders appear under their own value, and the
  // others, daily included, share `avg`.
  const period = sortType === SortType.Total || sortType === SortType.Weekly ? sortType : 'avg';
  return (
    <H6 testID={`member-${period}-ovrapoints-${userId}`} style={styles.points}>
      {format(points)}
    </H6>
  );
}

/**
 * The label includes the name because the icon alone doesn't tell a screen reader which member
 * would be removed.
 */
const RemoveMemberButton = ({ userId, name, onPress }: { userId: string; name?: string; onPress: () => void }) => (
  <TouchableOpacityDebounced
    accessibilityRole="button"
    accessibilityLabel={t('Remove {{name}}', { name })}
    testID={`RemoveMember--${userId}`}
    onPress={onPress}
    style={styles.remove}
  >
    <X size={15} color={isCurrentAppZQ() ? AppColors.black : AppColors.disabledText} />
  </TouchableOpacityDebounced>
);

/**
 * The negative start margin of `remove` cancels the equal end margin of `standing`, so the 44 wide
 * touch target moves up to the points. `member` takes the remaining width, which lines up the
 * points at the end of the row.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: 0,
    marginHorizontal: Margin.standard,
    marginBottom: 1,
    padding: 0,
  },
  member: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Margin.medium, padding: Padding.medium },
  pointsPill: { ...textStyles.bold, lineHeight: 14 },
  standing: { alignItems: 'flex-end', gap: Margin.xsmall, marginEnd: Margin.medium },
  points: { color: AppColors.ovraLavender },
  remove: { width: 44, height: 44, marginStart: -Margin.medium, alignItems: 'center', justifyContent: 'center' },
});

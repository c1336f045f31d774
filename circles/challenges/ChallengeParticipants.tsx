/*
 * Lists the participants of a circle's challenge, one row each, with the signed-in user's row
 * under a banner. The circle can arrive later than the first render, so the hook and the list have
 * to cope without it. The hook supplies both the list and hasStarted, which holds back ranks until
 * the challenge begins.
 */
import { StyleSheet, View } from 'react-native';
import { ListLoadingFooter } from '@/common/lists';
import { Spinner } from '@/common/loading';
import { SocialBanner } from '@/common/social-ui';
import { LoadFailure } from '@/common/states';
import { AppColors, Margin, Padding } from '@/common/theme';
import { t } from '@/core/i18n';
import { getAuthUserId } from '@/core/store';
import { CircleTabList, type CircleTabProps } from '../CircleTabList';
import { RankBadge } from '../members/badges';
import { MemberSummary } from '../members/MemberSummary';
import { getMemberAddress } from '../members/memberRules';
import { ChallengeParticipantCell } from './ChallengeParticipantCell';
import { CompletedMark } from './CompletedMark';
import type { ChallengeParticipant } from './challengeListItem';
import { NoParticipants } from './NoParticipants';
import { type ChallengeCircle, useChallengeParticipants } from './useChallengeParticipants';

/**
 * The tab props are gathered by the rest parameter and handed to CircleTabList as one object.
 */
type Props = CircleTabProps & {
  circle?: ChallengeCircle;
  /** Given only after the circle has failed to load. */
  retryCircle?: () => void;
};

/** The leaderboard of a challenge's own circle, in the server's order and with its ranks. */
export function ChallengeParticipants({ circle, retryCircle, ...tab }: Props) {
  // While the circle is undefined the hook is still called with it. The loading slot below then
  // shows the spinner, or a retry once retryCircle is given and there is still no challenge. A
  // circle that has its challenge keeps the spinner, even if retryCircle is set.
  const { list, hasStarted } = useChallengeParticipants(circle);
  return (
    <CircleTabList
      testID="challenge-participants-list"
      tab={tab}
      list={list}
      keyExtractor={({ userId }) => userId}
      renderItem={({ item }) => <ParticipantRow participant={item} hasStarted={hasStarted} />}
      loading={
        retryCircle && !circle?.challenge ? (
          <LoadFailure isPart onRetry={retryCircle} />
        ) : (
          <Spinner testID="empty-challenge-participants-list" style={styles.fill} />
        )
      }
      loadingMore={<ListLoadingFooter loading hasMembers={false} />}
      empty={<NoParticipants />}
    />
  );
}

/**
 * Before the start there is no rank or status to speak of, so the banner says just "You".
 * Afterwards the type of participant picks between rank and status.
 */
function getStatusMessage({ __typename }: ChallengeParticipant, hasStarted: boolean) {
  if (!hasStarted) return t('challenges-banner-you', { defaultValue: 'You' });
  return __typename === 'CompetitionChallengeParticipant'
    ? t('challenges-banner-your-rank', { defaultValue: 'Your Rank' })
    : t('challenges-banner-your-status', { defaultValue: 'Your Status' });
}

/**
 * The banner already marks the signed-in user, so the cell is told not to raise their card as
 * well. A competitor gets a rank badge only after the start and only with a rank that isn't null.
 * A participant in a completion challenge gets the mark as soon as they are completed, whatever
 * hasStarted says.
 */
function ParticipantRow({ participant, hasStarted }: { participant: ChallengeParticipant; hasStarted: boolean }) {
  const { user, userId } = participant;
  return (
    <View style={styles.block}>
      {user.isCurrentUser && (
        <SocialBanner
          gradientColors={[AppColors.ovraBlue, AppColors.ovraBlue]}
          text={getStatusMessage(participant, hasStarted)}
        />
      )}
      <View testID={`challenge-participant-${userId}`} style={styles.row}>
        <ChallengeParticipantCell item={participant} hideCurrentUser />
        <MemberSummary
          userId={userId}
          name={user.profile?.displayName}
          mood={user.moodV2}
          address={getMemberAddress(user, getAuthUserId())}
        />
        {participant.__typename === 'CompetitionChallengeParticipant'
          ? hasStarted && participant.rank !== null && <RankBadge rank={participant.rank} />
          : participant.completed && <CompletedMark size={24} />}
      </View>
    </View>
  );
}

/**
 * The white background and bottom border belong to the block, so the banner and its row read as
 * one entry.
 */
const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  block: { backgroundColor: AppColors.white, borderBottomWidth: 1, borderColor: AppColors.backgroundLightGray },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Margin.medium,
    paddingHorizontal: Padding.standard,
    paddingVertical: Padding.small,
  },
});

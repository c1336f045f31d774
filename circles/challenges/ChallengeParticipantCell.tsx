/*
 * Shows a participant's picture and a badge with their progress, and is used both in the strip of
 * a challenge item and in the rows of the leaderboard. The type of participant decides whether the
 * badge holds a total or a count towards a goal.
 */
import { StyleSheet, View } from 'react-native';
import { AppColors, Margin, Padding, shadow } from '@/common/theme';
import { t } from '@/core/i18n';
import { Badge } from '../members/badges';
import { CircleMember } from '../members/CircleMember';
import { type ChallengeParticipant, countCompletions } from './challengeListItem';

type Props = {
  item: ChallengeParticipant;
  /** Shows the signed-in user like everybody else, not on a raised card. */
  hideCurrentUser?: boolean;
};

export const ChallengeParticipantCell = ({ item, hideCurrentUser }: Props) => (
  <View style={[styles.cell, item.user.isCurrentUser && !hideCurrentUser && styles.raised]}>
    <CircleMember item={item.user} hidePoints />
    <Badge {...progressOf(item)} />
  </View>
);

/**
 * A competition shows the total, with 0 for a missing one. A completion challenge counts only the
 * completions that meet the threshold: with 4 completions, 3 of them meeting it, and a
 * thresholdCount of 10, the badge says "3 of 10". Without such a config the goal is 0.
 */
function progressOf(participant: ChallengeParticipant) {
  if (participant.__typename === 'CompetitionChallengeParticipant')
    return {
      color: AppColors.ovraLavender,
      text: t('challenge-participant-badge-total', {
        defaultValue: '{{total, number}}',
        total: participant.total ?? 0,
      }),
    };
  const config = participant.challenge.activityConfig;
  return {
    color: AppColors.black,
    text: t('challenge-participant-badge-completions', {
      defaultValue: '{{completions, number}} of {{goal, number}}',
      completions: countCompletions(participant),
      goal: (config?.__typename === 'CompletionActivityConfig' && config.thresholdCount) || 0,
    }),
  };
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', gap: Margin.xsmall, padding: Padding.small },
  raised: { ...shadow(2, AppColors.boxShadow, 1, 3), backgroundColor: AppColors.white, borderRadius: Margin.half },
});

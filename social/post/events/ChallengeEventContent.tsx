/*
 * Presents a challenge's announcement or result as a challenge event card. Given participants are
 * listed as raffle winners; otherwise the rows come from the challenge itself, depending on
 * whether it is a competition or a completion challenge. The rewards are used twice, as one joined
 * text for the card and singly for the rows. The card's handlers open the explanation and the
 * circle's participant tab.
 */
import {
  type Challenge,
  CircleDetailTabs,
  countCompletions,
  rewardsOf,
  type SocialRouter,
  useRewardText,
  useSocialRouter,
} from '@/circles';
import { ChallengeEvent, type SocialAvatarProps } from '@/common/social-ui';
import { t } from '@/core/i18n';
import type { PostContentType } from '@/graphql/schemaTypes.generated';
import { explainChallenges } from './explainers';
import { personRow } from './personRow';

type Props = {
  contentType: PostContentType;
  challenge: Challenge;
  /** The winners of a raffle. Even an empty list replaces the challenge's own participants. */
  participants?: readonly SocialAvatarProps['user'][];
};

/**
 * Keeps only the participants marked as completed. A challenge without a participant list gives an
 * empty one.
 */
const finishersOf = (challenge: Extract<Challenge, { __typename: 'CompletionChallenge' }>) =>
  challenge.participants?.edges.flatMap(({ node }) => (node.completed ? [node] : [])) ?? [];

function winnerRows(challenge: Challenge, router: SocialRouter) {
  const rewards = rewardsOf(challenge);
  // Takes the first three in the order received, without sorting. Ranks start at 1 and rewards at
  // index 0, so rank 2 gets rewards[1]; a missing rank gets no reward.
  if (challenge.__typename === 'CompetitionChallenge')
    return (challenge.participants?.edges ?? []).slice(0, 3).map(({ node: { user, rank, total } }) => ({
      ...personRow(user, router),
      place: rank,
      reward: rank ? rewards[rank - 1] : undefined,
      completion: t('challenge-event.zqp-total', { defaultValue: '{{total, number}} OVRA Points', total: total ?? 0 }),
    }));
  // Other kinds of challenge have no rows. The return also narrows the type for the code below.
  if (challenge.__typename !== 'CompletionChallenge') return [];
  // Finishers aren't ranked, so they all get the first reward. With raffleWinners set, no row
  // shows one, because finishing alone doesn't earn it.
  return finishersOf(challenge).map((participant) => ({
    ...personRow(participant.user, router),
    reward: challenge.raffleWinners ? undefined : rewards[0],
    completion: t('challenge-event.completed', {
      defaultValue: 'Reached {{threshold, number}} OVRA Points {{thresholdCount, number}} times.',
      threshold: challenge.activityConfig?.threshold ?? 0,
      thresholdCount: countCompletions(participant),
    }),
  }));
}

export function ChallengeEventContent({ contentType, challenge, participants }: Props) {
  const router = useSocialRouter();
  const rewards = useRewardText(rewardsOf(challenge), true);
  const isCompletion = challenge.__typename === 'CompletionChallenge';
  // Stays undefined without participants, which lets the ?? further down fall back to winnerRows.
  // An empty array is kept, as ?? replaces only null and undefined.
  const raffleRows = participants?.map((user) => ({
    ...personRow(user, router),
    completion: t('challengeEvent.raffleWinner', {
      defaultValue: 'completed the challenge and was selected at random to win the reward.',
    }),
  }));

  function showParticipants() {
    const { circle } = challenge;
    // A challenge without a circle has nowhere to lead, so the press does nothing.
    if (!circle) return;
    router.routeToCircleDetails({
      circleId: circle.id,
      circleName: circle.name ?? undefined,
      circleDetailTab: CircleDetailTabs.ChallengeParticipants,
      circlePurpose: circle.purpose ?? undefined,
    });
  }

  // The total is the challenge's own count and can exceed the number of rows. For anything but a
  // completion challenge, currentUserCompleted is false and goal is undefined.
  return (
    <ChallengeEvent
      contentType={contentType}
      challenge={{
        type: challenge.__typename,
        name: challenge.name ?? '',
        description: challenge.description,
        reward: t('challenge-reward-list', { defaultValue: '{{values, list}}', values: rewards }),
        participants: raffleRows ?? winnerRows(challenge, router),
        totalParticipants: challenge.participantCount,
        currentUserCompleted: isCompletion && finishersOf(challenge).some(({ user }) => user?.isCurrentUser),
        goal: isCompletion ? challenge.activityConfig?.threshold : undefined,
      }}
      navigateToInfoHandler={() => explainChallenges(router)}
      navigateToMembersHandler={showParticipants}
    />
  );
}

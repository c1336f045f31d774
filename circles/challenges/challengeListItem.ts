/*
 * Turns challenge nodes from GraphQL into the flat items that the screens draw. The builder
 * formats dates and rewards, attaches the challenge to each participant, and derives flags such as
 * isCompleted and hasReward. The flags are a snapshot for the moment passed as now, so they change
 * only when the item is built again.
 */
import { ParticipantStatus } from '@/graphql/schemaTypes.generated';
import { hasDayBegun, hasDayEnded, shortDateFromIsoLocal } from './challengeDates';
import type {
  BaseChallengeNodeFragment,
  ChallengeUserFragment,
  FullCompetitionChallengeParticipantFragment,
  FullCompletionChallengeParticipantFragment,
} from './challenges.generated';
import { buildRewardString } from './rewards';

export type Challenge = BaseChallengeNodeFragment;
/**
 * Picks the members of the union that have a myStatus field, which ties isSolo's type guard to the
 * schema.
 */
type SoloChallenge = Extract<Challenge, { myStatus: unknown }>;
type Participant = FullCompetitionChallengeParticipantFragment | FullCompletionChallengeParticipantFragment;
/**
 * The user is never null here, and the challenge comes along so that a cell can read the goal from
 * the participant alone.
 */
export type ChallengeParticipant = Participant & { user: ChallengeUserFragment; challenge: SoloChallenge };

/** A team challenge has no participants, status or rewards of the user's own. */
export const isSolo = <Node extends Pick<Challenge, '__typename'>>(
  node?: Node | null,
): node is Extract<Node, { __typename: SoloChallenge['__typename'] }> =>
  node?.__typename === 'CompletionChallenge' || node?.__typename === 'CompetitionChallenge';

/** Leaves out those whose account was deleted. */
export function participantsOf(challenge?: Challenge | null): ChallengeParticipant[] {
  if (!isSolo(challenge)) return [];
  const edges: { node: Participant }[] = challenge.participants?.edges ?? [];
  return edges.flatMap(({ node }) => (node.user ? { ...node, user: node.user, challenge } : []));
}

/**
 * Completions below the threshold don't count, and a missing list counts as 0.
 */
export const countCompletions = ({ completions }: FullCompletionChallengeParticipantFragment) =>
  completions?.filter(({ completesThreshold }) => completesThreshold).length ?? 0;

/** The formatted rewards, starting with the first place. */
export function rewardsOf(challenge: Challenge) {
  if (!isSolo(challenge)) return [];
  const configs =
    challenge.__typename === 'CompletionChallenge'
      ? challenge.completionRewardConfig
      : challenge.competitionRewardConfig;
  // Wrapping and flattening accepts a single config, a list of them or null, which gives no
  // rewards.
  return [configs ?? []].flat().map(({ reward }) => buildRewardString(reward));
}

/**
 * A competition pays one reward per place: with 3 rewards, rank 3 earns one and rank 4 doesn't. A
 * participant without a rank earns nothing.
 */
function earnsReward(participant: Participant, rewardCount: number) {
  if (participant.__typename === 'CompletionChallengeParticipant') return Boolean(participant.completed);
  return participant.rank !== null && participant.rank <= rewardCount;
}

/**
 * Both date flags use the same now, so they can't disagree around midnight. The end date itself
 * still counts as running until its last local moment. A missing or malformed date makes its flag
 * false, so a challenge without an end date is never completed.
 */
export function buildChallengeListItemFromNode(challenge: Challenge, now = new Date()) {
  const rewards = rewardsOf(challenge);
  const participants = participantsOf(challenge);
  // Undefined if the user isn't among the loaded participants, and hasReward is then false.
  const me = participants.find(({ user }) => user.isCurrentUser);
  const isRaffle = challenge.__typename === 'CompletionChallenge' && rewards.length > 0;
  return {
    id: challenge.id,
    name: challenge.name,
    description: challenge.description,
    challengeCircle: challenge.circle,
    sourceCircle: challenge.sourceCircle,
    sourceAccount: challenge.sourceCircle?.owningAccount ?? undefined,
    startDate: shortDateFromIsoLocal(challenge.startDate),
    endDate: shortDateFromIsoLocal(challenge.endDate),
    hasStarted: hasDayBegun(challenge.startDate, now),
    isCompleted: hasDayEnded(challenge.endDate, now),
    rewards,
    participants,
    hasReward: me !== undefined && earnsReward(me, rewards.length),
    raffleWinners: (isRaffle && challenge.raffleWinners) || undefined,
    hidden: isSolo(challenge) && challenge.myStatus?.status === ParticipantStatus.Abandoned,
    challenge,
  };
}

/**
 * An item counts as an invitation exactly when invitationId is defined.
 */
export type ChallengeListItem = ReturnType<typeof buildChallengeListItemFromNode> & { invitationId?: string };

/**
 * Hidden items, those the user has abandoned, end up in neither list.
 */
export const separateActiveAndCompletedChallenges = (items: readonly ChallengeListItem[]) => ({
  activeChallengeList: items.filter(({ hidden, isCompleted }) => !hidden && !isCompleted),
  completedChallengeList: items.filter(({ hidden, isCompleted }) => !hidden && isCompleted),
});

/*
 * Presents challenges over GraphQL and works out their standings from the participants' points at
 * each request, so no rank or total is stored here. `typedChallenge` adds the type name by which
 * GraphQL picks one of the two resolver maps at the end, and both share `fields`. What a person
 * may see of a challenge mostly follows from its circle, through `visibleCircle` and
 * `mayReadCircle`.
 */
import type { Cloud } from '../cloud';
import type { Context, Resolvers } from '../graphql';
import { type PageArguments, pageByPlace } from '../paging';
import { dayOf, totalPoints } from '../points';
import type { Challenge, Circle } from '../rows';
import { dateOf, day } from '../times';
import { mayReadCircle, membership, visibleCircle } from './membership';
import { entriesOf } from './points';

/**
 * The mode "Completion" becomes "CompletionChallenge". A row that goes to GraphQL without this
 * step has no type name.
 */
export const typedChallenge = (challenge: Challenge | undefined) =>
  challenge && { ...challenge, __typename: `${challenge.mode}Challenge` };

/** The calendar dates of the challenge that have begun. */
function datesOf({ startDate, endDate }: Challenge): string[] {
  const start = Date.parse(startDate);
  // Adding 1 counts the first day. From 1 March to 7 March, at 10:00 UTC on 3 March, 2.4 days have
  // passed, which gives 3 dates. Before the start the length is zero or negative, and Array.from
  // then makes an empty list.
  const length = Math.floor((Math.min(Date.parse(endDate), Date.now()) - start) / day) + 1;
  return Array.from({ length }, (_, index) => dateOf(start + index * day));
}

/** The participants, most points first. Equal totals share a rank. */
function standings(cloud: Cloud, challenge: Challenge) {
  // The last day still counts as active until it ends.
  const status = Date.now() < dayOf(challenge.endDate).end ? 'Active' : 'Final';
  // Undefined for a competition, which leaves `completesThreshold` and `completed` undefined too.
  const goal = challenge.mode === 'Completion' ? challenge : undefined;
  // Somebody who has left the circle keeps the participant row but drops out of the standings.
  // `myStatus` relies on that.
  const participants = cloud.store.challengeParticipants
    .where({ challengeId: challenge.id })
    .filter(({ userId }) => membership(cloud, challenge.circleId, userId))
    .map((participant) => {
      const entries = entriesOf(cloud, participant.userId);
      const completions = datesOf(challenge).map((effectiveDate) => {
        // Rounded per day, before the threshold and the sum, so the total matches the daily values
        // shown: two days of 10.4 points make 20, not 21.
        const value = Math.round(totalPoints(entries, dayOf(effectiveDate)));
        return { effectiveDate, value, completesThreshold: goal && value >= goal.threshold };
      });
      return {
        ...participant,
        status,
        user: cloud.store.people.get(participant.userId),
        total: completions.reduce((sum, { value }) => sum + value, 0),
        completions,
        completed: goal && completions.filter((each) => each.completesThreshold).length >= goal.thresholdCount,
      };
    })
    .sort((a, b) => b.total - a.total);
  // The rank is the place of the first participant with the same total, which needs the sorted
  // list: 50, 40, 40, 10 get the ranks 1, 2, 2, 4.
  return participants.map((each) => ({
    ...each,
    rank: participants.findIndex(({ total }) => total === each.total) + 1,
  }));
}

type Paged = { pageOptions?: PageArguments | null };

const fields = {
  activityConfig: (challenge: Challenge) => ({ ...challenge, metric: 'ZQP' }),
  sourceCircle: ({ sourceCircleId }: Challenge, _: unknown, context: Context) => visibleCircle(context, sourceCircleId),
  circle: ({ circleId }: Challenge, _: unknown, context: Context) => visibleCircle(context, circleId),
  participantCount: ({ circleId }: Challenge, _: unknown, { cloud }: Context) =>
    cloud.store.circleMembers.where({ circleId }).length,
  // Whoever may not read the circle gets an empty page instead of an error.
  participants: (challenge: Challenge, { pageOptions }: Paged, context: Context) =>
    pageByPlace(
      mayReadCircle(context, challenge.circleId) ? standings(context.cloud, challenge) : [],
      pageOptions ?? {},
    ),
  // Stays empty for a person who has no participant row. With a row but no place in the standings,
  // the status is "Abandoned", and there is no total or rank.
  myStatus: (challenge: Challenge, _: unknown, { cloud, person }: Context) => {
    const participant = cloud.store.challengeParticipants.get(`${challenge.id} ${person.id}`);
    return (
      participant &&
      (standings(cloud, challenge).find(({ id }) => id === participant.id) ?? {
        ...participant,
        user: person,
        status: 'Abandoned',
      })
    );
  },
};

/**
 * A competition shows the whole list, a completion challenge just its first reward.
 */
const rewardsOf = ({ rewards }: Challenge) => rewards.map((reward) => ({ reward }));

const challengeOf = ({ store }: Cloud, circleId: string) => typedChallenge(store.challenges.where({ circleId })[0]);

const page = (challenges: Challenge[], { pageOptions }: Paged) =>
  pageByPlace(challenges.map(typedChallenge), pageOptions ?? {});

export const resolvers: Resolvers = {
  Query: {
    getChallenge: (_: unknown, { id }: { id: string }, context: Context) => {
      const challenge = context.cloud.store.challenges.get(id);
      // A challenge in a circle that the person can't see looks like one that doesn't exist.
      return challenge && visibleCircle(context, challenge.circleId) ? typedChallenge(challenge) : null;
    },
    getChallenges: (_: unknown, args: Paged, { cloud: { store }, person }: Context) =>
      page(
        store.challengeParticipants
          .where({ userId: person.id })
          .flatMap(({ challengeId }) => store.challenges.get(challengeId) ?? []),
        args,
      ),
    getChallengesBySourceCircle: (
      _: unknown,
      { sourceCircleId, ...args }: Paged & { sourceCircleId: string },
      context: Context,
    ) =>
      page(
        visibleCircle(context, sourceCircleId) ? context.cloud.store.challenges.where({ sourceCircleId }) : [],
        args,
      ),
    userInvitations: (
      _: unknown,
      { filterBy, ...args }: PageArguments & { filterBy?: { purpose?: string } },
      { cloud, person }: Context,
    ) => {
      const invitations = cloud.store.circleInvitations
        .where({ userId: person.id })
        .filter(({ accepted }) => !accepted)
        .map(({ id, circleId }) => {
          // An invitation to a circle without a challenge has no purpose, so filtering by
          // "CHALLENGE" removes it.
          const challenge = challengeOf(cloud, circleId);
          return { id, groupId: circleId, challenge, purpose: challenge && 'CHALLENGE' };
        });
      // Filtered before paging, so that a page isn't shortened by invitations that don't match.
      return pageByPlace(
        invitations.filter(({ purpose }) => !filterBy?.purpose || purpose === filterBy.purpose),
        args,
      );
    },
  },
  Circle: {
    challenge: ({ id }: Circle, _: unknown, { cloud }: Context) => challengeOf(cloud, id),
    purpose: ({ id }: Circle, _: unknown, { cloud }: Context) => challengeOf(cloud, id) && 'CHALLENGE',
  },
  CompetitionChallenge: { ...fields, rewardConfig: rewardsOf },
  CompletionChallenge: { ...fields, rewardConfig: (challenge: Challenge) => rewardsOf(challenge)[0] },
};

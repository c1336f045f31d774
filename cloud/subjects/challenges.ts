import type { Cloud } from '../cloud';
import type { Context, Resolvers } from '../graphql';
import { type PageArguments, pageByPlace } from '../paging';
import { dayOf, totalPoints } from '../points';
import type { Challenge } from '../rows';
import { day } from '../times';
import { entriesOf } from './points';

export const typedChallenge = (challenge: Challenge | undefined) =>
  challenge && { ...challenge, __typename: `${challenge.mode}Challenge` };

/** The calendar dates of the challenge that have begun. */
function datesOf({ startDate, endDate }: Challenge): string[] {
  const start = Date.parse(startDate);
  const length = Math.floor((Math.min(Date.parse(endDate), Date.now()) - start) / day) + 1;
  return Array.from({ length }, (_, index) => new Date(start + index * day).toISOString().slice(0, 10));
}

/** The participants, most points first. Equal totals share a rank. */
function standings(cloud: Cloud, challenge: Challenge) {
  const status = Date.now() < dayOf(challenge.endDate).end ? 'Active' : 'Final';
  const goal = challenge.mode === 'Completion' ? challenge : undefined;
  const participants = cloud.store.challengeParticipants
    .where({ challengeId: challenge.id })
    .filter(({ abandoned }) => !abandoned)
    .map((participant) => {
      const entries = entriesOf(cloud, participant.userId);
      const completions = datesOf(challenge).map((effectiveDate) => {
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
  return participants.map((each) => ({
    ...each,
    rank: participants.findIndex(({ total }) => total === each.total) + 1,
  }));
}

const fields = {
  activityConfig: (challenge: Challenge) => ({ ...challenge, metric: 'ZQP' }),
  sourceCircle: ({ sourceCircleId }: Challenge, _: unknown, { cloud }: Context) =>
    cloud.store.circles.get(sourceCircleId),
  circle: ({ circleId }: Challenge, _: unknown, { cloud }: Context) => cloud.store.circles.get(circleId),
  participantCount: ({ id }: Challenge, _: unknown, { cloud }: Context) =>
    cloud.store.challengeParticipants.where({ challengeId: id }).filter(({ abandoned }) => !abandoned).length,
  participants: (challenge: Challenge, { pageOptions }: { pageOptions?: PageArguments | null }, { cloud }: Context) =>
    pageByPlace(standings(cloud, challenge), pageOptions ?? {}),
  myStatus: (challenge: Challenge, _: unknown, { cloud, person }: Context) =>
    standings(cloud, challenge).find(({ userId }) => userId === person.id),
};

const rewardsOf = ({ rewards }: Challenge) => rewards.map((reward) => ({ reward }));

export const resolvers: Resolvers = {
  CompetitionChallenge: { ...fields, rewardConfig: rewardsOf },
  CompletionChallenge: { ...fields, rewardConfig: (challenge: Challenge) => rewardsOf(challenge)[0] },
};

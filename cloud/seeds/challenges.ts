/*
 * Adds four challenges, their participants and a circle for each challenge to a seed that already
 * has its other rows. The dates count from the moment passed in, so the same challenges are
 * running, finished or upcoming at whatever time the seed is built. withChallenges takes the pairs
 * from entries and derives the circles, participants and memberships from them, which keeps the
 * ids and owners of these rows in step.
 */
import type { Challenge, Circle, Seed } from '../rows';
import { dateOf, day } from '../times';
import { circles } from './circles';
import { mayaId, people } from './people';

/**
 * The order matters: the first id becomes the owner and the admin of a challenge's circle.
 */
const walkers = ['priya', mayaId, 'jonas', 'elena', 'noah', 'ines'];
const everybody = people.map(({ id }) => id);
/**
 * Keeps the order, so Priya still comes first among the walkers, and owns the circle, when Maya is
 * left out.
 */
const withoutMaya = (userIds: string[]) => userIds.filter((id) => id !== mayaId);

/** The first participant owns the challenge's circle. */
function entries(now: number): [Challenge, participants: string[]][] {
  // Both ends count as days of the challenge: -12 to -6 is seven days, the week that the race's
  // description promises, and -5 to 24 is thirty.
  const basics = (id: string, sourceCircleId: string, firstDay: number, lastDay: number) => ({
    id,
    circleId: `circle-${id}`,
    sourceCircleId,
    startDate: dateOf(now + firstDay * day),
    endDate: dateOf(now + lastDay * day),
  });
  return [
    [
      {
        ...basics('challenge-steady', 'circle-lakeside', -3, 10),
        mode: 'Completion',
        name: 'Five Steady Days',
        description: 'Reach 4,000 points on five days within two weeks.',
        threshold: 4000,
        thresholdCount: 5,
        rewards: [1000],
      },
      walkers,
    ],
    [
      {
        ...basics('challenge-race', 'circle-lakeside', -12, -6),
        mode: 'Competition',
        name: 'Race Around the Lake',
        description: 'Whoever collects the most points in a week wins.',
        rewards: [5000, 2500, 1000],
      },
      walkers,
    ],
    [
      {
        ...basics('challenge-month', 'circle-habits', -5, 24),
        mode: 'Competition',
        name: 'A Month of Good Days',
        description: 'Every point counts for thirty days.',
        rewards: [3000, 1500],
      },
      withoutMaya(everybody),
    ],
    [
      {
        ...basics('challenge-weekend', 'circle-lakeside', 4, 6),
        mode: 'Completion',
        name: 'A Long Weekend Outdoors',
        description: 'Three days, three walks. Two of those who make it win a voucher for the boathouse café.',
        threshold: 2000,
        thresholdCount: 3,
        raffleWinners: 2,
        rewards: [1500],
      },
      withoutMaya(walkers),
    ],
  ];
}

/** Maya is in a running and a finished challenge, can join a third and is invited to a fourth. */
export function withChallenges(now: Date, seed: Seed): Seed {
  const all = entries(now.getTime());
  // A challenge's circle is a copy of its source circle, with the fields after the spread
  // replaced. Other settings, such as restrictions and the forum's, carry over. An unknown
  // sourceCircleId yields no circle and no error.
  const ownCircles = all.flatMap(([{ circleId: id, sourceCircleId, name, description }, [ownerId = '']]) =>
    circles
      .filter((source) => source.id === sourceCircleId)
      .map(
        (source): Circle => ({
          ...source,
          id,
          name,
          description,
          ownerId,
          type: 'public',
          image: `/pictures/scenes/${id}`,
        }),
      ),
  );
  const participants = all.flatMap(([challenge, userIds]) =>
    userIds.map((userId, index) => ({ challenge, userId, isAdmin: index === 0 })),
  );
  // Circles, members and invitations are appended to those of the seed, while challenges and their
  // participants replace any that it had.
  return {
    ...seed,
    challenges: all.map(([challenge]) => challenge),
    challengeParticipants: participants.map(({ challenge: { id }, userId }) => ({
      id: `${id} ${userId}`,
      challengeId: id,
      userId,
    })),
    circles: [...(seed.circles ?? []), ...ownCircles],
    circleMembers: [
      ...(seed.circleMembers ?? []),
      ...participants.map(({ challenge: { circleId, startDate }, userId, isAdmin }) => ({
        id: `${circleId} ${userId}`,
        circleId,
        userId,
        isAdmin,
        joinedAt: new Date(startDate).toISOString(),
      })),
    ],
    circleInvitations: [
      ...(seed.circleInvitations ?? []),
      { id: 'invitation-challenge-weekend', circleId: 'circle-challenge-weekend', userId: mayaId },
    ],
  };
}

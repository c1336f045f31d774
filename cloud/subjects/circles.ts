/*
 * Answers queries about circles and their members, and handles joining and leaving. Queries for a
 * single circle go through visibleCircle, and what could reveal something about its members is
 * checked with mayReadCircle. Joining takes two steps, checkAdmission and then join, which other
 * modules use as well. Member lists are filtered, scored for a date and then paged, and the
 * statistics build on the same list of members.
 */
import { GraphQLError } from 'graphql';
import type { Cloud } from '../cloud';
import type { Context, Resolvers } from '../graphql';
import { type PageArguments, pageByPlace, pageByScore, whole } from '../paging';
import { dayOf, pointsInfo, weekFrom } from '../points';
import type { Circle, Person } from '../rows';
import { meetsRestrictions } from './circleRestrictions';
import { openFast } from './fasts';
import { urlOf } from './files';
import { mayReadCircle, membership, visibleCircle } from './membership';
import { averagePoints, entriesOf, pointsSince } from './points';

/**
 * Makes no check of its own, so callers must first decide whether the person may enter. It can be
 * repeated: the keys are built from the ids, so no second row appears, and an existing membership
 * is returned with its admin role and joining date intact.
 */
export function join({ store }: Cloud, circleId: string, userId: string) {
  for (const { id: challengeId } of store.challenges.where({ circleId })) {
    store.challengeParticipants.put({ id: `${challengeId} ${userId}`, challengeId, userId });
  }
  const id = `${circleId} ${userId}`;
  return (
    store.circleMembers.get(id) ?? store.circleMembers.put({ id, circleId, userId, joinedAt: new Date().toISOString() })
  );
}

/** The app tells these refusals apart by the words "restriction" and "subscription". */
export function checkAdmission(cloud: Cloud, { id, restrictions, subscription }: Circle, userId: string) {
  // Members pass at once, so a profile that no longer fits, or a fee, doesn't turn them away when
  // they join again.
  if (membership(cloud, id, userId)) return;
  if (!meetsRestrictions(cloud, userId, restrictions)) {
    throw new GraphQLError("The user doesn't meet the restrictions of this circle");
  }
  // A fee of zero counts as no fee.
  if (subscription?.fee) throw new GraphQLError('This circle needs a subscription');
}

/**
 * A membership whose person is no longer stored is left out, so the counts based on this list can
 * be lower than the number of rows.
 */
const membersOf = ({ store }: Cloud, circleId: string): Person[] =>
  store.circleMembers.where({ circleId }).flatMap(({ userId }) => store.people.get(userId) ?? []);

/** In a small circle, even these counts tell who is fasting. */
const countMembers = (context: Context, circleId: string, isCounted: (member: Person) => boolean) =>
  mayReadCircle(context, circleId) ? membersOf(context.cloud, circleId).filter(isCounted).length : null;

const circlesOf = ({ store }: Cloud, userId: string): Circle[] =>
  store.circleMembers.where({ userId }).flatMap(({ circleId }) => store.circles.get(circleId) ?? []);

const publicCircles = ({ store }: Cloud) => store.circles.where({ type: 'public' });

/**
 * A day without any points gives 0.
 */
const dayPoints = (cloud: Cloud, userId: string, date: string) =>
  pointsInfo(entriesOf(cloud, userId), dayOf(date))[0]?.values[0]?.value ?? 0;

/**
 * The keys are the values that clients send as sort. Every entry takes the same arguments so that
 * membersConnection can call whichever was chosen.
 */
const scores: Record<string, (cloud: Cloud, userId: string, date: string) => number> = {
  zqp: dayPoints,
  avgScore: averagePoints,
  // Leaves out the date, because the total doesn't depend on it.
  totalScore: (cloud, userId) => pointsSince(cloud, userId),
  zqpWeekly: (cloud, userId, date) => pointsInfo(entriesOf(cloud, userId), weekFrom(date))[0]?.values[0]?.value ?? 0,
};

function search(cloud: Cloud, { terms, ...paging }: PageArguments & { terms: string }) {
  // Every word must occur in the name or description, in any order. Blank terms leave no words,
  // and then every public circle is found.
  const words = terms.toLowerCase().split(/\s+/).filter(Boolean);
  const found = publicCircles(cloud).filter(({ name, description }) =>
    words.every((word) => `${name} ${description}`.toLowerCase().includes(word)),
  );
  const { edges, pageInfo } = pageByPlace(found, paging);
  // Special characters are escaped, so that a search for "c++" looks for exactly these characters
  // and doesn't break the expression.
  const hits = new RegExp(words.map((word) => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')).join('|'), 'gi');
  // Only the circles on this page get fragments, while the total counts everything found. The
  // split keeps the punctuation with its sentence: searching "early" in "Sleep well. Eat early."
  // gives the second sentence alone. A circle found just by its name has no fragments.
  return {
    edges: edges.map(({ node }) => ({
      node,
      matchingDescriptionFragments: node.description
        .split(/(?<=[.?!]) /)
        .map((sentence) => sentence.replace(hits, '<em>$&</em>'))
        .filter((sentence) => sentence.includes('<em>')),
    })),
    pageInfo,
    estimatedTotal: found.length,
  };
}

type Members = PageArguments & {
  sort?: string;
  activeUsersOnly?: boolean;
  activeFastersOnly?: boolean;
  date?: string;
};

export const resolvers: Resolvers = {
  Query: {
    circle: (_: unknown, { id }: { id: string }, context: Context) => visibleCircle(context, id),
    // Looks at the requirements only. A fee doesn't make this false, although joining would then
    // be refused.
    canUserJoinCircle: (_: unknown, { circleId }: { circleId: string }, context: Context) => {
      const circle = visibleCircle(context, circleId);
      return circle !== undefined && meetsRestrictions(context.cloud, context.person.id, circle.restrictions);
    },
    publicCircles: (_: unknown, args: PageArguments, { cloud }: Context) => pageByPlace(publicCircles(cloud), args),
    searchPublicCircles: (_: unknown, args: PageArguments & { terms: string }, { cloud }: Context) =>
      search(cloud, args),
    searchCircles: (_: unknown, args: PageArguments & { terms: string }, { cloud }: Context) => search(cloud, args),
    // Leaves out circles that the person has joined already or whose requirements they don't meet.
    circleRecommendations: (_: unknown, args: PageArguments, { cloud, person }: Context) =>
      pageByPlace(
        publicCircles(cloud).filter(
          ({ id, restrictions }) =>
            !membership(cloud, id, person.id) && meetsRestrictions(cloud, person.id, restrictions),
        ),
        args,
      ),
  },
  Mutation: {
    joinPublicCircle: (_: unknown, { circleId }: { circleId: string }, { cloud, person }: Context) => {
      const circle = cloud.store.circles.get(circleId);
      // An unknown or private circle gives false, while a failed admission check throws, so the
      // app can show the reason.
      if (circle?.type !== 'public') return false;
      checkAdmission(cloud, circle, person.id);
      join(cloud, circleId, person.id);
      return true;
    },
    removeFromCircle: (_: unknown, { id, userId }: { id: string; userId: string }, { cloud, person }: Context) => {
      const member = membership(cloud, id, userId);
      // People can leave by themselves, and admins can remove others. An admin can't be removed
      // this way, not even by their own choice, and has to give up the role first. That keeps a
      // circle from losing its last admin here.
      const isAllowed = !member?.isAdmin && (userId === person.id || membership(cloud, id, person.id)?.isAdmin);
      return Boolean(member && isAllowed && cloud.store.circleMembers.remove(member.id));
    },
  },
  User: {
    // Shows only those circles of the user that the viewer may read, so a profile doesn't give
    // away other memberships.
    circlesConnection: ({ id: userId }: Person, _: unknown, context: Context) =>
      whole(circlesOf(context.cloud, userId).filter(({ id }) => mayReadCircle(context, id))),
  },
  Circle: {
    description: ({ description }: Circle) => description || null,
    image: ({ image }: Circle, _: unknown, { cloud }: Context) => image && urlOf(cloud, image),
    isMember: ({ id }: Circle, _: unknown, { cloud, person }: Context) => Boolean(membership(cloud, id, person.id)),
    owner: ({ ownerId }: Circle, _: unknown, { cloud }: Context) => cloud.store.people.get(ownerId),
    owningAccount: ({ accountId }: Circle, _: unknown, { cloud }: Context) => cloud.store.accounts.get(accountId),
    managingGroups: ({ id }: Circle, _: unknown, { cloud }: Context) => ({
      edges: cloud.store.circleMembers
        .where({ circleId: id, isAdmin: true })
        .map(({ userId }) => ({ role: 'admin', node: cloud.store.people.get(userId) })),
    }),
    restrictions: ({ restrictions }: Circle) => restrictions ?? {},
    // Hands the circle on as the parent of the CircleStats resolvers, which need its id.
    circleStats: (circle: Circle) => circle,
    membersConnection: (
      { id }: Circle,
      { sort, date = new Date().toISOString(), ...args }: Members,
      context: Context,
    ) => {
      if (!mayReadCircle(context, id)) return null;
      const { cloud } = context;
      // The check for an own key keeps a sort such as "constructor" from finding an inherited
      // function. With an unknown sort or none, everybody scores 0.
      const score = sort && Object.hasOwn(scores, sort) ? scores[sort] : undefined;
      const members = membersOf(cloud, id)
        .filter(({ id: userId }) => !args.activeFastersOnly || openFast(cloud, userId))
        .filter(({ id: userId }) => !args.activeUsersOnly || dayPoints(cloud, userId, date) > 0);
      return pageByScore(members, (member) => score?.(cloud, member.id, date) ?? 0, args);
    },
  },
  CircleStats: {
    // Unlike the two counts below, this one says nothing about what members do, so it is given
    // without the reading check.
    memberCount: ({ id }: Circle, _: unknown, { cloud }: Context) => membersOf(cloud, id).length,
    activelyFastingCount: ({ id }: Circle, _: unknown, context: Context) =>
      countMembers(context, id, (member) => openFast(context.cloud, member.id) !== null),
    activeUserCount: ({ id }: Circle, { date = new Date().toISOString() }: { date?: string }, context: Context) =>
      countMembers(context, id, (member) => dayPoints(context.cloud, member.id, date) > 0),
  },
};

/*
 * Updates the Apollo cache after the user joins or leaves a circle, so that counts and member
 * lists change without a new request. Some functions write the circle's own fields, and
 * `addUserToCircleCache` handles the lists, whose form depends on the app that is running.
 */
import type { ApolloCache } from '@apollo/client';
import { SortType } from '@/common/headers';
import { App, currentApp } from '@/core/config';
import { getAuthUserId } from '@/core/store';
import {
  cacheFragmentOptions,
  memberEdge,
  readMember,
  updateCachedMembers,
  withoutMember,
} from '../leaderboards/cachedMembers';
import { pointsOfToday } from '../leaderboards/cachedPoints';
import { leaderboardQuery } from '../leaderboards/leaderboardQuery';
import { type BasicCircleFragment, BasicCircleFragmentDoc } from '../leaderboards/leaderboards.generated';
import { reorderCachedLeaderboards } from '../leaderboards/sortOvraPointsCircles';
import { adjustCircleMemberStats } from './memberStats';
import {
  AddUserToCircleCircleFragmentDoc,
  type ChangeCircleUserMembershipCircleFragment,
} from './membership.generated';

export type CircleWithMembership = ChangeCircleUserMembershipCircleFragment & { id: string };

export function changeCircleUserMembership<Circle extends CircleWithMembership>(
  circle: Circle,
  isMember: boolean,
): Circle {
  const { circleStats } = circle;
  // Counts the difference between the old and new membership, so repeating a change is harmless:
  // joining takes 10 to 11, and joining again gives 11 + 1 - 1 = 11.
  const memberCount = (circleStats?.memberCount ?? 0) + Number(isMember) - Number(Boolean(circle.isMember));
  return { ...circle, isMember, circleStats: circleStats && { ...circleStats, memberCount } };
}

/**
 * Writes the circle as given, so the membership and count must already be changed, for example by
 * `changeCircleUserMembership`.
 */
export function addUserToCircle(circle: CircleWithMembership, cache: ApolloCache) {
  cache.writeFragment({ id: `Circle:${circle.id}`, fragment: AddUserToCircleCircleFragmentDoc, data: circle });
}

/** Marks the circle as joined, and raises each of its counts that includes the user. */
export function addUserToBasicCircle(circle: BasicCircleFragment, userId: string, cache: ApolloCache) {
  // The adjusted counts come last to override the old ones. The old `isMember` is not consulted
  // here, so passing in an already joined circle counts the user twice.
  const circleStats = circle.circleStats && {
    ...circle.circleStats,
    ...adjustCircleMemberStats(circle.circleStats, 'add', userId, cache),
  };
  cache.writeFragment({
    id: `Circle:${circle.id}`,
    ...cacheFragmentOptions(BasicCircleFragmentDoc),
    data: { ...circle, isMember: true, circleStats },
  });
}

/**
 * Puts the user first and drops an earlier entry, so nobody is listed twice. A user missing from
 * the cache leaves the list as it was.
 */
function addUserToFastingCircle(userId: string, circleId: string, cache: ApolloCache) {
  const member = readMember(cache, userId);
  if (!member) return;
  updateCachedMembers(cache, leaderboardQuery(circleId, SortType.Fast), (edges) => [
    memberEdge(member),
    ...withoutMember(edges, userId),
  ]);
}

/** Adds the signed-in user to the circle's cached lists of members. */
export function addUserToCircleCache(circleId: string, cache: ApolloCache) {
  const userId = getAuthUserId();
  if (!userId) return;
  if (currentApp() === App.Tarvel) addUserToFastingCircle(userId, circleId, cache);
  else reorderCachedLeaderboards(circleId, cache, pointsOfToday(userId));
}

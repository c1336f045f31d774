import type { ApolloCache } from '@apollo/client';
import { readUser } from '../leaderboards/cachedMembers';
import { getOvraPointsForUser, pointsOfToday } from '../leaderboards/cachedPoints';
import { FastingUserFragmentDoc } from './membership.generated';

type Counts = { memberCount?: number | null; activelyFastingCount?: number | null; activeUserCount?: number | null };

const checkIsUserFasting = (userId: string, cache: ApolloCache) =>
  Boolean(readUser(cache, userId, FastingUserFragmentDoc)?.fast);

const checkIsUserActive = (userId: string, cache: ApolloCache) =>
  getOvraPointsForUser(cache, pointsOfToday(userId)) > 0;

/** A circle's counts after the user has joined or left. */
export function adjustCircleMemberStats(
  counts: Counts | null,
  change: 'add' | 'remove',
  userId: string,
  cache: ApolloCache,
) {
  const step = change === 'add' ? 1 : -1;
  const adjust = (count: number | null | undefined, includesUser: boolean) =>
    Math.max(0, (count ?? 0) + (includesUser ? step : 0));
  return {
    memberCount: adjust(counts?.memberCount, true),
    activelyFastingCount: adjust(counts?.activelyFastingCount, checkIsUserFasting(userId, cache)),
    activeUserCount: adjust(counts?.activeUserCount, checkIsUserActive(userId, cache)),
  };
}

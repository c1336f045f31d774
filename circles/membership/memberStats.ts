/*
 * Works out a circle's counts after one user joins or leaves, using only what the cache knows
 * about that user. The member count always moves by one, while the fasting and active counts move
 * only if the user belongs to them.
 */
import type { ApolloCache } from '@apollo/client';
import { getDayISOString } from '@/core/format';
import fragments from '@/graphql/sharedFragments';
import { readUser } from '../leaderboards/cachedMembers';
import { getOvraPointsForUser, pointsOfToday } from '../leaderboards/cachedPoints';
import { FastingUserFragmentDoc } from './membership.generated';

type Counts = { memberCount?: number | null; activelyFastingCount?: number | null; activeUserCount?: number | null };

/**
 * A user or fast that isn't in the cache counts as not fasting.
 */
const checkIsUserFasting = (userId: string, cache: ApolloCache) =>
  Boolean(readUser(cache, userId, FastingUserFragmentDoc)?.fast);

function checkIsUserActive(userId: string, cache: ApolloCache) {
  // Without a query of their own, the points can still have come with a leaderboard.
  const listed = readUser(cache, userId, fragments.BasicUserWithOvraPoints, { date: getDayISOString() });
  return getOvraPointsForUser(cache, pointsOfToday(userId), listed?.ovrapoints) > 0;
}

/** A circle's counts after the user has joined or left. */
export function adjustCircleMemberStats(
  counts: Counts | null,
  change: 'add' | 'remove',
  userId: string,
  cache: ApolloCache,
) {
  const step = change === 'add' ? 1 : -1;
  // A missing count starts from 0, and the result never drops below it: leaving a circle with a
  // count of 0 gives 0, not -1.
  const adjust = (count: number | null | undefined, includesUser: boolean) =>
    Math.max(0, (count ?? 0) + (includesUser ? step : 0));
  return {
    memberCount: adjust(counts?.memberCount, true),
    activelyFastingCount: adjust(counts?.activelyFastingCount, checkIsUserFasting(userId, cache)),
    activeUserCount: adjust(counts?.activeUserCount, checkIsUserActive(userId, cache)),
  };
}

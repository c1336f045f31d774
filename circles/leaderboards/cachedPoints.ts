import type { ApolloCache, TypedDocumentNode } from '@apollo/client';
import { endOfYesterday } from 'date-fns/endOfYesterday';
import { SortType } from '@/common/headers';
import { parseOvraPointObject, pointsOfDay } from '@/common/people';
import { getStartOfDate, localISOString } from '@/core/format';
import { isPoints } from '@/graphql/coding';
import fragments from '@/graphql/sharedFragments';
import { GetRollingAverageOvraPointsForUserQuery } from '@/graphql/sharedQueries';
import { cachedQuery } from '@/graphql/writes';
import { readUser } from './cachedMembers';
import { type LeaderboardMember, leaderboardQuery, leaderboardWeekStart } from './leaderboardQuery';
import {
  ActiveCircleDetails_MemberFragmentDoc,
  GetTotalOvraPointsForUserQueryDocument,
  GetWeeklyOvraPointsForUserQueryDocument,
} from './leaderboards.generated';
import { pointsConnection } from './weeklyPoints';

/** `date` is the start of a day, as a `localISOString`. */
export type PointsVariables = { userId: string; date: string };
type ForUser = Pick<PointsVariables, 'userId'>;

export const pointsOfToday = (userId: string): PointsVariables => ({ userId, date: localISOString(getStartOfDate()) });

/** A user's points in the week that contains the date, or the current one. */
export const pointsOfWeek = cachedQuery(
  GetWeeklyOvraPointsForUserQueryDocument,
  ({ userId, date }: ForUser & { date?: Date }) => ({ userId, date: localISOString(leaderboardWeekStart(date)) }),
);

export const totalPoints = cachedQuery(GetTotalOvraPointsForUserQueryDocument, pointsOfToday);

/** The rolling average until yesterday. Its `date` is only a cache key, and no request has it. */
export const averagePoints = cachedQuery(GetRollingAverageOvraPointsForUserQuery, (userId: string) => ({
  userId,
  date: localISOString(endOfYesterday()),
}));

// Each reader returns the cached result of the user's own query, else `fallback`, else no points.

export const getOvraPointsDataForUser = (
  cache: ApolloCache,
  variables: PointsVariables,
  fallback?: LeaderboardMember['ovrapoints'],
) => pointsOfDay.read(cache, variables)?.ovrapointsForUser ?? fallback ?? pointsConnection([]);

export const getAverageOvraPointsDataForUser = (
  cache: ApolloCache,
  { userId }: ForUser,
  fallback?: LeaderboardMember['averageOvrapoints'],
) =>
  averagePoints.read(cache, userId)?.rollingAverageOvrapointsForUser ??
  fallback ?? { __typename: 'RollingAverageResponse' as const, average: 0 };

export const getTotalOvraPointsDataForUser = (
  cache: ApolloCache,
  { userId }: ForUser,
  fallback?: LeaderboardMember['totalOvrapoints'],
) =>
  totalPoints.read(cache, userId)?.totalOvrapointsForUser ??
  fallback ?? { __typename: 'TotalOvrapointsResponse' as const, total: 0 };

export const getWeeklyOvraPointsDataForUser = (
  cache: ApolloCache,
  { userId }: ForUser,
  fallback?: LeaderboardMember['weeklyOvrapoints'],
) => pointsOfWeek.read(cache, { userId })?.weeklyOvrapointsForUser ?? fallback ?? pointsConnection([]);

/** The user's cached points of a day, not rounded. The first node is the sum of all pillars. */
export const getOvraPointsForUser = (...parameters: Parameters<typeof getOvraPointsDataForUser>) =>
  getOvraPointsDataForUser(...parameters).edges[0]?.node.values?.find(isPoints)?.value ?? 0;

/**
 * The user's points as the cached leaderboards show them on that day, or zeros. They can be cached without the results
 * of the user's own queries.
 */
export function pointsInLeaderboards(cache: ApolloCache, userId: string, date: Date) {
  const rowIn = <Row>(sortType: SortType, row: TypedDocumentNode<Row, unknown>) =>
    readUser(cache, userId, row, leaderboardQuery('', sortType, date).variables);
  const sumOf = (points: LeaderboardMember['ovrapoints']) => parseOvraPointObject(points?.edges ?? [])?.value ?? 0;
  return {
    day: sumOf(rowIn(SortType.Daily, ActiveCircleDetails_MemberFragmentDoc)?.ovrapoints),
    week: sumOf(rowIn(SortType.Weekly, fragments.BasicUserWithWeeklyPoints)?.weeklyOvrapoints),
    average: rowIn(SortType.Average, fragments.BasicUserWithOvraPoints)?.averageOvrapoints?.average ?? 0,
    total: rowIn(SortType.Total, fragments.BasicUserWithTotalPoints)?.totalOvrapoints?.total ?? 0,
  };
}

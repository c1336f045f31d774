import type { ApolloCache } from '@apollo/client';
import { endOfYesterday } from 'date-fns/endOfYesterday';
import { getStartOfDate, localISOString } from '@/core/format';
import { isPoints } from '@/graphql/coding';
import { GetOvraPointsForUserQuery, GetRollingAverageOvraPointsForUserQuery } from '@/graphql/sharedQueries';
import { type LeaderboardMember, leaderboardWeekStart } from './leaderboardQuery';
import {
  GetTotalOvraPointsForUserQueryDocument,
  GetWeeklyOvraPointsForUserQueryDocument,
} from './leaderboards.generated';
import { pointsConnection } from './weeklyPoints';

/** `date` is the start of a day, as a `localISOString`. */
export type PointsVariables = { userId: string; date: string };
type ForUser = Pick<PointsVariables, 'userId'>;

export const pointsOfToday = (userId: string): PointsVariables => ({ userId, date: localISOString(getStartOfDate()) });

/** The `date` under which the rolling average is cached. It is only a cache key, and no request has it. */
export const rollingAverageDate = () => localISOString(endOfYesterday());

// Each reader returns the cached result of the user's own query, else `fallback`, else no points.

export const getOvraPointsDataForUser = (
  cache: ApolloCache,
  variables: PointsVariables,
  fallback?: LeaderboardMember['ovrapoints'],
) =>
  cache.readQuery({ query: GetOvraPointsForUserQuery, variables })?.ovrapointsForUser ??
  fallback ??
  pointsConnection([]);

export const getAverageOvraPointsDataForUser = (
  cache: ApolloCache,
  { userId }: ForUser,
  fallback?: LeaderboardMember['averageOvrapoints'],
) =>
  cache.readQuery({ query: GetRollingAverageOvraPointsForUserQuery, variables: { userId, date: rollingAverageDate() } })
    ?.rollingAverageOvrapointsForUser ??
  fallback ?? { __typename: 'RollingAverageResponse' as const, average: 0 };

export const getTotalOvraPointsDataForUser = (
  cache: ApolloCache,
  { userId }: ForUser,
  fallback?: LeaderboardMember['totalOvrapoints'],
) =>
  cache.readQuery({ query: GetTotalOvraPointsForUserQueryDocument, variables: pointsOfToday(userId) })
    ?.totalOvrapointsForUser ??
  fallback ?? { __typename: 'TotalOvrapointsResponse' as const, total: 0 };

export const getWeeklyOvraPointsDataForUser = (
  cache: ApolloCache,
  { userId }: ForUser,
  fallback?: LeaderboardMember['weeklyOvrapoints'],
) =>
  cache.readQuery({
    query: GetWeeklyOvraPointsForUserQueryDocument,
    variables: { userId, date: localISOString(leaderboardWeekStart()) },
  })?.weeklyOvrapointsForUser ??
  fallback ??
  pointsConnection([]);

/** The user's cached points of a day, not rounded. The first node is the sum of all pillars. */
export const getOvraPointsForUser = (cache: ApolloCache, variables: PointsVariables) =>
  getOvraPointsDataForUser(cache, variables).edges[0]?.node.values?.find(isPoints)?.value ?? 0;

/*
 * Fetches points and residence for circle leaderboards through Apollo. One function fills the
 * cache before a join, while the hooks read on render and return undefined or null until data
 * arrives.
 */
import type { ApolloClient } from '@apollo/client';
import { App, currentApp } from '@/core/config';
import { getDayISOString, localISOString } from '@/core/format';
import { getAuthUserId } from '@/core/store';
import { reloadOnOpen } from '@/graphql/client';
import { pointsOfWeek, totalPoints } from './cachedPoints';
import { leaderboardWeekStart } from './leaderboardQuery';
import { LeaderboardRowDocument, useUserResidenceQueryQuery } from './leaderboards.generated';

/**
 * Caches the user's points for all current leaderboards. Call it before they join a circle, or its leaderboards would
 * list them without points.
 */
export async function loadLeaderboardRow(client: ApolloClient, userId: string) {
  // This app gets no leaderboard row at all, so the promise resolves without a request.
  if (currentApp() === App.Tarvel) return;
  const variables = { userId, date: getDayISOString(), weekStart: localISOString(leaderboardWeekStart()) };
  await client.query({ query: LeaderboardRowDocument, variables, context: { noBatch: true } });
}

export function useTotalOvraPointsForUser(isEnabled: boolean) {
  // While disabled, nothing is requested and the total stays undefined.
  const { data } = totalPoints.useQuery(getAuthUserId(), { ...reloadOnOpen(), skip: !isEnabled });
  return { totalOvraPointsForUser: data?.totalOvrapointsForUser?.total };
}

export function useWeeklyOvraPointsForUser(weekStart: Date) {
  const { data } = pointsOfWeek.useQuery({ userId: getAuthUserId(), date: weekStart });
  return { weeklyOvrapointsData: data };
}

export function useUserResidence(userId?: string | null) {
  // Without a user ID the query is skipped, so the fallback variable is never sent.
  const { data } = useUserResidenceQueryQuery({ variables: { userId: userId ?? '' }, skip: !userId });
  // Takes the first address; no user, patient or address gives null.
  return data?.user?.patient?.address?.[0] ?? null;
}

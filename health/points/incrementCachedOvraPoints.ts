import type { ApolloCache } from '@apollo/client';
import {
  averagePoints,
  buildWeeklyCachedResponse,
  incrementWeeklyOvraPoints,
  type PointsVariables,
  pointsInLeaderboards,
  pointsOfWeek,
  sortOvraPointsCircles,
  totalPoints,
} from '@/circles';
import { pointsOfDay } from '@/common/people';
import { getAuthUserId } from '@/core/store';
import { isPoints, type PillarTypes } from '@/graphql/coding';
import {
  buildCachedResponse,
  incrementDaysOvraPoints,
  isMeasure,
  sumOf,
  updateDaysPillarValue,
  updateWeeksPillarValue,
} from './pillarValues';

/** Which of the cached results a change affects. */
export const Operation = { OnlyDaily: 0, AllButDaily: 1, All: 2 } as const;
export type Operation = (typeof Operation)[keyof typeof Operation];

const daysOfAverage = 30;

export function getOvraPointsFromCache(cache: ApolloCache, variables: PointsVariables) {
  const cached = pointsOfDay.read(cache, variables);
  if (cached?.ovrapointsForUser) return cached;
  const listed = pointsInLeaderboards(cache, variables.userId, new Date(variables.date));
  return incrementDaysOvraPoints(listed.day)(buildCachedResponse());
}

export function getWeeklyOvraPointsFromCache(cache: ApolloCache, week: { userId: string; date: Date }) {
  const cached = pointsOfWeek.read(cache, week);
  if (cached?.weeklyOvrapointsForUser) return cached;
  const listed = pointsInLeaderboards(cache, week.userId, week.date);
  return incrementWeeklyOvraPoints(listed.week)(buildWeeklyCachedResponse());
}

/** The pillar's measure and points on a day. */
export function getValueForPillarFromCache(cache: ApolloCache, variables: PointsVariables, pillar: PillarTypes) {
  const { edges = [] } = getOvraPointsFromCache(cache, variables).ovrapointsForUser ?? {};
  const values = edges.find(({ node }) => node.code === pillar)?.node.values ?? [];
  return { measure: values.find(isMeasure)?.value ?? 0, points: values.find(isPoints)?.value ?? 0 };
}

type Increment = {
  proxy: ApolloCache;
  userId: string;
  /** In points. */
  value: number;
  type: PillarTypes;
  /** In the pillar's own unit. */
  measurementDelta: number;
  date?: string;
  operation?: Operation;
};

/**
 * Adds an entry's points to all cached results that count them. Results that aren't cached start from what the
 * leaderboards show. If the entry can't be saved, call the returned function to undo the change.
 */
export function incrementCachedOvraPoints(increment: Increment) {
  const { value, measurementDelta } = increment;
  const date = increment.date ?? new Date().toISOString();
  const added = change({ ...increment, date }, { day: value, week: value });
  return () => {
    // The user has logged out, which has emptied the cache.
    if (getAuthUserId() !== increment.userId) return;
    // The sums never fall below zero, so they may have changed by less than the entry's points. Undo only that.
    const sums = { day: -added.day, week: -added.week };
    change({ ...increment, date, value: -value, measurementDelta: -measurementDelta }, sums);
  };
}

/** Returns by how much the sums of all pillars have changed. */
function change(increment: Increment & { date: string }, sums: { day: number; week: number }) {
  const { proxy, userId, value, type, measurementDelta, operation = Operation.All } = increment;
  const date = new Date(increment.date);
  const dayOptions = pointsOfDay.optionsFor({ userId, date });
  const day = dayOptions.variables;
  const added = { day: 0, week: 0 };
  // In one batch, so that screens render once.
  proxy.batch({
    update(cache) {
      if (operation !== Operation.AllButDaily) {
        const old = getOvraPointsFromCache(cache, day);
        const changed = incrementDaysOvraPoints(sums.day)(old);
        added.day = sumOf(changed.ovrapointsForUser) - sumOf(old.ovrapointsForUser);
        const data = updateDaysPillarValue(value, type, measurementDelta)(changed);
        cache.writeQuery({ ...dayOptions, data });
      }
      if (operation === Operation.OnlyDaily) return;
      incrementAverage(cache, userId, value);
      incrementTotal(cache, userId, value);
      const old = getWeeklyOvraPointsFromCache(cache, { userId, date });
      const changed = incrementWeeklyOvraPoints(sums.week)(old);
      added.week = sumOf(changed.weeklyOvrapointsForUser) - sumOf(old.weeklyOvrapointsForUser);
      const data = updateWeeksPillarValue(value, type, measurementDelta)(changed);
      cache.writeQuery({ ...pointsOfWeek.optionsFor({ userId, date }), data });
      sortOvraPointsCircles(cache, day);
    },
  });
  return added;
}

/** There is only one average, which ends yesterday. It changes with an entry of any day. */
function incrementAverage(cache: ApolloCache, userId: string, points: number) {
  const old = averagePoints.read(cache, userId)?.rollingAverageOvrapointsForUser;
  const average = points / daysOfAverage + (old?.average ?? pointsInLeaderboards(cache, userId, new Date()).average);
  const data = { rollingAverageOvrapointsForUser: { __typename: 'RollingAverageResponse' as const, ...old, average } };
  cache.writeQuery({ ...averagePoints.optionsFor(userId), data });
}

function incrementTotal(cache: ApolloCache, userId: string, points: number) {
  const old = totalPoints.read(cache, userId)?.totalOvrapointsForUser;
  const total = (old?.total ?? pointsInLeaderboards(cache, userId, new Date()).total) + points;
  cache.writeQuery({
    ...totalPoints.optionsFor(userId),
    data: { totalOvrapointsForUser: { __typename: 'TotalOvrapointsResponse', total } },
  });
}

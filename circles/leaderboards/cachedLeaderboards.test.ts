/*
 * Loads leaderboards into an Apollo cache, changes one user's points there, and checks the order,
 * rows and counts that the cached boards then show. The tests share `open`, which runs the queries
 * first and returns readers of the cache beside `earnYesterday`, which writes points and then
 * sorts. The later tests call the week and record helpers directly, without a client.
 */
import { subDays } from 'date-fns/subDays';
import { SortType } from '@/common/headers';
import { parseOvraPointObjectValue, parseOvraPoints, pointsOfDay } from '@/common/people';
import { getStartOfDate, localISOString } from '@/core/format';
import { openComponent } from '@/testing';
import { MyCirclesQueryDocument } from '../membership/membership.generated';
import { averagePoints, pointsOfWeek, totalPoints } from './cachedPoints';
import { activeMembersQuery, type LeaderboardQuery, leaderboardQuery, leaderboardSortTypes } from './leaderboardQuery';
import { sortOvraPointsCircles } from './sortOvraPointsCircles';
import {
  buildWeeklyCachedResponse,
  buildWeeklyPillarValue,
  incrementWeeklyOvraPoints,
  pointsConnection,
  updateValueInWeeklyNode,
} from './weeklyPoints';

const userId = 'demo';
const circleId = 'circle-quiet';
const yesterday = getStartOfDate(subDays(new Date(), 1));
/**
 * The boards of yesterday are keyed by this same day, so the sort finds them only while both come
 * from `yesterday`.
 */
const ofYesterday = { userId, date: localISOString(yesterday) };
const weekWith = (points: number) => incrementWeeklyOvraPoints(points)(buildWeeklyCachedResponse());

async function open(boards: LeaderboardQuery[]) {
  const { client, cloud } = await openComponent(null);
  // The circles must be cached too, because the sort takes the list of boards to update from the
  // cached user and would otherwise loop over nothing.
  await Promise.all([
    client.query({ query: MyCirclesQueryDocument, variables: { userId } }),
    ...boards.map((board) => client.query(board)),
  ]);
  // Forgets the requests of the loading above, so that a later check sees only those that the
  // cache updates cause.
  cloud.clear();
  const circleOf = (board: LeaderboardQuery) => client.readQuery(board)?.circle;
  const rowsOf = (board: LeaderboardQuery) => circleOf(board)?.membersConnection?.edges.map(({ node }) => node) ?? [];
  return {
    client,
    cloud,
    circleOf,
    rowsOf,
    idsOf: (board: LeaderboardQuery) => rowsOf(board).map((row) => row.userId),
    earnYesterday(points: number) {
      // A day's points and a week's have the same shape, with the sum in the first node, so a
      // built week can stand in for the day.
      const data = { ovrapointsForUser: weekWith(points).weeklyOvrapointsForUser };
      client.writeQuery({ ...pointsOfDay.optionsFor(ofYesterday), data });
      // Must follow the write, since the sort reads the day's points back from the cache.
      sortOvraPointsCircles(client.cache, ofYesterday);
    },
  };
}

test("a change of the user's points sorts every cached leaderboard of their circles, without a request", async () => {
  // The user is among the first ten of one circle, and not of the other.
  const boards = [circleId, 'circle-habits'].flatMap((id) => [
    leaderboardQuery(id, SortType.Daily, yesterday),
    ...[SortType.Weekly, SortType.Average, SortType.Total].map((sortType) => leaderboardQuery(id, sortType)),
  ]);
  const { client, cloud, idsOf, earnYesterday } = await open(boards);
  // Taken before the change: the other members must keep their relative order when the user moves
  // to the top.
  const others = boards.map((board) => idsOf(board).filter((id) => id !== userId));
  const many = 1_000_000;
  // Week, average and total are each read from the user's own query, so each needs its own write.
  // `earnYesterday` supplies only the day.
  client.writeQuery({
    ...pointsOfWeek.optionsFor({ userId }),
    data: weekWith(many),
  });
  client.writeQuery({
    ...averagePoints.optionsFor(userId),
    data: { rollingAverageOvrapointsForUser: { __typename: 'RollingAverageResponse', average: many } },
  });
  client.writeQuery({
    ...totalPoints.optionsFor(userId),
    data: { totalOvrapointsForUser: { __typename: 'TotalOvrapointsResponse', total: many } },
  });

  earnYesterday(many);
  expect(boards.map(idsOf)).toEqual(others.map((ids) => [userId, ...ids]));
  // A board that was never loaded must stay absent, as an update only changes what is cached.
  expect(client.readQuery(leaderboardQuery('circle-plants', SortType.Total))).toBeNull();
  expect(cloud.requests(/Circle|Points/)).toEqual([]);
});

test("points that only the leaderboards have loaded aren't reset to zero", async () => {
  const boards = leaderboardSortTypes().map((sortType) => leaderboardQuery(circleId, sortType));
  const { rowsOf, earnYesterday } = await open(boards);
  const before = boards.map(rowsOf);
  // Only yesterday's points are written, so the rows of the other rankings must fall back to the
  // points that came with the boards.
  earnYesterday(5);
  expect(boards.map(rowsOf)).toEqual(before);
});

test('the list of active members and their count follow the points', async () => {
  const board = activeMembersQuery(circleId, yesterday);
  const { circleOf, rowsOf, earnYesterday } = await open([board]);
  // Each entry has the points, the user's expected rows and the active count. The repeated 0
  // removes no row, so the count stays 3. Then 7 adds a row, 3 + 1 = 4, and 9 replaces it, leaving
  // 4.
  for (const [points, rows, count] of [
    [0, [], 3],
    [0, [], 3],
    [7, [7], 4],
    [9, [9], 4],
  ] as const) {
    earnYesterday(points);
    expect(
      rowsOf(board)
        .filter((row) => row.userId === userId)
        .map(parseOvraPoints),
    ).toEqual(rows);
    expect(circleOf(board)?.circleStats?.activeUserCount).toBe(count);
  }
});

// Months count from 0, so these are 5 and 11 May 2024, the first day and the last minute of one
// week.
test.each([
  ['Sunday', new Date(2024, 4, 5)],
  ['Saturday night', new Date(2024, 4, 11, 23, 59)],
])('on %s the weekly leaderboard is that of the week from Sunday', (_, date) => {
  expect(leaderboardQuery(circleId, SortType.Weekly, date).variables.date).toBe(localISOString(new Date(2024, 4, 5)));
});

describe('the weekly record', () => {
  // The sum stops at zero: 10 - 25 would be -15, but 0 is expected.
  test.each([
    [5, 15],
    [-25, 0],
  ])('10 points and %d more are %d', (points, sum) => {
    const week = incrementWeeklyOvraPoints(points)(weekWith(10));
    expect(parseOvraPointObjectValue(week.weeklyOvrapointsForUser?.edges ?? [])).toBe(sum);
  });

  test('without a sum it stays as it is', () => {
    const week = { weeklyOvrapointsForUser: pointsConnection([]) };
    // `toBe` demands the same object, not an equal copy.
    expect(incrementWeeklyOvraPoints(5)(week)).toBe(week);
  });

  test("a pillar's first measure is added beside its points", () => {
    const measure = buildWeeklyPillarValue('fasting');
    const week = measure && updateValueInWeeklyNode(1, -1, measure, buildWeeklyCachedResponse());
    // Index 1, because the sum keeps the first place. `toMatchObject` ignores extra fields but not
    // extra array items, so there must be exactly these two values in this order.
    expect(week?.weeklyOvrapointsForUser?.edges[1]?.node).toMatchObject({
      code: 'fasting',
      values: [{ code: 'zqp' }, { code: 'h', target: 112 }],
    });
  });
});

/*
 * Checks that points changed in the cache equal those the server would count. The tests open a
 * simulated cloud, change an entry's points through `incrementOvraPoints` or
 * `incrementCachedOvraPoints`, and read the figures back from the Apollo cache. The first test
 * also saves the same entry in the cloud and loads everything again for comparison. The others
 * cover an empty cache, leaderboards loaded alone, undoing a change, and undoing it after the
 * cache was emptied.
 */
import { addHours } from 'date-fns/addHours';
import { addMinutes } from 'date-fns/addMinutes';
import { subDays } from 'date-fns/subDays';
import { averagePoints, pointsInLeaderboards, pointsOfWeek, totalPoints } from '@/circles';
import { leaderboardQuery, leaderboardSortTypes } from '@/circles/leaderboards/leaderboardQuery';
import { MyCirclesQueryDocument } from '@/circles/membership/membership.generated';
import { SortType } from '@/common/headers';
import { parseOvraPoints, pointsOfDay } from '@/common/people';
import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import { getStartOfDate, localISOString } from '@/core/format';
import { createClient } from '@/graphql/client';
import {
  codingForObservationType,
  codingForProcedureType,
  ObservationType,
  PillarTypes,
  ProcedureType,
} from '@/graphql/coding';
import { type AppCloud, openCloud } from '@/testing/openCloud';
import { incrementCachedOvraPoints, Operation } from './incrementCachedOvraPoints';
import { incrementOvraPoints } from './pointsCacheUpdates';

const userId = 'demo';
const today = getStartOfDate();

/** All that shows the points of a day. */
const figures = (day: Date) => [
  pointsOfDay.optionsFor({ userId, date: day }),
  pointsOfWeek.optionsFor({ userId, date: day }),
  totalPoints.optionsFor(userId),
];
const daily = (day: Date) => leaderboardQuery('circle-quiet', SortType.Daily, day);
const average = averagePoints.optionsFor(userId);

/**
 * Rounds to three decimals so that floating point remainders don't count as differences. Adding 0
 * turns -0 into 0, because `toEqual` tells the two apart. The data must not be undefined itself,
 * as `JSON.parse` would throw.
 */
const rounded = (data: unknown) =>
  JSON.parse(JSON.stringify(data), (_, value) =>
    typeof value === 'number' ? Math.round(value * 1000) / 1000 + 0 : value,
  );

/**
 * Every saved record gets the id `new`, by which the first test removes it again.
 */
const recordOf = (cloud: AppCloud) => ({
  id: 'new',
  accountId: CONSUMER_ACCOUNT_ID,
  patientId: cloud.data.patients.where({ userId, accountId: CONSUMER_ACCOUNT_ID })[0]?.id ?? '',
});
/**
 * The length is in hours whatever the pillar's own unit is: 0.75 gives a start 45 minutes before
 * the end.
 */
const lasting = (type: ProcedureType, hours: number) => (cloud: AppCloud, end: Date) =>
  cloud.data.procedures.put({
    ...recordOf(cloud),
    code: { coding: [codingForProcedureType(type)] },
    performedPeriod: { start: addMinutes(end, -60 * hours).toISOString(), end: end.toISOString() },
  });
const servings = (value: number) => (cloud: AppCloud, end: Date) =>
  cloud.data.observations.put({
    ...recordOf(cloud),
    code: { coding: [codingForObservationType(ObservationType.Nutrition)] },
    effectiveDateTime: end.toISOString(),
    valueQuantity: { value },
  });

// The amount is in the pillar's unit, and the third column must save just as much: 45 minutes of
// activity are 0.75 hours, 10 mindful minutes are 1 / 6 hour.
test.each([
  [PillarTypes.Activity, 45, lasting(ProcedureType.Activity, 0.75)],
  [PillarTypes.Mindful, 10, lasting(ProcedureType.Mindful, 1 / 6)],
  [PillarTypes.Sleep, 0.5, lasting(ProcedureType.Sleep, 0.5)],
  [PillarTypes.Nutrition, 2, servings(2)],
])(
  'the points of %s show at once as the server counts them, also for an earlier day and after a deletion',
  async (pillar, amount, save) => {
    const cloud = await openCloud();
    const client = createClient();
    await client.query({ query: MyCirclesQueryDocument, variables: { userId } });
    for (const day of [today, subDays(today, 3)]) {
      const shown = [...figures(day), daily(day)];
      // Keeps the order of the members, so a member who should have moved up or down makes the
      // comparison fail as well.
      const ranking = () =>
        client
          .readQuery(daily(day))
          ?.circle?.membersConnection?.edges.map(({ node }) => [node.userId, parseOvraPoints(node)]);
      const cached = () => [...figures(day).map((figure) => client.readQuery<unknown>(figure)), ranking()];
      // Without `network-only`, Apollo could answer from the cache, and the changed figures would
      // be compared with themselves.
      const load = () =>
        Promise.all(shown.map((figure) => client.query<unknown>({ ...figure, fetchPolicy: 'network-only' })));
      // Noon keeps the whole entry within the day, as the longest one starts 45 minutes earlier.
      const end = addHours(day, 12);
      await load();
      const before = rounded(cached());

      // The cloud has the entry now, but nothing is loaded until `after` is taken. So `after`
      // holds only what the cache update made of the old figures.
      save(cloud, end);
      incrementOvraPoints(amount, pillar, client, localISOString(end));
      const after = rounded(cached());
      expect(after).not.toEqual(before);
      await load();
      expect(after).toEqual(rounded(cached()));

      // Each row saved one of the two kinds, and both are removed here so that the steps fit all
      // rows.
      cloud.data.procedures.remove('new');
      cloud.data.observations.remove('new');
      incrementOvraPoints(-amount, pillar, client, localISOString(end));
      expect(rounded(cached())).toEqual(before);
    }
  },
);

test('without cached points an entry starts from zero, and a removal takes only the pillar below zero', async () => {
  await openCloud();
  const { cache } = createClient();
  const points = () =>
    pointsOfDay.read(cache, { userId, date: today })?.ovrapointsForUser?.edges.flatMap(({ node }) => {
      // Nodes whose values all round to zero are left out, so the expected lists name only what
      // has changed.
      const values = node.values?.map(({ value }) => Math.round(value ?? 0)) ?? [];
      return values.some(Boolean) ? [[node.code, ...values]] : [];
    });
  // 30 minutes at 200 / 3 points each make 2000.
  incrementOvraPoints(30, PillarTypes.Activity, cache);
  expect(points()).toEqual([
    ['All', 2000],
    ['activity', 2000, 30],
  ]);
  expect(cache.readQuery(average)?.rollingAverageOvrapointsForUser?.average).toBeCloseTo(66.67);
  // 45 minutes take away 3000 points. The sum stops at 0 and drops out of the list, while activity
  // goes on to 2000 - 3000 = -1000 points and 30 - 45 = -15 minutes.
  incrementOvraPoints(-45, PillarTypes.Activity, cache);
  expect(points()).toEqual([['activity', -1000, -15]]);
  // Fasting has 0 points per unit in `incrementOvraPoints`, so the points are given directly. The
  // sum starts from 0 and not from activity's -1000, which makes it 1600 instead of 600. Both the
  // measure of 15.7 and its milestones show as 16.
  incrementCachedOvraPoints({ proxy: cache, userId, value: 1600, type: PillarTypes.Fasting, measurementDelta: 15.7 });
  expect(points()).toEqual([
    ['All', 1600],
    ['fasting', 1600, 16, 16],
    ['activity', -1000, -15],
  ]);
});

test('an entry is added to the points that only the leaderboards have loaded', async () => {
  await openCloud();
  const client = createClient();
  const boards = leaderboardSortTypes().map((sortType) => leaderboardQuery('circle-quiet', sortType));
  await Promise.all([
    client.query({ query: MyCirclesQueryDocument, variables: { userId } }),
    ...boards.map((board) => client.query(board)),
  ]);
  const points = () => Object.values(pointsInLeaderboards(client.cache, userId, today));
  const before = points();
  incrementOvraPoints(3, PillarTypes.Nutrition, client);
  // Three servings at 400 points are 1200. The third figure grows by a thirtieth of that, which is
  // 40.
  expect(rounded(points())).toEqual(rounded([1200, 1200, 40, 1200].map((more, index) => more + (before[index] ?? 0))));
});

test('a change that is taken back leaves all points as they were, also where a sum has stopped at zero', async () => {
  await openCloud();
  const { cache } = createClient();
  const shown = () => rounded([...figures(today), average].map((figure) => cache.readQuery<unknown>(figure)));
  incrementOvraPoints(1, PillarTypes.Nutrition, cache);
  // One serving gave 400 points, and this takes 1000, so the day's sum stops at 0. Taking 1200
  // more leaves it there, and an undo that just added 1200 would end at 1200 instead of 0.
  incrementOvraPoints(-10, PillarTypes.Mindful, cache, undefined, Operation.OnlyDaily);
  const before = shown();
  const undo = incrementOvraPoints(-3, PillarTypes.Nutrition, cache);
  expect(shown()).not.toEqual(before);
  undo();
  expect(shown()).toEqual(before);
});

test('a change that fails because the user has signed out leaves nothing in the emptied cache', async () => {
  const cloud = await openCloud();
  const { cache } = createClient();
  const undo = incrementOvraPoints(1, PillarTypes.Nutrition, cache);
  // The order matters: the change is made while signed in, the cache is emptied, and only then
  // does the undo run. It must not write the old points back.
  cloud.closeSession();
  await cache.reset();
  undo();
  expect(cache.extract()).toEqual({});
});

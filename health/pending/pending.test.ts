/*
 * Tests how saved and deleted entries reach the points of a day and the list of pending entries. A
 * table first checks which days an entry affects. The other tests render the hooks together
 * against a test cloud, whose responses can be held back or made to fail and whose requests can be
 * counted. Points are read from the cache, so a response shows only after the fetcher has written
 * it.
 */
import { act, waitFor } from '@testing-library/react';
import { addHours } from 'date-fns/addHours';
import { subDays } from 'date-fns/subDays';
import { pointsOfDay } from '@/common/people';
import { Feature, overrideFeature } from '@/core/features';
import { getStartOfDate, localISOString } from '@/core/format';
import { getAuthUserId } from '@/core/store';
import { codingForObservationType, ObservationType, PillarTypes } from '@/graphql/coding';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import { callsTo } from '@/platform/services/serviceCalls';
import { type AppCloud, openCloud, openHook, settled } from '@/testing';
import {
  useAddResourceToMutationCache,
  useDeleteResourceInMutationCache,
  usePendingLocalResourcesFromMutationCache,
} from './mutationCacheHooks';
import { dayKey, getDatesForResource } from './resourceDates';

const midnight = getStartOfDate();
/**
 * Hours are counted from today's midnight, and negative ones lie before it: at(-30) falls two days
 * ago.
 */
const at = (hours: number) => localISOString(addHours(midnight, hours));
const daysAgo = (...days: number[]) => days.map((count) => dayKey(subDays(midnight, count)));

// The hike touches ten days, 9 to 0 days ago, of which the last seven remain. A fast that ends
// exactly at midnight still counts the day that begins then. Without an end, just the day of the
// start counts, even for a fast that is still running.
test.each([
  ['an activity over midnight', { performedPeriod: { start: at(-1), end: at(1) } }, [1, 0]],
  ['an activity without an end', { performedPeriod: { start: at(-1) } }, [1]],
  [
    'a hike of ten days',
    { performedPeriod: { start: localISOString(subDays(midnight, 9)), end: at(1) } },
    [6, 5, 4, 3, 2, 1, 0],
  ],
  ['a serving', { effectiveDateTime: at(12) }, [0]],
  ['a fast of ten days', { start: localISOString(subDays(midnight, 9)), end: at(0) }, [6, 5, 4, 3, 2, 1, 0]],
  ['a running fast', { start: at(-30) }, [2]],
  ['no date at all', {}, []],
])('%s affects the points of its last seven days', (_, resource, expected) =>
  expect(getDatesForResource(resource)).toEqual(daysAgo(...expected)),
);

/**
 * The test cloud counts 400 points for each unit of the quantity, as the sums below show.
 */
const serving = (id: string) => ({
  id,
  code: { coding: [codingForObservationType(ObservationType.Nutrition)] },
  effectiveDateTime: at(0),
  valueQuantity: { value: 1 },
});

async function open(refetches: boolean, cloud?: AppCloud) {
  await overrideFeature(Feature.refetchVPAfterMutations, refetches);
  const opened = await openHook(
    () => ({
      addServing: useAddResourceToMutationCache(PillarTypes.Nutrition),
      removeServing: useDeleteResourceInMutationCache(PillarTypes.Nutrition),
      addActivity: useAddResourceToMutationCache(PillarTypes.Activity),
      removeActivity: useDeleteResourceInMutationCache(PillarTypes.Activity),
      pending: usePendingLocalResourcesFromMutationCache(PillarTypes.Activity),
    }),
    { cloud: cloud ?? (await openCloud()) },
  );
  const today = pointsOfDay.optionsFor({ userId: getAuthUserId(), date: new Date() });
  // Puts today's points into the cache before the test starts. The request is then cleared, so
  // that a test counts just its own.
  await opened.client.query(today);
  opened.cloud.clear();
  const points = () => opened.client.readQuery(today)?.ovrapointsForUser?.edges[0]?.node.values?.[0]?.value ?? 0;
  const requests = () => opened.cloud.requests(/GetOvraPointsForUserQuery/);
  return { ...opened, points, requests };
}

test('the points count entries that the server does not have yet, by the response to the latest request', async () => {
  const { cloud, result, points, requests } = await open(true);
  const before = points();
  const respond = cloud.hold('GetOvraPointsForUserQuery');
  // Both requests start in the same millisecond, and the response to the first arrives last.
  result.current.addServing(serving('a'));
  result.current.addServing(serving('b'));
  // The second request names both servings, so it yields 2 × 400 points.
  await waitFor(() => expect(points()).toBe(before + 800));
  respond();
  await settled();
  // The late response knows only the first serving and would lower the gain to 400. It is dropped
  // because a later request for the day has begun.
  expect(points()).toBe(before + 800);

  result.current.addServing({ ...serving('b'), valueQuantity: { value: 3 } });
  // The edited serving replaces its former version: 1 + 3 units give 1600 points. If both versions
  // counted, it would be 2000.
  await waitFor(() => expect(points()).toBe(before + 1600));
  result.current.removeServing('a', [at(0)]);
  await waitFor(() => expect(points()).toBe(before + 1200));
  // Two additions, an edit and a deletion, each with one request because a serving affects a
  // single day.
  expect(requests()).toHaveLength(4);

  cloud.mode('500', { match: 'GetOvraPointsForUserQuery' });
  result.current.removeServing('b', [at(0)]);
  // The hooks don't return the promise of the request, so the report to the crash reporter is the
  // sign that it has failed. The cached points then stay as they were.
  await waitFor(() => expect(callsTo('crashReporter', 'notify')).not.toEqual([]));
  expect(points()).toBe(before + 1200);
});

test('the points of exactly the days of an entry are read again, also when it is deleted', async () => {
  const { cloud, result, requests } = await open(true);
  const days = () => requests().map(({ body }) => /"date":"([^"]+)"/.exec(JSON.stringify(body))?.[1]);
  const start = localISOString(subDays(midnight, 2));
  // Runs from midnight two days ago until one o'clock yesterday, so today must not be requested.
  const performedPeriod = { start, end: localISOString(addHours(subDays(midnight, 1), 1)) };
  for (const change of [
    () => result.current.addActivity({ id: 'night', performedPeriod }),
    () => result.current.removeActivity('night', [performedPeriod.start, performedPeriod.end]),
  ]) {
    // Without this, the days of the deletion would be compared together with those of the
    // addition.
    cloud.clear();
    act(change);
    await settled();
    expect(days()).toEqual(daysAgo(2, 1));
  }
});

test('a saved entry waits for its history list until it is deleted, and an optimistic one is never recorded', async () => {
  const { result, requests } = await open(false);
  const saved = (id: string): FullProcedureFragment => ({
    __typename: 'Procedure',
    id,
    resourceType: 'Procedure',
    status: null,
    code: null,
    performedPeriod: { __typename: 'Period', start: at(0), end: at(1) },
  });
  act(() => {
    // The optimistic id is passed both as the sent and as the saved entry, and is turned down in
    // both places.
    for (const id of ['optimistic_procedure_id7', 'walk', 'run']) result.current.addActivity({ id }, saved(id));
  });
  await waitFor(() => expect(result.current.pending.map(({ id }) => id)).toEqual(['walk', 'run']));
  act(() => result.current.removeActivity('walk', [at(0), at(1)]));
  await waitFor(() => expect(result.current.pending.map(({ id }) => id)).toEqual(['run']));
  // With the feature off nothing is requested, although the fetcher has recorded the entries.
  expect(requests()).toEqual([]);
});

test("a user's entries are not counted for the next user", async () => {
  const { cloud, result, requests } = await open(true);
  const { addServing } = result.current;
  addServing(serving('first'));
  act(() => void cloud.openSession('jonas'));
  // The callback changes along with its fetcher, so a new function shows that the next session has
  // its own.
  await waitFor(() => expect(result.current.addServing).not.toBe(addServing));
  cloud.clear();
  // Has to be read from the result again, because the function kept above still belongs to the
  // first user's fetcher.
  result.current.addServing(serving('second'));
  await waitFor(() => expect(requests()).toHaveLength(1));
  expect(JSON.stringify(requests()[0]?.body)).not.toContain('first');
});

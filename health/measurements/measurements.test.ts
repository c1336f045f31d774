/** @jest-environment node */

import type { ApolloClient } from '@apollo/client';
import axios from 'axios';
import { getAuthUserId } from '@/core/store';
import { createClient } from '@/graphql/client';
import { codeForObservationType, codeWithSystemForObservationType, ObservationType } from '@/graphql/coding';
import { ovraData } from '@/graphql/profile';
import { type AppCloud, openCloud } from '@/testing/openCloud';
import { dateHistogram } from '../observations/dateHistogramCache';
import { addObservationToCache, observationsByDate, observationsByType } from '../observations/observationCache';
import { goalIn, lastGoal, mutationCreateGoal } from './goals';
import { getMutationCreateObservationVariables, kgValue } from './measurementInput';
import { CreateObservationMutationDocument } from './measurements.generated';
import { createImageUploadUrl, mutationDeleteObservation } from './mutations';

/**
 * Both are replaced before each test, and the helpers below use the current client.
 */
let cloud: AppCloud;
let client: ApolloClient;
beforeEach(async () => {
  cloud = await openCloud();
  client = createClient();
});

/** Everything that shows the measurement. */
async function readAll(type: 'weight' | 'heartRate', fetchPolicy: 'cache-first' | 'network-only' = 'cache-first') {
  // The histograms are keyed by the plain code, the two lists by the code with its system.
  const coding = codeForObservationType(type);
  const key = codeWithSystemForObservationType(type);
  // Under `cache-first`, a query whose result is cached sends no request. The tests rely on this
  // to see what a mutation did to the cache; `network-only` shows the server's view instead.
  const [profile, byType, byDate, minutes, days] = await Promise.all([
    client.query({ ...ovraData.optionsFor(getAuthUserId()), fetchPolicy }),
    client.query({ ...observationsByType.optionsFor(key), fetchPolicy }),
    client.query({ ...observationsByDate.optionsFor(key), fetchPolicy }),
    client.query({ ...dateHistogram.optionsFor({ coding, interval: 'minute' }), fetchPolicy }),
    client.query({ ...dateHistogram.optionsFor({ coding, interval: 'day' }), fetchPolicy }),
  ]);
  return {
    profile: profile.data?.user?.patient?.[type]?.edges,
    byType: byType.data?.patient?.observationsConnection?.edges,
    byDate: byDate.data?.patient?.observationsConnection?.edges,
    minutes: minutes.data?.observationDateHistogram?.aggregations,
    days: days.data?.observationDateHistogram?.aggregations,
  };
}

const create = (type: ObservationType, value: number) =>
  client.mutate({
    mutation: CreateObservationMutationDocument,
    variables: getMutationCreateObservationVariables({ observationType: type, value }),
    update: addObservationToCache,
  });

test('a new weight shows everywhere after one request, just as the server returns it later', async () => {
  const before = await readAll('weight');
  // Forgets the requests of the first read, so that the count below starts at the mutation.
  cloud.clear();
  const { data } = await create(ObservationType.Weight, kgValue('lb', 150));
  const added = await readAll('weight');
  // The one request is the mutation itself, so the second read came wholly from the cache.
  expect(cloud.requests()).toHaveLength(1);
  // 150 lb × 0.45359237 is about 68.04 kg.
  expect(added.profile?.[0]?.node.valueQuantity).toMatchObject({ value: expect.closeTo(68.04, 2), unit: 'kg' });
  expect(added.byType).toHaveLength((before.byType?.length ?? 0) + 1);
  // A day can hold several values, so they are flattened before they are counted against the list.
  expect(added.days?.flatMap(({ values }) => values)).toHaveLength((before.byType?.length ?? 0) + 1);
  expect(await readAll('weight', 'network-only')).toEqual(added);

  cloud.clear();
  const observation = data?.createObservation;
  if (!observation) throw new Error('The weight was not stored');
  // Not awaited yet, so that the next read shows whether the weight leaves the cache without
  // waiting for the caller.
  const deleted = mutationDeleteObservation(observation, client);
  expect(await readAll('weight')).toEqual(before);
  await deleted;
  // The server's answer must not bring the weight back or remove a second one.
  expect(await readAll('weight')).toEqual(before);
  expect(cloud.requests()).toHaveLength(1);
});

test('a new heart rate is listed once, although the profile and the list by type share a cache entry', async () => {
  const before = await readAll('heartRate');
  const { data } = await create(ObservationType.HeartRate, 58);
  const { profile, byType, byDate } = await readAll('heartRate');
  const count = (before.byType?.length ?? 0) + 1;
  // An entry that was updated once for the profile and again for the list would be one item too
  // long.
  expect([profile, byType, byDate].map((list) => list?.length)).toEqual([count, count, count]);
  if (data?.createObservation) await mutationDeleteObservation(data.createObservation, client);
  expect(await readAll('heartRate')).toEqual(before);
});

test('a weight that is deleted twice at once takes no equal one from the graphs', async () => {
  const { data } = await create(ObservationType.Weight, 71);
  // An equal twin: the graphs hold bare values without ids, so a second removal of 71 could take
  // this one.
  await create(ObservationType.Weight, 71);
  await readAll('weight');
  const observation = data?.createObservation;
  if (!observation) throw new Error('The weight was not stored');
  await Promise.all([mutationDeleteObservation(observation, client), mutationDeleteObservation(observation, client)]);
  const { minutes, days } = await readAll('weight');
  // The cached graphs must match what the server still holds, which includes the twin.
  expect(await readAll('weight', 'network-only')).toMatchObject({ minutes, days });
});

test('an observation that the server refuses to delete stays', async () => {
  const before = await readAll('weight');
  const observation = before.byDate?.[0]?.node;
  if (!observation) throw new Error('The demo user has no weight');
  // Makes the server answer that nothing was deleted.
  jest.spyOn(cloud.data.observations, 'remove').mockReturnValue(false);
  await expect(mutationDeleteObservation(observation, client)).rejects.toThrow('refused');
  // The observation must be back in every list and graph after the rejection.
  expect(await readAll('weight')).toEqual(before);
});

test('a new goal becomes the latest of its measure', async () => {
  const measure = codeForObservationType(ObservationType.Weight);
  // Loads the entry first, because `addGoalToCache` adds the goal to a patient that is already
  // cached.
  await lastGoal.reload(client, measure);
  await mutationCreateGoal(ObservationType.Weight, 'lb', 140, new Date(), client);
  // Read straight from the cache, without a request: 140 lb is about 63.5 kg.
  expect(goalIn(lastGoal.read(client.cache, measure))?.target?.detailQuantity).toMatchObject({
    value: expect.closeTo(63.5, 2),
    unit: 'kg',
  });
});

test('an image can be uploaded to its own URL', async () => {
  const { data } = await createImageUploadUrl({ imageType: 'JPEG' }, client);
  const { uploadUrl, permanentUrl } = data?.imageUploadUrl ?? {};
  await axios.put(String(uploadUrl), 'picture');
  // The picture is written to one URL and read back from the other.
  expect((await axios.get(String(permanentUrl))).data).toBe('picture');
});

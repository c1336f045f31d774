/*
 * Tests how entries are created, changed and deleted against a fake cloud, with a day list and a
 * graph open side by side. `open` fills the cloud, waits for both queries and returns hooks that
 * share one Apollo client, so a test can check that a change reaches both views. Cloud modes such
 * as `500`, `lost` and `offline` make requests fail in different ways, and the logged requests
 * tell whether a week was loaded again.
 */
import { useApolloClient } from '@apollo/client/react';
import { act, waitFor } from '@testing-library/react';
import { addMinutes } from 'date-fns/addMinutes';
import { startOfDay } from 'date-fns/startOfDay';
import { subWeeks } from 'date-fns/subWeeks';
import { useState } from 'react';
import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import { localISOString } from '@/core/format';
import { getPillarWeekEndDate, getPillarWeekStartDate } from '@/core/pillars';
import { CODE_SYSTEMS, codingForObservationType, ObservationType, PillarTypes } from '@/graphql/coding';
import {
  useAddResourceToMutationCache,
  useDeleteResourceInMutationCache,
  usePendingLocalResourcesFromMutationCache,
  useVPFetcher,
} from '@/health';
import { callsTo } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, openCloud, openHook, settled } from '@/testing';
import { useCreateNutritionObservation, useCreateTodayNutritionObservation } from './createNutritionObservation';
import { deleteNutritionEntry } from './deleteNutritionEntry';
import { useObservationHistory } from './observationHistory';
import { mutationUpdateObservation } from './updateNutritionObservation';

/**
 * Read once, so that entries, weeks and expectations all derive from the same moment.
 */
const now = new Date();
const lastWeek = subWeeks(now, 1);
const weekOf = (date: Date) => ({ startDate: getPillarWeekStartDate(date), endDate: getPillarWeekEndDate(date) });
const fruits = { system: CODE_SYSTEMS.food.system, code: 'food-1', display: 'Fruits' };

/**
 * Replaces the observations of the demo patient with `count` servings, one minute apart from the
 * start of the week. The different times give them a fixed order: of two servings, `serving-1` is
 * the later one and is listed first. Even the last of 250 is just 249 minutes after the start,
 * well within the week.
 */
function serve(cloud: AppCloud, count: number, start = weekOf(now).startDate) {
  const patientId = cloud.data.patients.where({ userId: 'demo', accountId: CONSUMER_ACCOUNT_ID })[0]?.id ?? '';
  for (const { id } of cloud.data.observations.where({ patientId })) cloud.data.observations.remove(id);
  for (let index = 0; index < count; index += 1)
    cloud.data.observations.put({
      id: `serving-${index}`,
      accountId: CONSUMER_ACCOUNT_ID,
      patientId,
      resourceType: 'Observation',
      code: { coding: [fruits, codingForObservationType(ObservationType.Nutrition)] },
      effectiveDateTime: addMinutes(start, index).toISOString(),
      valueQuantity: { value: 1 },
    });
}

/** Opens a day's list and a graph. Each can show a different week. */
async function open({ servings = 0, day = now }: { servings?: number; day?: Date } = {}) {
  const cloud = await openCloud();
  serve(cloud, servings);
  // Clears the log after the setup, so that `weekRequests` counts what the hooks ask for.
  cloud.clear();
  const opened = await openHook(
    () => {
      // `showDay` moves the list alone. The graph stays at the week of `day`, and becomes primary
      // as soon as the two weeks differ.
      const [shownDay, showDay] = useState(day);
      const pillarType = PillarTypes.Nutrition;
      const [list, isListExhausted] = useObservationHistory({ pillarType, ...weekOf(shownDay), primary: true });
      const [graph, isGraphExhausted] = useObservationHistory({
        pillarType,
        ...weekOf(day),
        primary: weekOf(day).startDate.getTime() !== weekOf(shownDay).startDate.getTime(),
      });
      return {
        showDay,
        list,
        graph,
        isExhausted: [isListExhausted, isGraphExhausted],
        create: useCreateNutritionObservation(),
        createToday: useCreateTodayNutritionObservation(),
        addResource: useAddResourceToMutationCache(pillarType),
        deleteResource: useDeleteResourceInMutationCache(pillarType),
        pending: usePendingLocalResourcesFromMutationCache(pillarType),
        fetcher: useVPFetcher(),
        client: useApolloClient(),
      };
    },
    { cloud },
  );
  const { result } = opened;
  // Both queries must have reached their last page, or a test would compare lists that are still
  // growing.
  await waitFor(() => expect(result.current.isExhausted).toEqual([true, true]));
  // The list comes first and the graph second, in each expectation on `ids()`.
  const ids = () => [result.current.list, result.current.graph].map(({ data }) => data.map(({ id }) => id));
  return { cloud, result, ids, weekRequests: () => cloud.requests('GetObservationsRangeQuery') };
}

test('a week of 250 servings is loaded once for the day list and the graph, in three requests', async () => {
  const { ids, weekRequests } = await open({ servings: 250 });
  // The sets count distinct ids, so each view must have received all 250 servings.
  expect(ids().map((list) => new Set(list).size)).toEqual([250, 250]);
  // If the list and the graph each loaded the week, there would be six requests.
  expect(weekRequests()).toHaveLength(3);
});

test('a new serving shows at once in both places, and is taken back when it cannot be saved', async () => {
  const { cloud, result, ids, weekRequests } = await open({ servings: 1 });
  cloud.clear();
  // The delay leaves time to see the optimistic entry before the real one replaces it.
  cloud.mode('slow', { match: 'CreateObservationMutation', delay: 100 });
  const saved = result.current.create(1, now, fruits);
  const optimistic = ['serving-0', expect.stringContaining('optimistic')];
  await waitFor(() => expect(ids()).toEqual([optimistic, optimistic]));
  // The fetcher must not have the entry while it is merely optimistic. It gets it below, with the
  // id from the server.
  expect(result.current.fetcher.observations).toEqual([]);
  await saved;
  const stored = cloud.data.observations.all().at(-1);
  await waitFor(() => expect(ids()[1]).toEqual(['serving-0', stored?.id]));
  // The food is the first coding and the general one the second. Other tests read the food from
  // the first place.
  expect(stored).toMatchObject({
    code: { coding: [fruits, CODE_SYSTEMS.food] },
    effectiveDateTime: localISOString(now),
    valueQuantity: { value: 1, unit: 'arbitrary unit', code: "[arb'U]" },
  });
  expect(stored).not.toHaveProperty('status');
  expect(result.current.fetcher.observations.map(({ id }) => id)).toEqual([stored?.id]);
  // The cached week was updated in place, without loading it again.
  expect(weekRequests()).toEqual([]);

  cloud.mode('500', { match: 'CreateObservationMutation' });
  // Unlike `create`, this one reports a failure with an alert, so the test looks for the dialog
  // instead of a rejection.
  void result.current.createToday(2);
  await waitFor(() => expect(shownDialogs).toMatchObject([{ title: 'Error Adding Nutrition' }]));
  await waitFor(() => expect(new Set(ids()[0])).toEqual(new Set(['serving-0', stored?.id])));
});

test('a serving whose response was lost is not reported as failed, so nobody adds it twice', async () => {
  const { cloud, result, ids } = await open();
  // At the start of the day, all three attempts have the same time, food and amount. Their content
  // cannot tell them apart, so finding an equal entry does not prove that the latest attempt was
  // stored.
  const today = startOfDay(now);
  await result.current.create(1, today, fruits);
  // Here the server stores the entry but its response does not arrive. The call must still
  // resolve, because the week then has one more equal entry than before.
  cloud.mode('lost', { match: 'CreateObservationMutation', times: 1 });
  await result.current.create(1, today, fruits);
  await waitFor(() => expect(new Set(ids()[0]).size).toBe(2));

  // An equal serving is there already, but this one was never stored.
  cloud.mode('500', { match: 'CreateObservationMutation' });
  await expect(result.current.create(1, today, fruits)).rejects.toThrow();
  await waitFor(() => expect(ids()[0]).toHaveLength(2));
});

test('a serving that the week already lists when the response arrives is not counted twice', async () => {
  const { cloud, result, ids } = await open();
  // Holds back the response, while the server stores the entry as usual. The refetch below
  // therefore lists it before the mutation is done.
  const respond = cloud.hold('CreateObservationMutation');
  const saved = result.current.create(1, now, fruits);
  await waitFor(() => expect(cloud.data.observations.all().at(-1)?.code?.coding?.[0]).toMatchObject(fruits));
  await result.current.client.refetchQueries({ include: 'active' });
  respond();
  await saved;
  // One id, although the entry came both from the refetch and from the response.
  await waitFor(() => expect(ids()[0]).toEqual([cloud.data.observations.all().at(-1)?.id]));
});

test('a serving of a week that is not cached yet waits, and is put into that week only', async () => {
  const { cloud, result, ids } = await open({ day: lastWeek });
  // The list and the graph both show last week, so there is no cached list of this week to add the
  // entry to.
  await act(() => result.current.create(1, now, fruits));
  const id = cloud.data.observations.all().at(-1)?.id ?? '';
  expect(result.current.pending).toMatchObject([{ id }]);
  expect(ids()).toEqual([[], []]);
  // The server may need a while to list it.
  cloud.data.observations.remove(id);
  act(() => result.current.showDay(now));
  // Once this week is loaded, the waiting entry is put into its list, although the server's answer
  // lacks it. The graph still shows last week and stays empty.
  await waitFor(() => expect(result.current.pending).toEqual([]));
  expect(ids()).toEqual([[id], []]);
});

test('a changed serving counts only when the server has stored it', async () => {
  const { cloud, result } = await open({ servings: 1 });
  const { client, addResource, fetcher } = result.current;
  const [serving] = result.current.list.data;
  if (!serving) throw new Error('There is no serving');
  const change = () => mutationUpdateObservation(serving, 2.5, client, addResource);
  // After this failure the server still has the old value, so the change must reject and the
  // fetcher must not hear of it.
  cloud.mode('500', { match: 'UpdateObservationMutation', times: 1 });
  await expect(change()).rejects.toThrow();
  expect(fetcher.observations).toEqual([]);

  cloud.mode('lost', { match: 'UpdateObservationMutation', times: 1 });
  // The response is lost but the new value is stored, so the change resolves and reaches the
  // fetcher and the graph.
  await change();
  expect(fetcher.observations).toMatchObject([{ id: 'serving-0', valueQuantity: { value: 2.5 } }]);
  await waitFor(() => expect(result.current.graph.data[0]?.valueQuantity?.value).toBe(2.5));
});

test('a deleted serving leaves both lists, and comes back with an alert when the server refuses', async () => {
  const { cloud, result, ids, weekRequests } = await open({ servings: 2 });
  const { client, deleteResource } = result.current;
  // The index refers to the list at the time of the call, with the latest entry first. The first
  // `remove(0)` deletes `serving-1`, the second one `serving-0`.
  const remove = (index: number) => {
    const entry = result.current.list.data[index];
    if (!entry) throw new Error('There is no such serving');
    return deleteNutritionEntry(entry, client, deleteResource);
  };
  cloud.clear();
  await expect(remove(0)).resolves.toBe(true);
  await waitFor(() => expect(ids()).toEqual([['serving-0'], ['serving-0']]));
  expect(callsTo('productAnalytics', 'track').filter(([event]) => event === 'Pillar Item Deleted')).toHaveLength(1);
  expect(weekRequests()).toEqual([]);

  // The cloud can no longer remove anything, which makes the server refuse the deletion.
  jest.spyOn(cloud.data.observations, 'remove').mockReturnValue(false);
  const removed = remove(0);
  await waitFor(() => expect(shownDialogs).toMatchObject([{ title: 'Error Deleting' }]));
  // The deletion resolves after the alert is closed, so the test has to press the button first.
  shownDialogs[0]?.press('OK');
  await expect(removed).resolves.toBe(false);
  // Still the one event of the first deletion, since a refused one is not tracked.
  expect(callsTo('productAnalytics', 'track').filter(([event]) => event === 'Pillar Item Deleted')).toHaveLength(1);
  // The week is loaded once more, to see whether the entry is gone after all.
  await waitFor(() => expect(weekRequests()).toHaveLength(1));
});

test('offline, a week that was loaded before stays', async () => {
  const { cloud, result, ids } = await open({ servings: 2 });
  cloud.mode('offline');
  act(() => result.current.showDay(lastWeek));
  // A `retry` means that last week could not be loaded, so the failure has happened before the
  // test goes back.
  await waitFor(() => expect(result.current.list.retry).toBeDefined());
  act(() => result.current.showDay(now));
  await waitFor(() => expect(ids()[0]).toHaveLength(2));
  // Waits for work that is still under way, so that a late failure which empties the lists would
  // be noticed.
  await settled();
  expect(ids()).toEqual([
    ['serving-1', 'serving-0'],
    ['serving-1', 'serving-0'],
  ]);
});

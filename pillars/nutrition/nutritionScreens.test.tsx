/*
 * Uses the nutrition screen and the edit screen as a user would, against a fake cloud, and checks
 * rows, totals, points, dialogs and stored observations. `open` serves the given entries, waits
 * until the day and the graph are loaded and clears the request log, so that later counts cover
 * what the test itself does. `edit` builds on it and opens the first row. After a press, tests
 * wait for the result, and call `passTapGuard` before they press again.
 */
import type { ApolloClient } from '@apollo/client';
import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import { subWeeks } from 'date-fns/subWeeks';
import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import { asRecord } from '@/core/validation/untrustedData';
import { codingForObservationType, LOINC_NUTRITION_SYSTEM, ObservationType } from '@/graphql/coding';
import { setDeviceLocale } from '@/platform/device/locale.fake';
import { storage } from '@/platform/device/storage.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, currentRouteName, openCloud, openScreens, passTapGuard, settled } from '@/testing';
import { toFhirObservationResource } from '@/track-tile';
import { EditNutritionScreenRouteMap, NutritionPillarRouteMap } from '../routeMaps';
import { editNutritionRouteName, nutritionPillarRoute, nutritionPillarRouteName } from '../routes';
// Compiled here, because a first compilation can take longer than a test waits.
import './NutritionEditScreen';
import './NutritionPillarScreen';

/**
 * Entries served at the start of today are older than one added during a test, so the new one is
 * listed first.
 */
const today = startOfDay(new Date());
const fruits = { system: LOINC_NUTRITION_SYSTEM, code: 'food-1', display: 'Fruits' };

type Serving = { id: string; value: number; day?: Date; food?: typeof fruits };

/**
 * Leaves the demo patient with exactly these entries. The food is the first coding and the general
 * nutrition coding the second, as in entries that the app creates.
 */
function serve(cloud: AppCloud, servings: Serving[]) {
  const patientId = cloud.data.patients.where({ userId: 'demo', accountId: CONSUMER_ACCOUNT_ID })[0]?.id ?? '';
  for (const { id } of cloud.data.observations.where({ patientId })) cloud.data.observations.remove(id);
  for (const { id, value, day = today, food = fruits } of servings)
    cloud.data.observations.put({
      id,
      accountId: CONSUMER_ACCOUNT_ID,
      patientId,
      resourceType: 'Observation',
      code: { coding: [food, codingForObservationType(ObservationType.Nutrition)] },
      effectiveDateTime: day.toISOString(),
      valueQuantity: { value },
    });
}

async function openWith(servings: Serving[]) {
  const cloud = await openCloud();
  serve(cloud, servings);
  return cloud;
}

/**
 * Takes entries, or a cloud that the test has already prepared. Without a reference date the
 * screen opens at today.
 */
async function open(servings: Serving[] | AppCloud, referenceDate?: Date) {
  const cloud = Array.isArray(servings) ? await openWith(servings) : servings;
  const routeMaps = [NutritionPillarRouteMap, EditNutritionScreenRouteMap];
  const opened = await openScreens(routeMaps, nutritionPillarRoute({ referenceDate }), { cloud });
  // The tiles, the graph and the day list load separately, so each has to be awaited.
  await screen.findByLabelText('Quick Add Fruits');
  await waitFor(() => expect(screen.queryByTestId('pillar-history-loader')).toBeNull());
  await waitFor(() => expect(screen.queryByTestId('item-list-loader')).toBeNull());
  cloud.clear();
  return opened;
}

/** All cached points: of the day, the week, all time and the average. */
function pointsIn(client: ApolloClient) {
  // Apollo keeps a query's field under its name and arguments, so the points are found by a
  // pattern instead of an exact key.
  const cached = asRecord(asRecord(client.cache.extract())?.ROOT_QUERY) ?? {};
  const points = Object.entries(cached).filter(([field]) => /ovrapoints/i.test(field));
  // Rounding hides tiny floating-point differences that can remain after points are added and
  // taken back. Otherwise 2.0000000001 would count as a change from 2.
  return JSON.stringify(points, (_, value) => (typeof value === 'number' ? Math.round(value) : value));
}

/**
 * Waits until the latest stored observation is a new one and not the served `a`, and until the
 * cache has it under the server's id. Before that, the cache may hold just the optimistic entry.
 */
const isSaved = (cloud: AppCloud, client: ApolloClient) =>
  waitFor(() => {
    const { id } = cloud.data.observations.all().at(-1) ?? {};
    expect(id).not.toBe('a');
    expect(client.cache.extract()).toHaveProperty(`Observation:${id}`);
  });

/**
 * Rows are recognized by a label that ends in "Serving" or "Servings". The order is that of the
 * screen.
 */
const titles = () => screen.queryAllByLabelText(/ Servings?$/).map((row) => row.getAttribute('aria-label'));
const total = () => screen.getByTestId('day-total').textContent;
const press = (label: string) => fireEvent.click(screen.getByLabelText(label));
const dialogs = () => shownDialogs.map(({ title }) => title);

test('one tap adds a serving with its points, and the first to reach the goal is celebrated', async () => {
  // The first tap makes 3.5 + 1 = 4.5, still below the target of 5. The second makes 5.5 and is
  // the first to pass it.
  const { cloud, client } = await open([{ id: 'a', value: 3.5 }]);
  const before = pointsIn(client);
  press('Quick Add Fruits');
  await waitFor(() => expect(titles()).toEqual(['Fruits 1 Serving', 'Fruits 3.5 Servings']));
  expect(total()).toBe('4.5/5');
  // Checked before waiting for the save, so the points have to change along with the list.
  expect(pointsIn(client)).not.toBe(before);
  expect(screen.queryByText(/you hit your daily target/)).toBeNull();

  await isSaved(cloud, client);
  // Lets the next press count as a new one, not as an accidental double tap.
  passTapGuard();
  press('Quick Add Vegetables');
  await screen.findByText(/you hit your daily target/);
  await waitFor(() => expect(cloud.requests('CreateObservationMutation')).toHaveLength(2));
  // Both servings went into the cached week, so it was not loaded again.
  expect(cloud.requests('GetObservationsRangeQuery')).toEqual([]);
});

test('a day takes 25 servings and no more', async () => {
  // 24 + 1 reaches the limit exactly, which is allowed. One more would make 26.
  const { cloud, client } = await open([{ id: 'a', value: 24 }]);
  press('Quick Add Fruits');
  await isSaved(cloud, client);
  expect(total()).toBe('25/5');
  const points = pointsIn(client);
  passTapGuard();
  press('Quick Add Fruits');
  await waitFor(() => expect(dialogs()).toEqual(['Too Many Units']));
  expect(shownDialogs[0]?.message).toContain('25 servings');
  // The refused press changed no points and, as the next line checks, sent no request.
  expect(pointsIn(client)).toBe(points);
  expect(cloud.requests('CreateObservationMutation')).toHaveLength(1);
});

test('after a failed change the list and all points are as before', async () => {
  const { cloud, client } = await open([{ id: 'a', value: 2 }]);
  press('Quick Add Fruits');
  await isSaved(cloud, client);
  // Taken after the first serving is saved, so these points include it, and each failure below
  // must lead back to them.
  const points = pointsIn(client);
  // Checks the state after a failure, then closes the alert and gets ready for the next step.
  const unchanged = async (title: string) => {
    await waitFor(() => expect(dialogs().at(-1)).toBe(title));
    shownDialogs.at(-1)?.press('OK');
    await waitFor(() => expect(pointsIn(client)).toBe(points));
    // Sorted, because an entry that was removed and put back may be at another place in the list.
    expect(titles().toSorted()).toEqual(['Fruits 1 Serving', 'Fruits 2 Servings']);
    // Forgets the alert, so the next call cannot mistake it for a new one.
    shownDialogs.length = 0;
    passTapGuard();
  };
  cloud.mode('500', { match: 'CreateObservationMutation' });
  press('Quick Add Fruits');
  await unchanged('Error Adding Nutrition');

  cloud.mode('500', { match: 'DeleteObservationMutation', times: 1 });
  // If there were no row, the click would go to the body and do nothing, and the wait for the
  // alert would fail.
  fireEvent.click(screen.getAllByTestId('swipeDelete')[0] ?? document.body);
  await unchanged('Error Deleting');
});

test('equal servings that are still being saved can be deleted again, each once', async () => {
  // Entries of an earlier day all have the same time. The two vegetable servings below are
  // therefore equal in content, and only their ids differ.
  const yesterday = subDays(today, 1);
  const { cloud } = await open([{ id: 'a', value: 2, day: yesterday }], yesterday);
  // The responses take 200 ms, so the rows are deleted while their entries are still being saved.
  cloud.mode('late', { match: 'CreateObservationMutation', delay: 200 });
  const remove = (row: number) => {
    passTapGuard();
    fireEvent.click(screen.getAllByTestId('swipeDelete')[row] ?? document.body);
  };
  press('Quick Add Vegetables');
  passTapGuard();
  press('Quick Add Vegetables');
  await waitFor(() => expect(titles()).toHaveLength(3));
  // Three presses for two entries: row 2 is asked for twice, which must not lead to an alert. Row
  // 0 is the served entry and has to stay.
  for (const row of [1, 2, 2]) remove(row);
  await waitFor(() => expect(titles()).toEqual(['Fruits 2 Servings']));
  // The new entries must be gone from the server too, not just from the list.
  await waitFor(() => expect(cloud.data.observations.all().at(-1)?.id).toBe('a'));
  expect(dialogs()).toEqual([]);
});

test('paging the graph leaves the day alone, and a bar opens its day', async () => {
  const lastWeek = subWeeks(today, 1);
  await open([
    { id: 'a', value: 2 },
    { id: 'b', value: 3, day: lastWeek },
  ]);
  fireEvent.click(screen.getByTestId('prev-week-button'));
  // `getDay()` counts from Sunday as 0, the bars from Monday as 0. For a Monday, (1 + 6) % 7 is 0,
  // and for a Sunday, (0 + 6) % 7 is 6.
  const bar = await screen.findByTestId(`pillar-history-graph-bar-${(today.getDay() + 6) % 7}`);
  // The graph now shows last week, but the list still has the entry of today.
  expect(titles()).toEqual(['Fruits 2 Servings']);
  await within(bar.parentElement ?? bar).findByText('3');
  fireEvent.click(bar);
  await waitFor(() => expect(titles()).toEqual(['Fruits 3 Servings']));
});

test('the graph of another week shows once its last page is loaded', async () => {
  const day = subWeeks(today, 1);
  // 101 servings take more than one page, so a graph drawn from the first page alone would show a
  // smaller number.
  await open(Array.from({ length: 101 }, (_, index) => ({ id: `${index}`, value: 1, day })));
  fireEvent.click(screen.getByTestId('prev-week-button'));
  const bar = await screen.findByTestId(`pillar-history-graph-bar-${(today.getDay() + 6) % 7}`);
  await within(bar.parentElement ?? bar).findByText('101');
});

// Seven days ago is the last day that can still be changed, and eight days ago is the first closed
// one.
test.each([
  [7, false],
  [8, true],
])('%i days ago, the day is closed: %s', async (ago, isClosed) => {
  const day = subDays(today, ago);
  await open([{ id: 'a', value: 2, day }], day);
  expect(Boolean(screen.queryByText('Unable to adjust data past seven days.'))).toBe(isClosed);
  expect(screen.getByLabelText('Quick Add Fruits').getAttribute('aria-disabled') === 'true').toBe(isClosed);
});

async function edit(servings: Serving[] | AppCloud) {
  const opened = await open(servings);
  press(titles()[0] ?? '');
  await waitFor(() => expect(currentRouteName()).toBe(editNutritionRouteName));
  // The route can change before the edit screen has its content, so this waits for the stepper as
  // well.
  await screen.findByTestId('unit-selection-add');
  return opened;
}
/**
 * The edit screen counts as closed when the pillar screen is the current route again.
 */
const isClosed = () => waitFor(() => expect(currentRouteName()).toBe(nutritionPillarRouteName));

test('an entry without servings is deleted once, however often the user saves', async () => {
  const { cloud } = await edit([{ id: 'a', value: 0.5 }]);
  // A step is half a serving, so the first press gives 0.5 - 0.5 = 0. The second must stay at 0
  // and not go below.
  press('subtract amount');
  press('subtract amount');
  expect(screen.getByTestId('unit-selection-unit').textContent).toBe('0');
  fireEvent.click(screen.getByTestId('save'));
  // With the guard passed, the second press is not dropped as a double tap, and there must still
  // be just one deletion.
  passTapGuard();
  fireEvent.click(screen.getByTestId('save'));
  await isClosed();
  await waitFor(() => expect(titles()).toEqual([]));
  expect(cloud.requests('DeleteObservationMutation')).toHaveLength(1);
});

test('more servings of a food that the catalogue lacks are still of that food', async () => {
  // The catalogue has no such code, so the title can come from nowhere but the entry itself.
  const durian = { ...fruits, code: 'gone', display: 'Durian' };
  const { cloud } = await edit([{ id: 'a', value: 1, food: durian }]);
  // Select another food, and deselect it again.
  for (const state of ['unselected', 'selected']) press(`Berries ${state}`);
  // With no other food selected, the header falls back to the food of the entry.
  expect(screen.getByTestId('selected-header-title').textContent).toBe('Durian');
  press('add amount');
  fireEvent.click(screen.getByTestId('save'));
  await isClosed();
  await waitFor(() => expect(titles()).toEqual(['Durian 1.5 Servings']));
  expect(cloud.data.observations.get('a')?.code?.coding?.[0]).toEqual(durian);
});

test('a changed serving of the home screen still belongs to its tracker', async () => {
  const cloud = await openWith([{ id: 'a', value: 1 }]);
  const [tracker] = cloud.data.trackers.where({ name: 'Nutrition' });
  const serving = cloud.data.observations.get('a');
  if (!tracker || !serving) throw new Error('Nothing to track');
  const datastoreSettings = { account: '', project: 'some-project' };
  // Builds the observation as the tracker of the home screen would send it, and stores it in place
  // of `a`. Its fields override those of the served entry.
  const sent = toFhirObservationResource({ tracker, value: 1, createDate: today, datastoreSettings }, fruits);
  const stored = cloud.data.observations.put({ ...serving, ...sent, id: 'a' });
  await edit(cloud);
  press('add amount');
  press('Berries unselected');
  fireEvent.click(screen.getByTestId('save'));
  await isClosed();
  await waitFor(() => expect(titles()).toEqual(['Berries 1.5 Servings']));
  // Just the food coding and the value may differ. The second coding and the other stored fields
  // must survive the change, as they tie the entry to its tracker.
  expect(cloud.data.observations.get('a')).toEqual({
    ...stored,
    code: { coding: [expect.objectContaining({ display: 'Berries' }), stored.code?.coding?.[1]] },
    valueQuantity: { ...stored.valueQuantity, value: 1.5 },
  });
});

test('another food is saved and becomes a recent one, also when the recent foods are unreadable', async () => {
  // An array that is never closed, so parsing it fails. The screen must treat this as having no
  // recent foods.
  await storage.setItem('nutritionRecents', '[{');
  const { cloud } = await edit([{ id: 'a', value: 1 }]);
  expect(screen.getByTestId('selected-header-title').textContent).toBe('Fruits');
  press('Berries unselected');
  press('Blueberries activity unselected');
  // The first save fails and leaves the edit screen open with the selection, so the user can save
  // again.
  cloud.mode('500', { match: 'UpdateObservationMutation', times: 1 });
  fireEvent.click(screen.getByTestId('save'));
  await waitFor(() => expect(dialogs()).toEqual(['Error Updating Nutrition']));
  shownDialogs[0]?.press('OK');
  // The screen may ignore a press while it is still busy with the failed save, so the press is
  // repeated until the second request is sent.
  await waitFor(() => {
    passTapGuard();
    fireEvent.click(screen.getByTestId('save'));
    expect(cloud.requests('UpdateObservationMutation')).toHaveLength(2);
  });
  await isClosed();
  await screen.findByLabelText('Add recent Blueberries');
  await waitFor(() => expect(titles()).toEqual(['Blueberries 1 Serving']));
});

test('in another language, the foods are in the same order, and recent ones have its names', async () => {
  // The stored title is English and there is an additional field. The German pill below shows that
  // the title is looked up anew in the catalogue.
  const stored = { code: 'food-1.1.1', display: 'Blueberries', system: fruits.system, userId: 'demo' };
  await storage.setItem('nutritionRecents', JSON.stringify([stored]));
  setDeviceLocale({ tags: ['de'] });
  await openScreens([NutritionPillarRouteMap], nutritionPillarRoute(), { cloud: await openWith([]) });
  await screen.findByLabelText('Add recent Heidelbeeren');
  const tiles = screen.getAllByLabelText(/^Quick Add/).map((tile) => tile.textContent);
  // The first three follow the positions of their English titles. The fourth category has no
  // position and comes last.
  expect(tiles).toEqual(['+ Obst', '+ Gemüse', '+ Nüsse/Samen/Öle', '+ Stärkehaltig']);
});

test('offline, the categories are there from the last time, and the entries can be loaded later', async () => {
  const { cloud, unmount } = await open([{ id: 'a', value: 1 }]);
  // Closes the app's screens but keeps the cloud, so that the next start can use what the first
  // one left behind.
  unmount();
  cloud.mode('offline', { match: /SearchCodingsQuery|GetObservationsRangeQuery/ });
  await openScreens([NutritionPillarRouteMap], nutritionPillarRoute(), { cloud });
  const retry = await screen.findAllByText('Try Again');
  // Lets the failed requests finish first, so the tile must still be there after the failure and
  // not just before it.
  await settled();
  screen.getByLabelText('Quick Add Fruits');
  cloud.mode('normal');
  // Several parts can offer a retry at once. Pressing the first must be enough to load the entries
  // and clear them all.
  fireEvent.click(retry[0] ?? document.body);
  await screen.findByLabelText('Fruits 1 Serving');
  await waitFor(() => expect(screen.queryByText('Try Again')).toBeNull());
});

/*
 * Tests the Sync Data screen through its visible texts and labels, against a fake cloud, health
 * store and browser. Most tests open a cloud, open the screen on it, press controls through
 * `press` or `choose`, and then compare the screen with the stored wearables or the logged
 * requests. `cloud.mode` makes chosen requests fail and `cloud.hold` delays them. `cloud.clear`
 * empties the request log, so that later counts start from there.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { connectedWearable } from '@/cloud/seeds/wearables';
import { restApiClient } from '@/core/rest';
import { returnToForeground } from '@/platform/device/appState.fake';
import { addHealthKitSample, allowHealthStore, ZQWearablesSync } from '@/platform/device/healthStore.fake';
import { openedLinks } from '@/platform/device/links.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import {
  type AppCloud,
  currentRouteName,
  navigation,
  openApp,
  openCloud,
  openScreens,
  passTapGuard,
  settled,
} from '@/testing';
import { WearablesRouteMap } from '../routeMaps';
import { syncDataRoute } from '../routes';
import { WearablesSyncConfig } from '../WearablesSyncConfig';

beforeEach(() => {
  // Silences the expected logging, and also lets a test assert that nothing was logged as an
  // error.
  for (const level of ['log', 'info', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
});

const open = (cloud: AppCloud, ehrType?: string) =>
  openScreens([WearablesRouteMap], syncDataRoute({ ehrType }), { cloud });

/** Waits until the control is there and enabled, which it isn't while the list loads. */
const ready = (label: string) =>
  waitFor(() => {
    // Throws while the control is missing, which makes `waitFor` try again.
    const control = screen.getByLabelText(label);
    expect(control.getAttribute('aria-disabled')).toBeNull();
    return control;
  });

const press = async (label: string) => fireEvent.click(await ready(label));

/**
 * Waits for the row's new label before returning, so choices can follow one another:
 * `choose('Weight', 'Fitbit')` ends at "Fitbit - Weight".
 */
async function choose(type: string, source: string) {
  await press(type);
  await press(source);
  await screen.findByLabelText(`${source} - ${type}`);
}

const syncTypesOf = (cloud: AppCloud, ehrType: string) => cloud.data.wearables.where({ ehrType })[0]?.syncTypes;

test("a required tracker is connected from the home screen, and its sign-in shows on the user's return", async () => {
  await openApp({ seed: 'wearableMissing' });
  fireEvent.click(await screen.findByText('Take me there'));
  await press('Toggle Fitbit');
  // Garmin is absent because the home screen opens the route for the required tracker's kind
  // alone.
  expect([currentRouteName(), screen.queryByText('Garmin')]).toEqual(['Wearables', null]);
  await screen.findByText(/Please toggle back on to reauthorize/);

  // Stands in for signing in on the page that the toggle opened. The screen learns of it only when
  // the app returns to the foreground.
  await restApiClient.client.post(openedLinks[0] ?? '');
  act(returnToForeground);
  await waitFor(() => expect(screen.queryByText(/reauthorize/)).toBeNull());
  screen.getByText('Disconnect Fitbit');
  screen.getByLabelText('Fitbit - Sleep');
  act(() => navigation.navigate('HomeTab'));
  await screen.findByText('My Trackers');
});

test('a new source gets the free kinds of data, and the user can move or clear a choice', async () => {
  const cloud = await openCloud();
  await open(cloud);
  await press('Toggle Fitbit');
  await screen.findByLabelText('Fitbit - Sleep');
  // Weight already belongs to Google Fit, so connecting Fitbit must not take it over.
  screen.getByLabelText('Google Fit - Weight');

  await choose('Weight', 'Fitbit');
  await choose('Activity', 'Do not sync');
  expect(syncTypesOf(cloud, 'fitbit')).toContain('bodyMass');
  // Google Fit has lost Weight to Fitbit and Activity to "Do not sync", and keeps the one type
  // that wasn't touched.
  expect(syncTypesOf(cloud, 'googleFit')).toEqual(['stepCount']);

  // These repeat the two choices above. The expected three requests are the total for the whole
  // test.
  await choose('Weight', 'Fitbit');
  await choose('Activity', 'Do not sync');
  await waitFor(() => expect(cloud.requests('sync-types')).toHaveLength(3));
});

test('a source that the filter or the phone hides is named in its rows, and keeps its other types', async () => {
  const cloud = await openCloud();
  // Connected in the cloud, but hidden because this test never allows HealthKit on the phone.
  cloud.data.wearables.put(connectedWearable('healthKit', { syncTypes: ['mindfulSession'] }));
  cloud.data.wearables.put(connectedWearable('fitbit', { syncTypes: ['sleepAnalysis'] }));
  await open(cloud, 'fitbit');
  // The filter hides Google Fit's card, yet the row must still name it as the current source.
  await screen.findByLabelText('Google Fit - Weight');
  expect(screen.queryByLabelText('Mindfulness')).toBeNull();
  await choose('Weight', 'Fitbit');
  await choose('Activity', 'Do not sync');
  // Removes the filter on the open screen, which brings back the other cards.
  act(() => navigation.setParams({ ehrType: undefined }));
  await screen.findByText('Disconnect Google Fit');
  await choose('Sleep', 'Do not sync');
  expect(screen.queryByText('Apple Health')).toBeNull();
  // Sorted, because the order of the types doesn't matter. Apple Health's entry must come through
  // all the choices unchanged, although the screen never showed it.
  expect(['fitbit', 'googleFit', 'healthKit'].map((kind) => syncTypesOf(cloud, kind)?.sort())).toEqual([
    ['bodyMass'],
    ['stepCount'],
    ['mindfulSession'],
  ]);
});

test('two sources of one kind each keep their card', async () => {
  await open(await openCloud({ seed: 'twoClinics' }));
  await press('Toggle Harbor Clinic');
  await screen.findByText('Sign in with Harbor Clinic');
  screen.getByText('Disconnect Lakeside Clinic');
  // React reports duplicate keys through `console.error`, so this would catch cards keyed by their
  // kind.
  expect(console.error).not.toHaveBeenCalled();
});

test('a refused change shows an alert and the old state', async () => {
  const cloud = await openCloud();
  await open(cloud);
  // Only changes fail. The list can still be loaded, so the screen is able to show the stored
  // state again.
  cloud.mode('500', { match: /PATCH|PUT/ });
  await press('Toggle Google Fit');
  await waitFor(() => expect(shownDialogs).toHaveLength(1));
  await press('Weight');
  await press('Do not sync');
  await waitFor(() => expect(shownDialogs).toHaveLength(2));
  await ready('Weight');
  screen.getByText('Disconnect Google Fit');
  screen.getByLabelText('Google Fit - Weight');
});

test('a second press during a toggle opens no second sign-in page', async () => {
  await open(await openCloud());
  await press('Toggle Oura');
  await act(async () => {});
  // Clicks directly, because `press` would wait until the control is enabled again, and this click
  // has to land during the toggle.
  fireEvent.click(screen.getByLabelText('Toggle Oura'));
  await screen.findByText('Disconnect Oura');
  expect(openedLinks).toHaveLength(1);
});

test('a toggle under way cannot be sent again after the user has left the screen and returned', async () => {
  const cloud = await openCloud();
  await open(cloud);
  await ready('Toggle Oura');
  // Keeps the PATCH unanswered until `respond` is called, so the toggle is still under way when
  // the user comes back.
  const respond = cloud.hold('PATCH');
  await press('Toggle Oura');
  await waitFor(() => expect(cloud.requests('PATCH')).toHaveLength(1));
  act(() => navigation.goBack());
  await waitFor(() => expect(screen.queryByText('Authorize')).toBeNull());
  // Forgets the first PATCH, so the last expectation sees only what was sent after the return.
  cloud.clear();
  act(() => navigation.navigate(...syncDataRoute()));
  await waitFor(() => expect(cloud.requests('GET /v1/wearables')[0]?.status).toBe(200));
  // The held PATCH is still open at this point, hence `ignoreOpen`.
  await settled({ ignoreOpen: true });
  fireEvent.click(screen.getByLabelText('Toggle Oura'));
  respond();
  await settled();
  screen.getByText('Disconnect Oura');
  expect(cloud.requests('PATCH')).toEqual([]);
});

test('a choice that was stored although its request failed is shown, and survives the next one', async () => {
  const cloud = await openCloud();
  await open(cloud);
  cloud.mode('504', { match: 'sync-types' });
  await choose('Weight', 'Do not sync');
  await choose('Activity', 'Do not sync');
  // The second choice has to build on the stored result of the first. Working from the list as it
  // was before would bring Weight back.
  expect(syncTypesOf(cloud, 'googleFit')).toEqual(['stepCount']);
});

test("a sign-in URL that isn't a web page fails the toggle", async () => {
  // Mocked on the prototype, so it applies to whichever instance the screen uses.
  jest
    .spyOn(WearablesSyncConfig.prototype, 'toggleWearableIntegration')
    .mockResolvedValue({ authorizationUrl: 'tel:911' });
  await open(await openCloud());
  await press('Toggle Oura');
  await waitFor(() => expect(shownDialogs).toHaveLength(1));
  expect(openedLinks).toEqual([]);
});

// Each row names a way to recover and gives the action that triggers it.
test.each([
  ['"Try Again"', async () => fireEvent.click(await screen.findByRole('button', { name: 'Try Again' }))],
  ["the user's return", async () => act(returnToForeground)],
])("a list that can't be loaded says so, and recovers on %s", async (_, recover) => {
  const cloud = await openCloud();
  cloud.mode('offline', { match: 'GET /v1/wearables' });
  await open(cloud);
  await screen.findByText('Error fetching Sync Data options');
  // The connection has to be back before the recovery, or the new attempt would fail as well.
  cloud.mode('normal');
  await recover();
  await ready('Toggle Oura');
});

test('a backfill can be tried again, and is no longer offered once its records exist', async () => {
  const cloud = await openCloud();
  cloud.data.wearables.put(connectedWearable('garmin', { syncTypes: ['sleepAnalysis'] }));
  await open(cloud);
  // Only the first request fails, so the second press can succeed.
  cloud.mode('500', { match: 'backfill', times: 1 });
  await press('Add historical data for Garmin');
  await screen.findByText('We are unable to process your request at this time.');
  passTapGuard();
  await press('Add historical data for Garmin');
  await screen.findByText(/successfully submitted/);
  // Index 1 is the second attempt. `Object` turns a missing body into an empty object, so the
  // comparison fails with a readable difference.
  expect(Object.keys(Object(cloud.requests('backfill')[1]?.body))).toEqual(['end', 'start']);

  act(() => navigation.goBack());
  await waitFor(() => expect(screen.queryByText('Authorize')).toBeNull());
  act(() => navigation.navigate(...syncDataRoute()));
  // Google Fit's button shows that the list has loaded, so Garmin's absence below isn't just a
  // matter of timing.
  await ready('Add historical data for Google Fit');
  expect(screen.queryByTestId('backfill-desc-garmin-of-maya')).toBeNull();
});

test('Apple Health is backfilled on the phone, and connected only with its permission', async () => {
  allowHealthStore('healthKit');
  // Twenty days old: within the 30 days of a backfill, but too old for a regular sync, which goes
  // back seven.
  addHealthKitSample('workout', 'old', { changedAt: Date.now() - 20 * 86_400_000 });
  const cloud = await openCloud({ seed: 'appleHealth' });
  await open(cloud);
  await press('Add historical data for Apple Health');
  await screen.findByText('Historical Apple Health data synced successfully');
  // The phone reads and posts this history itself, so the cloud isn't asked for a backfill.
  expect(cloud.requests('backfill')).toEqual([]);

  await press('Toggle Apple Health');
  await screen.findByText('Connect to Apple Health');
  expect(await ZQWearablesSync.isObservingHealthKit()).toBe(false);
  // Rejects once, as when the user dismisses the permission prompt.
  jest
    .spyOn(ZQWearablesSync, 'authorizeHealthKit')
    .mockRejectedValueOnce(new Error('The user canceled authorization.'));
  await ready('Toggle Apple Health');
  cloud.clear();
  passTapGuard();
  await press('Toggle Apple Health');
  await waitFor(() => expect(cloud.requests('GET /v1/wearables')).toHaveLength(1));
  // Cancelling neither connects the integration nor shows an alert.
  expect([cloud.requests('PATCH'), shownDialogs]).toEqual([[], []]);
});

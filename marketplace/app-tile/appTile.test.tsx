/*
 * Opens the app tile screen against a simulated cloud and inspects the web page that it shows. The
 * cases cover the three ways a tile gets its URL, the focus notification, a failed code exchange
 * and tiles without a usable URL. The fake web view records its pages in `shownPages`, and the
 * tests drive a page's load event by hand.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { lakeside } from '@/cloud/seeds/projects';
import type { AppTile } from '@/common/contexts';
import { callsTo } from '@/platform/services/serviceCalls';
import { shownPages } from '@/platform/views/webPage.fake';
import { type AppCloud, emptyScreens, navigation, openCloud, openScreens } from '@/testing';
import { TileRouteMap } from '../routeMaps';
import { appTileRoute } from '../routes';

const plain: AppTile = { id: 'tile', title: 'Tile', source: { url: 'https://tile.example/a?b=1' } };
const withCode = { ...plain, clientId: 'partner', callbackUrls: ['https://partner.example/in?site=2'] };
/**
 * Serves both to make this request fail and to count how often it was sent.
 */
const exchange = 'POST /v1/client-tokens';

/**
 * The empty Settings screen gives a test somewhere to go and return from.
 */
const open = (appTile: AppTile, cloud?: AppCloud) =>
  openScreens([TileRouteMap, emptyScreens('Settings')], appTileRoute({ appTile }), cloud && { cloud });
const reports = () => callsTo('crashReporter', 'notify').length;

async function page() {
  // The element can appear before the fake has recorded its page, so the rejection makes `waitFor`
  // try again.
  await screen.findByTestId('app-tile-webview');
  return waitFor(() => shownPages[0] ?? Promise.reject());
}

// The last column tells whether the page gets the access token in its session items. A tile with a
// code gets none, as its scope isn't 'PUBLIC'.
test.each<[string, AppTile, unknown, boolean]>([
  ['a plain tile', plain, 'https://tile.example/a?b=1&fromOvraApp=true', false],
  [
    'a tile with the session',
    { ...plain, scope: 'PUBLIC' },
    `https://tile.example/a?b=1&accountId=lakeside&projectId=${lakeside.projectId}&fromOvraApp=true`,
    true,
  ],
  ['a tile with a code', withCode, expect.stringMatching(/^https:\/\/partner.example\/in\?site=2&code=[\w-]+$/), false],
])('the URL and session of %s', async (_, tile, uri, hasSession) => {
  await open(tile);
  const { source, sessionItems } = await page();
  expect(source.uri).toEqual(uri);
  expect(Boolean(sessionItems?.['norvale-ovra-accessToken'])).toBe(hasSession);
});

test('returning to the screen notifies the loaded page, and requests no second code', async () => {
  const { cloud } = await open(withCode);
  const shown = await page();
  expect(shown.scripts).toHaveLength(0);
  act(() => shown.load());
  act(() => navigation.navigate('Settings'));
  act(() => navigation.goBack());
  // One script from the end of the load and one from regaining focus. Before the load there was
  // none, since the page couldn't listen yet.
  expect(shown.scripts).toHaveLength(2);
  expect(shownPages).toEqual([shown]);
  expect(cloud.requests(exchange)).toHaveLength(1);
});

test('a refused code is shown and reported once, and can be requested again', async () => {
  const cloud = await openCloud();
  // Only the first exchange fails, so the retry gets a code and the page appears.
  cloud.mode('500', { match: exchange, times: 1 });
  await open(withCode, cloud);
  fireEvent.click(await screen.findByText('Try Again'));
  await page();
  expect(reports()).toBe(1);
});

test.each<[string, AppTile]>([
  ['no callback URL', { ...withCode, callbackUrls: [] }],
  ['a callback URL that is no web page', { ...withCode, callbackUrls: ['javascript:alert(1)'] }],
  ['an invalid URL', { ...plain, source: { url: 'tile.example' } }],
])('a tile with %s shows no page and is reported', async (_, tile) => {
  const { cloud } = await open(tile);
  // The URL is checked before a token is requested, so once the report is there, no exchange can
  // follow.
  await waitFor(() => expect(reports()).toBe(1));
  expect(shownPages).toEqual([]);
  expect(cloud.requests(exchange)).toEqual([]);
});

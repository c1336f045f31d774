/*
 * Guards what the built app loads when it starts, and how it behaves before and while its code
 * arrives. Most tests start the app with `startUpToSignIn` or `startUpToTrackers`, then hold the
 * scripts they get back against size limits and against tables of marker strings. Others block or
 * delay requests to look at moments that normally pass too quickly: the page before its entry
 * script runs, a sign-in without an answer, or a build whose files are gone. The last reads the
 * built files from disk and needs no browser.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { signIn, webFolder } from './app';
import { limits, type Script, startUpToSignIn, startUpToTrackers, totalSize } from './startUp';
import { expect, test } from './test';

test.use({ allowsFailedRequests: true });

/** The expert widget's code, which loads with its tile on the home screen. */
const expertWidget = {
  GetInitializationData: "the expert widget's requests",
  oklch: "the expert widget's theme",
};

/** The rest of the widget, which loads when its dialog first opens. */
const booking = {
  'dialog-footer-next-button': 'the booking steps',
  'cc-number': 'the card field',
};

/** What the sign-in screen must not load, by a string that only it contains. */
const laterCode = {
  ...expertWidget,
  ...booking,
  grinning: 'the emoji keyboard',
  Liechtenstein: 'the countries',
  skipForwardId: 'the video player',
  'All components': "the kit's pages",
  'heavyKetosis.': 'CommonImages. Use ControlImages there, and move the image to that table if need be',
};

/** The same for the home screen. */
const notOnHome = {
  'wearables-screen-container': "the wearables' list",
  'samsung-health': "the wearables' logos",
  'webhook-updates': 'the health-store sync',
  'applet-webview': 'the web applets',
  'learningLibrary.': 'the learning library',
  organizationIcon: "the circles' pictures. An index brings along every file that has a top-level statement",
  onEndReachedThreshold: 'FlatList',
  'toggle-enable-fasting-graph': 'the progress graphs',
  'An email has been sent to': 'the profile editor',
  'heavyKetosis.': 'CommonImages',
};

/**
 * One script that contains a marker is enough to fail, and the message names the code behind it. A
 * marker that occurs nowhere in the build passes unnoticed, so it has to change along with the
 * code it stands for.
 */
function assertLoadsNone(scripts: Script[], codeByMarker: Record<string, string>) {
  for (const [marker, code] of Object.entries(codeByMarker))
    expect(
      scripts.some(({ text }) => text.includes(marker)),
      `The start loads ${code}`,
    ).toBe(false);
}

function assertAtMost(scripts: Script[], limit: number) {
  const size = totalSize(scripts);
  // An empty list of scripts would satisfy any limit.
  expect(size).toBeGreaterThan(0);
  expect(size, 'see npm run size').toBeLessThanOrEqual(limit);
}

test('up to the sign-in screen the app stays within its size limit and creates no unneeded Intl formatter', async ({
  page,
}) => {
  // An init script runs before the page's own scripts, but only from the next navigation on. That
  // is why the reload below follows it.
  await page.addInitScript(() => {
    const made: string[] = [];
    // Kept on the global object, so that a later `page.evaluate` can read the list.
    Reflect.set(globalThis, 'madeFormatters', made);
    for (const name of ['DateTimeFormat', 'NumberFormat', 'RelativeTimeFormat', 'ListFormat', 'PluralRules'])
      Reflect.set(
        Intl,
        name,
        new Proxy(Reflect.get(Intl, name), {
          // Some of these constructors, such as `Intl.DateTimeFormat`, also work without `new`.
          // Both traps are needed to record either way, and both still return the real result.
          construct(target, values) {
            made.push(name);
            return Reflect.construct(target, values);
          },
          apply(target, self, values) {
            made.push(name);
            return Reflect.apply(target, self, values);
          },
        }),
      );
  });
  // Intercepting requests with `page.route` disables the browser's cache.
  await page.route(/./, (route) => route.continue());
  await page.reload();
  const scripts = await startUpToSignIn(page);
  assertAtMost(scripts, limits.signIn);
  assertLoadsNone(scripts, laterCode);
  // These two read the device's 12/24-hour setting and its time zone. The screens format no dates or numbers.
  expect(await page.evaluate(() => Reflect.get(globalThis, 'madeFormatters'))).toEqual([
    'DateTimeFormat',
    'DateTimeFormat',
  ]);
});

test('until the app has loaded, its logo is where the landing screen has it, but a signed-in user sees none', async ({
  page,
}) => {
  // Measured first, while the app is running. Once the entry script is blocked, the landing screen
  // can't be drawn any more.
  const landingLogo = await page.getByTestId('logo').boundingBox();
  const firstLogo = page.locator('#logo');
  await expect(firstLogo).toHaveCount(0);
  await page.route('**/entry-*.js', (route) => route.abort());
  await page.reload();
  expect(await firstLogo.boundingBox()).toEqual(landingLogo);
  // The entry is still blocked, so the logo has to be left out without the app's main code, just
  // because a session is stored.
  await page.evaluate(() => sessionStorage.setItem('session', '{}'));
  await page.reload();
  await expect(firstLogo).toHaveCount(0);
});

test('files with a hash in their name are cached forever, and the HTML page is not', async ({ page, cloud }) => {
  await startUpToSignIn(page);
  const urls = await page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name));
  // Fetches from the test's own process and not in the page, so the header comes from the server
  // and not from the browser's cache.
  const caching = async (url = '') => (await fetch(url)).headers.get('Cache-Control');
  for (const ending of [/\.js$/, /\/assets\/.*\.png$/])
    expect((await caching(urls.find((url) => ending.test(url)))) ?? '').toMatch(/immutable/);
  expect(await caching(cloud.origin)).toBe('no-cache');
});

test.describe(() => {
  test.use({ locale: 'de-DE' });

  test('another language loads exactly one more file', async ({ page }) => {
    const scripts = await startUpToSignIn(page, 'Anmelden');
    // The language's file is taken out before the size is checked, so the limit applies to the
    // same code as in English.
    const code = scripts.filter(({ name }) => name !== 'de');
    expect(scripts.length - code.length).toBe(1);
    assertAtMost(code, limits.signIn);
  });
});

test('a signed-in start reaches the trackers within the limits for code and sequential requests, and repeats no request', async ({
  page,
  cloud,
}) => {
  const { scripts, laterScripts, chain, requests } = await startUpToTrackers(page, cloud);
  assertAtMost(scripts, limits.trackers);
  assertLoadsNone(scripts, notOnHome);
  // The widget's code may arrive after the trackers, but only within its tile's script. The
  // booking steps may not arrive even there, so the next check includes the tile.
  const withoutTile = [...scripts, ...laterScripts.filter(({ name }) => name !== 'ExpertWidgetTile')];
  assertLoadsNone(withoutTile, expertWidget);
  assertLoadsNone([...scripts, ...laterScripts], booking);
  expect(chain.length, 'requests in a row: see npm run size').toBeLessThanOrEqual(limits.requestsInARow);
  // Keeps each entry that has occurred before: in `['a', 'b', 'a']` the last has index 2, but
  // `indexOf` gives 0, so `a` is reported.
  expect(requests.filter((request, index) => requests.indexOf(request) !== index)).toEqual([]);
  // The catalogues of the pillars come from storage, and a day's points are refetched only after a change.
  expect(requests.filter((request) => /^(SearchCodings|GetOvraPoints)/.test(request))).toEqual([]);
});

test('the code of the signed-in app loads while a sign-in waits for the server', async ({ page, cloud }) => {
  const respond = cloud.hold('/idp/sign-in');
  // Listens before the sign-in, which may request the file at once. As the answer is held until
  // `respond()`, code that waited for it would never be requested, and `await code` would time
  // out.
  const code = page.waitForRequest(/\/SignedInApp-\w+\.js$/);
  await signIn(page, cloud);
  await code;
  respond();
  await expect(page.getByRole('tab', { name: /^Home/ })).toBeVisible();
});

test('a page that a newer build has replaced reloads when the user retries a screen', async ({ page }) => {
  await startUpToSignIn(page);
  // Simulate a new build: the old files are gone, except for the entry, which the reload requests.
  await page.route('**/_expo/**', (route) => {
    // Only a GET of the entry gets through. A request with another method, such as HEAD, finds
    // even the entry gone.
    const isNewEntry = route.request().method() === 'GET' && route.request().url().includes('/entry-');
    return isNewEntry ? route.continue() : route.fulfill({ status: 404 });
  });
  await page.getByTestId('Forgot Password').click();
  // The wait for `load` starts together with the click, or a quick reload could be missed.
  await Promise.all([page.waitForEvent('load'), page.getByRole('button', { name: 'Try Again' }).click()]);
  await startUpToSignIn(page);
});

test('the released app has no page for developers, nor anything of the starter kit and its libraries', () => {
  const files = readdirSync(webFolder, { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('.js'));
  const withPages = files.filter((file) =>
    /All (screens|components)|starter-kit|react-native-paper|Cached state and returned state/.test(
      readFileSync(join(webFolder, file), 'utf8'),
    ),
  );
  // Without this, an empty build folder would pass, as no file could contain a match.
  expect(files).not.toEqual([]);
  expect(withPages).toEqual([]);
});

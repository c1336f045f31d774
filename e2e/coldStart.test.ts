import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openInTest } from './app.ts';
import { limits, type Script, startUpToSignIn, startUpToTrackers, totalSize } from './startUp.ts';

function assertAtMost(scripts: Script[], limit: number) {
  const size = totalSize(scripts);
  assert.ok(size > 0 && size <= limit, `${size} bytes of ${limit} allowed: see npm run size`);
}

test('up to the sign-in screen the app loads little and makes no formatter that it does not show', async (context) => {
  const { page } = await openInTest(context);
  await page.addInitScript(() => {
    const made: string[] = [];
    Reflect.set(globalThis, 'madeFormatters', made);
    for (const name of ['DateTimeFormat', 'NumberFormat', 'RelativeTimeFormat', 'ListFormat', 'PluralRules'])
      Reflect.set(
        Intl,
        name,
        new Proxy(Reflect.get(Intl, name), {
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
  // Routing turns the browser's cache off.
  await page.route(/./, (route) => route.continue());
  await page.reload();
  const scripts = await startUpToSignIn(page);
  assertAtMost(scripts, limits.signIn);
  // Words of the emoji keyboard, the countries, the video player, the kit's pages and the table of all images.
  for (const word of ['grinning', 'Liechtenstein', 'skipForwardId', 'All components', 'heavyKetosis.'])
    assert.ok(!scripts.some(({ text }) => text.includes(word)), `"${word}" is loaded at start`);
  // The clock and the time zone of the device are asked for in this way. The screens show no date and no number.
  assert.deepEqual(await page.evaluate(() => Reflect.get(globalThis, 'madeFormatters')), [
    'DateTimeFormat',
    'DateTimeFormat',
  ]);
});

test('files with a hash in their name are cached for good, and the page is not', async (context) => {
  const { page, cloud } = await openInTest(context);
  await startUpToSignIn(page);
  const urls = await page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name));
  const caching = async (url = '') => (await fetch(url)).headers.get('Cache-Control');
  for (const ending of [/\.js$/, /\/assets\/.*\.png$/])
    assert.match((await caching(urls.find((url) => ending.test(url)))) ?? '', /immutable/);
  assert.equal(await caching(cloud.address), 'no-cache');
});

test('another language adds its one file', async (context) => {
  const { page } = await openInTest(context, { languages: ['de-DE'] });
  const scripts = await startUpToSignIn(page, 'Anmelden');
  const code = scripts.filter(({ name }) => name !== 'de');
  assert.equal(scripts.length - code.length, 1);
  assertAtMost(code, limits.signIn);
});

test('a signed-in start reaches the trackers with little code, a short chain of requests and none twice', async (context) => {
  const { page, cloud } = await openInTest(context);
  const { scripts, chain, requests } = await startUpToTrackers(page, cloud);
  assertAtMost(scripts, limits.trackers);
  assert.ok(chain.length <= limits.requestsInARow, `${chain.length} requests in a row: see npm run size`);
  assert.deepEqual(
    requests.filter((request, index) => requests.indexOf(request) !== index),
    [],
  );
});

/*
 * Runs three journeys under Node's own test runner, with a page and a server that each test opens
 * for itself: a saved amount, a token that expires during loading, and a change of users.
 * Playwright's locators do the waiting through waitFor, while assert compares a value once, at
 * that moment. So a step that changes the page is followed by a wait before the server's requests
 * or the app's recorded calls are examined.
 */
import assert from 'node:assert/strict';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type TestContext, test } from 'node:test';
import { startCloud } from '../cloud/testing.ts';
import { openInTest, signIn, webFolder } from './app.ts';

/**
 * Adds to the opened app two helpers bound to its page. serviceCalls reads the list afresh at each
 * call, so it must be called after the step whose reports matter.
 */
async function open(context: TestContext, options?: Parameters<typeof openInTest>[1]) {
  const app = await openInTest(context, options);
  const { page } = app;
  return {
    ...app,
    tracker: (label: RegExp) => page.getByRole('button', { name: label }),
    /** What the app would have sent to the crash reporting and analytics services. */
    serviceCalls: (): Promise<{ service: string; operation: string }[]> =>
      page.evaluate(() => Reflect.get(globalThis, 'serviceCalls')),
  };
}

test("today's amount shows on the home screen at once, and survives a reload and a server restart", async (context) => {
  const folder = mkdtempSync(join(tmpdir(), 'road-'));
  // Registered before the app opens, so the folder goes whether the test passes or not.
  context.after(() => rmSync(folder, { recursive: true }));
  const { page, cloud, tracker } = await open(context, { folder });
  await signIn(page, cloud);
  await tracker(/^Fruit/).click();
  await page.getByRole('textbox', { name: /^Tracker value/ }).fill('3');
  await page.keyboard.press('Enter');
  await page.getByText('Saved').waitFor();

  // The Today tile reloads whenever the home screen gets the focus, so only the trackers' requests count.
  const trackerReads = () =>
    cloud
      .requests()
      .filter(({ headers }) => 'norvale-tracktile-capabilities-version' in headers)
      .filter(({ method, operations }) => method === 'GET' || /^Get/.test(operations.join()));
  // If the filter matched nothing here, the empty list after going back would be no evidence.
  assert.notDeepEqual(trackerReads(), []);
  cloud.clear();
  await page.getByRole('button', { name: 'Go Back' }).click();
  await tracker(/^Fruit: 3 of/).waitFor();
  // The wait above has already seen the new amount, so it was shown without a read.
  assert.deepEqual(trackerReads(), []);

  await page.reload();
  await tracker(/^Fruit: 3 of/).waitFor();
  await cloud.close();
  const restarted = await startCloud({ folder, port: Number(new URL(cloud.address).port), web: webFolder });
  context.after(restarted.close);
  await page.reload();
  await tracker(/^Fruit: 3 of/).waitFor();
});

test('a token that expires while the home screen loads is refreshed without a visible error', async (context) => {
  const { page, cloud, tracker, serviceCalls } = await open(context);
  await signIn(page, cloud);
  await tracker(/^Water/).waitFor();
  cloud.clear();
  const refresh = '**/v1/oauth/token';
  await page.route(
    refresh,
    async (route) => {
      const response = await route.fetch();
      // Expired between fetching and delivering, the new token is useless when the page receives
      // it. The route serves one time, so the next refresh gets its answer straight from the
      // server.
      cloud.expireTokens();
      await route.fulfill({ response });
    },
    { times: 1 },
  );
  await page.reload();
  await tracker(/^Water/).waitFor();

  const refused = cloud.requests().filter(({ status }) => status === 401);
  assert.ok(refused.length > 2, `only ${refused.length} requests were refused`);
  // The reload asks for one token and the refused requests together for one more. With three
  // refusals, separate refreshes would make four.
  assert.equal(cloud.requests('POST /v1/oauth/token').length, 2);
  // The operations of a rejected batch may be retried in different batches.
  const parts = refused.flatMap((request) => [undefined, ...request.operations].map((name) => ({ ...request, name })));
  for (const { method, path, name, headers } of parts) {
    // A retry counts if it has the same method and path and was answered with 200. For an
    // operation of a batch it must also contain that operation, perhaps next to others.
    const again = cloud
      .requests()
      .filter((request) => request.method === method && request.path === path && request.status === 200)
      .filter((request) => !name || request.operations.includes(name));
    // The check of the ids below is true for an empty list, so this one has to come first.
    assert.ok(again.length, `${name ?? path} was not sent again`);
    const id = 'norvale-correlation-id';
    assert.ok(again.every((request) => request.headers[id] !== headers[id]));
  }
  assert.equal(await page.getByRole('alertdialog').count(), 0);
  assert.deepEqual(
    (await serviceCalls()).filter(({ service, operation }) => service === 'crashReporter' && operation === 'notify'),
    [],
  );
});

test('signing out is immediate, the next user sees nothing of the first, and no secret stays in storage', async (context) => {
  const { page, cloud, tracker, serviceCalls } = await open(context);
  const wrongPassword = 'Wrong1!password';
  const secrets = [cloud.password, wrongPassword];
  const written: string[] = [];
  page.on('console', (message) => written.push(message.text()));
  page.on('response', async (response) => {
    if (!/sign-in|oauth\/token/.test(response.url()) || !response.ok()) return;
    secrets.push(
      ...Object.values(await response.json())
        .filter((value) => String(value).length > 20)
        .map(String),
    );
  });

  await signIn(page, { ...cloud, password: wrongPassword });
  await page.getByRole('alert').getByText('Invalid Credentials').waitFor();
  await page.getByLabel('Password', { exact: true }).fill(cloud.password);
  await page.keyboard.press('Enter');
  await tracker(/^Water: 3 of/).waitFor();
  await page.getByRole('tab', { name: /^Settings/ }).click();
  await page.getByRole('button', { name: 'Profile' }).click();
  await page.locator('input[value="Maya"]').waitFor();
  await page.getByRole('button', { name: 'Go Back' }).click();

  cloud.mode('offline');
  await page.getByRole('button', { name: 'Log Out' }).click();
  await page.getByText('Invitation required for app access').waitFor({ timeout: 2000 });
  cloud.mode('normal');
  // Drops the first user's requests, so that those checked at the end belong to what follows the
  // log-out.
  cloud.clear();

  await signIn(page, { username: 'jonas', password: cloud.password });
  await tracker(/^Water/).waitFor();
  await page.getByRole('tab', { name: /^Settings/ }).click();
  await page.getByRole('button', { name: 'Profile' }).click();
  await page.locator('input[value="Jonas"]').waitFor();
  assert.equal(await page.locator('input[value="Maya"]').count(), 0);
  const jonas = cloud.signIn('jonas').userId;
  assert.ok(cloud.requests().every(({ userId = jonas }) => userId === jonas));

  assert.ok(secrets.length >= 6, 'no tokens were seen');
  // The session of the user signed in now lives in sessionStorage, so localStorage is what must be
  // free of secrets.
  const kept = await page.evaluate(() => JSON.stringify({ ...localStorage }));
  const left = { kept, written, calls: await serviceCalls(), requests: cloud.requests() };
  for (const [place, content] of Object.entries(left))
    for (const secret of secrets) assert.ok(!JSON.stringify(content).includes(secret), `${place} holds a secret`);
});

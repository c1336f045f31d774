/*
 * Checks in a browser what outlives a reload, a token or a log-out: a tracked amount stays, an
 * expired token is replaced without a visible error, and a signed-out user leaves nothing behind.
 * The tests act on the page and then read the server's list of requests. They empty that list just
 * before the step in question, so the order of clearing, acting and checking matters.
 */
import type { Page } from '@playwright/test';
import { startCloud } from '../cloud/testing';
import { signIn, webFolder } from './app';
import { expect, test } from './test';

test.use({ allowsFailedRequests: true });

/** What the app would have sent to the crash reporting and analytics services. */
const serviceCalls = (page: Page): Promise<{ service: string; operation: string }[]> =>
  page.evaluate(() => Reflect.get(globalThis, 'serviceCalls'));

test("today's amount shows on the home screen at once, and survives a reload and a server restart", async ({
  page,
}, info) => {
  // Both servers of this test use this folder, so the second can start from what the first has
  // stored.
  const folder = info.outputPath('data');
  const cloud = await startCloud({ folder, web: webFolder });
  await page.goto(cloud.origin);
  const tracker = (name: RegExp) => page.getByRole('button', { name });
  await signIn(page, cloud);
  await tracker(/^Fruit/).click();
  await page.getByRole('textbox', { name: /^Tracker value/ }).fill('3');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Saved')).toBeVisible();

  // The Today tile reloads whenever the home screen gets the focus, so only the trackers' requests count.
  const trackerReads = () =>
    cloud
      .requests()
      .filter(({ headers }) => 'norvale-tracktile-capabilities-version' in headers)
      .filter(({ method, operations }) => method === 'GET' || /^Get/.test(operations.join()));
  // Shows that the filter finds such reads at all; otherwise the empty list expected after going
  // back would prove nothing.
  expect(trackerReads()).not.toEqual([]);
  cloud.clear();
  await page.getByRole('button', { name: 'Go Back' }).click();
  await expect(tracker(/^Fruit: 3 of/)).toBeVisible();
  expect(trackerReads()).toEqual([]);

  await page.reload();
  await expect(tracker(/^Fruit: 3 of/)).toBeVisible();
  await cloud.close();
  // The same port keeps the origin, so the open page can reload from the new server and still has
  // its localStorage.
  const restarted = await startCloud({ folder, port: Number(new URL(cloud.origin).port), web: webFolder });
  await page.reload();
  await expect(tracker(/^Fruit: 3 of/)).toBeVisible();
  await restarted.close();
});

test('a token that expires while the home screen loads is refreshed without a visible error', async ({
  page,
  cloud,
}) => {
  const tracker = (name: RegExp) => page.getByRole('button', { name });
  await signIn(page, cloud);
  await expect(tracker(/^Water/)).toBeVisible();
  cloud.clear();
  const refresh = '**/v1/oauth/token';
  await page.route(
    refresh,
    async (route) => {
      // The real answer is fetched first, and its token expires on the server before the page gets
      // it, so the app starts with a token that is already refused.
      const response = await route.fetch();
      cloud.expireTokens();
      await route.fulfill({ response });
    },
    { times: 1 },
  );
  await page.reload();
  await expect(tracker(/^Water/)).toBeVisible();

  const refused = cloud.requests().filter(({ status }) => status === 401);
  expect(refused.length).toBeGreaterThan(2);
  // One refresh for the reload and one that the refused requests share; a refresh for each refused
  // request would give at least four.
  expect(cloud.requests('POST /v1/oauth/token')).toHaveLength(2);
  // The operations of a rejected batch may be retried in different batches.
  const parts = refused.flatMap((request) => [undefined, ...request.operations].map((name) => ({ ...request, name })));
  // A refused request with operations A and B yields three parts: undefined, which asks just for
  // the same method and path, then A and B.
  for (const { method, path, name, headers } of parts) {
    const again = cloud
      .requests()
      .filter((request) => request.method === method && request.path === path && request.status === 200)
      .filter((request) => !name || request.operations.includes(name));
    expect(again, `${name ?? path} was not sent again`).not.toEqual([]);
    const id = 'norvale-correlation-id';
    expect(again.every((request) => request.headers[id] !== headers[id])).toBe(true);
  }
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  expect(
    (await serviceCalls(page)).filter(
      ({ service, operation }) => service === 'crashReporter' && operation === 'notify',
    ),
  ).toEqual([]);
});

test('signing out is immediate, the next user sees nothing of the first, and no secret stays in storage', async ({
  page,
  cloud,
}) => {
  const tracker = (name: RegExp) => page.getByRole('button', { name });
  const wrongPassword = 'Wrong1!password';
  const secrets = [cloud.password, wrongPassword];
  const written: string[] = [];
  page.on('console', (message) => written.push(message.text()));
  // Collects tokens as they pass. Short values are skipped, because they could turn up elsewhere
  // by chance and look like a leak.
  page.on('response', async (response) => {
    if (!/sign-in|oauth\/token/.test(response.url()) || !response.ok()) return;
    secrets.push(
      ...Object.values(await response.json())
        .filter((value) => String(value).length > 20)
        .map(String),
    );
  });

  await signIn(page, { ...cloud, password: wrongPassword });
  await expect(page.getByRole('alert').getByText('Invalid Credentials')).toBeVisible();
  await page.getByLabel('Password', { exact: true }).fill(cloud.password);
  await page.keyboard.press('Enter');
  await expect(tracker(/^Water: 3 of/)).toBeVisible();
  await page.getByRole('tab', { name: /^Settings/ }).click();
  await page.getByRole('button', { name: 'Profile' }).click();
  await expect(page.locator('input[value="Maya"]')).toBeVisible();
  await page.getByRole('button', { name: 'Go Back' }).click();

  // Without a server, a log-out that waited for an answer could not reach the landing text within
  // the two seconds.
  cloud.mode('offline');
  await page.getByRole('button', { name: 'Log Out' }).click();
  await expect(page.getByText('Invitation required for app access')).toBeVisible({ timeout: 2000 });
  cloud.mode('normal');
  cloud.clear();

  await signIn(page, { username: 'jonas', password: cloud.password });
  await expect(tracker(/^Water/)).toBeVisible();
  await page.getByRole('tab', { name: /^Settings/ }).click();
  await page.getByRole('button', { name: 'Profile' }).click();
  await expect(page.locator('input[value="Jonas"]')).toBeVisible();
  await expect(page.locator('input[value="Maya"]')).toHaveCount(0);
  const jonas = cloud.signIn('jonas').userId;
  // Requests without a user get jonas as the default and pass, so this fails only on one made for
  // somebody else.
  expect(cloud.requests().every(({ userId = jonas }) => userId === jonas)).toBe(true);

  // Two of the six are the passwords, so at least four values came from responses. An idle
  // listener would otherwise let the search below pass.
  expect(secrets.length, 'no tokens were seen').toBeGreaterThanOrEqual(6);
  const kept = await page.evaluate(() => JSON.stringify({ ...localStorage }));
  const left = { kept, written, calls: await serviceCalls(page), requests: cloud.requests() };
  for (const [place, content] of Object.entries(left))
    for (const secret of secrets)
      expect(JSON.stringify(content).includes(secret), `${place} holds a secret`).toBe(false);
});

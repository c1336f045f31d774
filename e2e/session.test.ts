/*
 * Checks how a session starts, ends and changes hands in the browser: whatever ends it, the next
 * user must share nothing with the last, and a passing failure of the token service must not end
 * it. The tests steer the server through cloud, which can expire tokens, refuse refreshes or
 * answer with errors, and examine the requests recorded since the last clear. Some leave a request
 * unanswered on purpose and let it finish after the session has changed.
 */
import type { Route } from '@playwright/test';
import { settled, signIn } from './app';
import { type App, test } from './session';
import { expect } from './test';

test.use({ allowsFailedRequests: true });

/**
 * signInNext is needed just for an ending that does not lead to the usual sign-in; otherwise Jonas
 * signs in.
 */
type Ending = { end(app: App): Promise<unknown>; signInNext?(app: App): Promise<unknown> };

const endings: Record<string, Ending> = {
  'a log-out': { end: (app) => app.logOut() },
  'a 401': {
    // Both calls are needed: the expired token brings the 401, and the refused refresh keeps the
    // app from recovering.
    async end({ cloud, returnToForeground }) {
      cloud.expireTokens();
      cloud.refuseRefresh();
      await returnToForeground();
    },
  },
  'a refused refresh without a 401': {
    // Just the page's clock moves, by 70 of the 120 seconds that the test gives a token, so the
    // server still accepts it. What ends the session is the refused refresh once the browser is
    // online again.
    async end({ cloud, page }) {
      cloud.refuseRefresh();
      await page.clock.setSystemTime(Date.now() + 70_000);
      await page.context().setOffline(true);
      await page.context().setOffline(false);
    },
  },
  "a stranger's invitation": {
    async end({ followLink, button }) {
      await followLink();
      await button('OK').click();
    },
    async signInNext({ page, button }) {
      await page.getByRole('link', { name: 'Create Password' }).click();
      await page.getByLabel('Password', { exact: true }).fill('Secret1!word');
      await page.keyboard.press('Enter');
      await expect(button('Review')).toBeVisible();
    },
  },
};

/** Leaves one save in flight and another queued behind it. From now on, tracker requests wait in `held`. */
async function startRequests({ page, water, plus, goBack }: App) {
  const held: Route[] = [];
  await water(3).click();
  await expect(plus).toBeVisible();
  let isHolding = true;
  // While holding, a tracker request gets no answer at all until the test fulfils its route.
  // Requests without the tracker header pass.
  await page.route('**/v1/**', (route) =>
    isHolding && 'norvale-tracktile-capabilities-version' in route.request().headers()
      ? void held.push(route)
      : route.continue(),
  );
  await plus.click();
  while (held.length === 0) await page.waitForTimeout(50);
  await plus.click();
  await goBack();
  const stopHolding = () => {
    isHolding = false;
  };
  return { held, stopHolding };
}

test.describe('one user after another', () => {
  for (const [name, { end, signInNext = (app: App) => app.signInJonas() }] of Object.entries(endings))
    for (const isBusy of [false, true])
      test(`after ${name}${isBusy ? ', with requests under way,' : ''} the next user shares nothing with the last`, async ({
        app,
      }) => {
        const { page, cloud } = app;
        cloud.tokenLifetime(120);
        await signIn(page, cloud);
        await expect(app.water(3)).toBeVisible();
        const last = cloud.signIn().userId;
        const requests = isBusy ? await startRequests(app) : undefined;

        await end(app);
        await expect(app.landing.or(page.getByText('Almost there...'))).toBeVisible();
        // Only now, because leaving the page for an invitation still saves the last user's waiting increase.
        const values = JSON.stringify(cloud.data.observations.all());
        // Ends the holding before the next user signs in, whose own requests would otherwise hang.
        requests?.stopHolding();
        cloud.refuseRefresh(false);
        cloud.clear();
        await signInNext(app);
        // The worst late response is a 401, because it triggers a retry with the current token.
        for (const route of requests?.held ?? []) await route.fulfill({ status: 401 });
        // Gives a wrongly repeated request time to reach the server, because the checks below look
        // just once.
        await page.waitForTimeout(1000);

        const withToken = cloud.requests().filter(({ headers }) => headers.authorization);
        // The set holds each user once: a single user leaves others empty, and no user at all
        // leaves next undefined.
        const [next, ...others] = new Set(withToken.map(({ userId }) => userId));
        expect(others).toEqual([]);
        expect(next).toBeTruthy();
        expect(next).not.toBe(last);
        const aboutLast = withToken.filter(({ url, body }) => JSON.stringify([url, body]).includes(last));
        expect(aboutLast).toEqual([]);
        expect(JSON.stringify(cloud.data.observations.all())).toBe(values);
        await expect(page.getByText(/Sorry about that!|Network Error/)).toHaveCount(0);
      });
});

test('a page that the browser restores from its cache shows and stores nothing before it has loaded again', async ({
  app,
}) => {
  const { page, cloud, water, button, returnToForeground } = app;
  await signIn(page, cloud);
  await expect(water(3)).toBeVisible();
  // The reload fails, so that the page can be examined.
  await page.route(cloud.origin, (route) => route.abort('aborted'), { times: 1 });
  const reload = page.waitForRequest(`${cloud.origin}/`);
  // This session is stored between the two events, as if Jonas had signed in while the old page
  // lay in the cache.
  const { userId, refreshToken } = cloud.signIn('jonas');
  // The browser of the tests has no such cache. These are the events, and what happens between them.
  await page.evaluate((session) => {
    dispatchEvent(new PageTransitionEvent('pagehide', { persisted: true }));
    sessionStorage.session = session;
    dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
  }, JSON.stringify({ userId, refreshToken }));
  await reload;
  await expect(water(3)).toBeHidden();

  // Makes the old page, still in memory, refresh its token. That must not overwrite the session of
  // Jonas, whose untouched Water tile the reload then has to show.
  cloud.expireTokens();
  await Promise.all([page.waitForResponse('**/oauth/token'), returnToForeground()]);
  await settled(page);
  await page.reload();
  await expect(button(/^Water\s*Track It!/)).toBeVisible();
});

test('a save during an expired session is stored if the same user signs in again, and never for another', async ({
  app,
}) => {
  const { page, cloud, landing, water, plus, signInJonas } = app;
  async function saveAndExpire() {
    // The first call finds 3. The save, sent again after signing in, makes it 4, which the second
    // call finds.
    await water(3).or(water(4)).click();
    // One 401 and a refused refresh end the session before the save is stored. Clearing at the end
    // drops this refused try, so saves() then lists just later ones.
    cloud.mode('401', { match: 'UpdateObservation', times: 1 });
    cloud.refuseRefresh();
    await plus.click();
    await expect(landing).toBeVisible();
    cloud.refuseRefresh(false);
    cloud.clear();
  }
  const saves = () => cloud.requests('UpdateObservation').map(({ userId, status }) => [userId, status]);
  await signIn(page, cloud);
  await saveAndExpire();
  await signIn(page, cloud);
  await expect(water(4)).toBeVisible();
  expect(saves()).toEqual([[cloud.signIn().userId, 200]]);

  await saveAndExpire();
  await signInJonas();
  expect(saves()).toEqual([]);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('while the token service is down a save or a start fails as a lost connection; afterwards the app refreshes again', async ({
  app,
}) => {
  const { page, cloud, button, water, plus, goBack, returnToForeground } = app;
  await page.clock.install();
  await signIn(page, cloud);
  await water(3).click();
  // Counts the reports and empties the list, so none counts twice. Two reports split the text into
  // three pieces, which makes 2.
  const takeFailedRefreshes = () =>
    page.evaluate(
      () => JSON.stringify(Reflect.get(globalThis, 'serviceCalls').splice(0)).split('"SessionRefreshError"').length - 1,
    );
  /** The app reports a refresh when it gives up, so no try is still under way when the service comes back. */
  async function failRefreshes(count: number, start: () => Promise<unknown>) {
    cloud.mode('500', { match: 'oauth/token' });
    cloud.clear();
    // Until then the clock runs at its own pace, or a slow save would meet its time limit instead of the 401.
    await Promise.all([page.waitForResponse('**/oauth/token'), start()]);
    // Each round skips two seconds for the app, then waits 50 real milliseconds for answers, until
    // count refreshes have been reported as failed.
    for (let failed = 0; failed < count; failed += await takeFailedRefreshes()) {
      await page.clock.fastForward(2000);
      await page.waitForTimeout(50);
    }
    // Seven tries for each refresh, so 14 for a failed save with its two refreshes.
    expect(cloud.requests('oauth/token')).toHaveLength(7 * count);
    cloud.mode('normal');
  }
  async function failToSave() {
    cloud.mode('401', { match: 'UpdateObservation', times: 1 });
    // One refresh for the save, and one for reading the day again after it has failed.
    await failRefreshes(2, () => plus.click());
    await expect(page.getByRole('alertdialog').getByText('Network Error')).toBeVisible();
    await button('OK').click();
  }

  await failToSave();
  await button('Try Again').click();
  await expect(page.getByText('Saved', { exact: true })).toBeVisible();

  await failToSave();
  const refresh = page.waitForResponse('**/oauth/token');
  await returnToForeground();
  expect((await refresh).ok()).toBe(true);

  await goBack();
  await failRefreshes(1, () => page.reload());
  await expect(button('Try Again')).toBeVisible();
  await returnToForeground();
  await expect(water(4)).toBeVisible();
});

test.describe(() => {
  test.use({ seed: 'surveyWithConsent' });

  test("a web page's token is removed on reload, and logging out revokes the session's tokens", async ({ app }) => {
    const { page, cloud, landing, logOut, button } = app;
    const stored = (): Promise<Record<string, string>> => page.evaluate(() => ({ ...sessionStorage }));
    await signIn(page, cloud);
    await page.getByTestId('notificationstab-button').click();
    await page.getByText('Weekly Check-in').click();
    await page.getByRole('radio', { name: /I agree/ }).click();
    await button('I Agree').click();
    await expect(page.frameLocator('[data-testid=applet-webview]').getByLabel('Good')).toBeVisible();
    const { session = '', 'norvale-ovra-accessToken': token } = await stored();
    const form = {
      grant_type: 'refresh_token',
      client_id: 'quorid-app',
      refresh_token: JSON.parse(session).refreshToken,
    };
    // Asks the server directly from the test, so the tokens read before can still be tried after
    // the page has deleted them.
    const statuses = async () => [
      (await fetch(`${cloud.origin}/v1/accounts`, { headers: { Authorization: `Bearer ${token}` } })).status,
      (await fetch(`${cloud.origin}/v1/oauth/token`, { method: 'POST', body: new URLSearchParams(form) })).status,
    ];
    expect(await statuses()).toEqual([200, 200]);

    await page.reload();
    await expect(page.getByRole('tab', { name: /^Settings/ })).toBeVisible();
    expect(Object.keys(await stored())).toEqual(['session']);

    cloud.mode('slow', { match: 'revoke', delay: 2000 });
    const revoked = page.waitForResponse('**/revoke');
    await logOut();
    await expect(landing).toBeVisible();
    // The answer takes two seconds, so the status is still undefined when the landing page shows.
    // It would be undefined without a request too, which the wait for revoked rules out.
    expect(cloud.requests('revoke')[0]?.status, 'the user waited for the server').toBeUndefined();
    await revoked;
    expect(await stored()).toEqual({});
    expect(await statuses()).toEqual([401, 400]);
  });
});

/**
 * Returns source text, since the scripts below run in the page and cannot reach functions of the
 * test.
 */
const failWith = (name: string) => `function () { throw new DOMException('Refused', '${name}'); }`;

/**
 * Each script prepares one fault. The first cuts the JSON off in the middle, and constructor is a
 * name that plain objects inherit, so a lookup without an own-key check would find something.
 */
const brokenStorages = {
  'holds damaged values': `sessionStorage.session = '{"userId'; localStorage.environment = 'constructor';`,
  'holds values of the wrong type': `sessionStorage.session = '{"userId":{},"refreshToken":5}'; localStorage.environment = '';`,
  'is forbidden': `for (const name of ['localStorage', 'sessionStorage'])
    Object.defineProperty(window, name, { get: ${failWith('SecurityError')} });`,
  'is full': `localStorage.clear(); Storage.prototype.setItem = ${failWith('QuotaExceededError')};`,
};

test.describe(() => {
  test.use({ allowsFailedRequests: false });

  for (const [name, script] of Object.entries(brokenStorages))
    test(`the app starts signed out, and signing in works, when the browser's storage ${name}`, async ({ app }) => {
      const { page, cloud, landing, water } = app;
      await expect(landing).toBeVisible();
      // An init script runs before the page's own scripts, but just in documents loaded later,
      // hence the reload.
      await page.addInitScript(script);
      await page.reload();
      await signIn(page, cloud);
      await expect(water(3)).toBeVisible();
    });
});

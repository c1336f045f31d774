/*
 * Holds back the response to a request, moves on to another user, project or screen, and then lets
 * the response arrive. Each table entry names the request and the steps that send it; `startLate`
 * ties them together and returns the function that releases the response. The first group checks
 * that the next user's screen, saving and sessions are unaffected, the second that no session
 * opens when nobody is signed in.
 */
import type { SeedName } from '../cloud/seeds/index';
import { settled, signIn } from './app';
import { type App, test } from './session';
import { expect } from './test';

test.use({ allowsFailedRequests: true });

type LateResponse = {
  seed?: SeedName;
  request: string;
  failure?: '500';
  /** Sends the request, and leaves the screen that waits for its response. */
  start(app: App): Promise<unknown>;
};

async function startSignIn({ page, cloud, received, goBack }: App) {
  await signIn(page, cloud);
  await received('POST /idp/sign-in');
  await goBack();
}

async function startSignUp({ page, received, goBack, followLink }: App) {
  await followLink();
  await page.getByRole('link', { name: 'Create Password' }).click();
  await page.getByLabel('Password', { exact: true }).fill('Secret1!word');
  await page.keyboard.press('Enter');
  await received('POST /signup');
  await goBack();
}

/**
 * Both the successful and the failed save use this. Waiting for the request before going back
 * ensures that the save is under way when the user logs out.
 */
async function saveAndLogOut(app: App) {
  await signIn(app.page, app.cloud);
  await app.water(3).click();
  await app.plus.click();
  await app.received('UpdateObservation');
  await app.goBack();
  await app.logOut();
}

async function openWaterAsJonas(app: App) {
  await app.signInJonas();
  await app.button(/^Water/).click();
}

/**
 * An entry without `next` goes on with `openWaterAsJonas`, so another user is signed in when the
 * response arrives.
 */
const lateResponses: Record<string, LateResponse & { next?(app: App): Promise<unknown> }> = {
  'a sign-in': { request: 'POST /idp/sign-in', start: startSignIn },
  'a confirmation by link': {
    seed: 'unconfirmedAccount',
    request: 'POST /auth/v1/api/confirm',
    async start({ cloud, received, followLink }) {
      // The test itself asks for this confirmation, outside the page, before it follows the link.
      const body = new URLSearchParams({ username: 'robin' });
      await fetch(`${cloud.origin}/idp/resend-confirmation`, { method: 'POST', body });
      await followLink();
      await received('POST /auth/v1/api/confirm');
    },
  },
  'a saved value': { request: 'UpdateObservation', start: saveAndLogOut },
  'a failed save': { request: 'UpdateObservation', failure: '500', start: saveAndLogOut },
  'a value saved in another project': {
    seed: 'twoProjects',
    request: 'UpdateProcedure',
    async start({ page, cloud, button, plus, received, goBack }) {
      await signIn(page, cloud);
      await button(/^Reading: 10 of/).click();
      await plus.click();
      await received('UpdateProcedure');
      await goBack();
    },
    // Here the user stays the same and the project changes. Both have a tracker named Reading, so
    // a response applied by name alone would show up in the wrong one.
    async next({ page, button }) {
      await page.getByRole('tab', { name: /^Settings/ }).click();
      await button(/^Lakeside/).click();
      await page.getByText(/^Harbor/).click();
      await page.getByRole('tab', { name: /^Home/ }).click();
      await button(/^Reading\s*Track It!/).click();
    },
  },
};

/** Leaves the request under way. The returned function lets its response arrive. */
async function startLate(app: App, { request, failure, start }: LateResponse) {
  // The hold has to be in place before the request is sent, or the response could arrive at once.
  const respond = app.cloud.hold(request, failure);
  await start(app);
  return async () => {
    respond();
    await settled(app.page);
  };
}

test.describe('a late response changes nothing for whoever uses the app by then', () => {
  for (const [name, { next = openWaterAsJonas, ...late }] of Object.entries(lateResponses))
    test.describe(() => {
      test.use({ seed: late.seed });
      test(name, async ({ app }) => {
        const { page, cloud, button, plus } = app;
        const respond = await startLate(app, late);
        await next(app);
        await expect(plus).toBeVisible();
        // Forgets the requests so far, so that the users collected below are those who send
        // requests from here on.
        cloud.clear();
        await respond();

        const amount = page
          .getByLabel(/^Tracker value/)
          .evaluateAll((fields) => fields.map((field) => field.ariaLabel));
        // One list covers both checks: the open tracker still shows 0, and no alert has appeared,
        // which would add its text as a further element.
        expect([...(await amount), ...(await page.getByRole('alertdialog').allInnerTexts())]).toEqual([
          'Tracker value, 0',
        ]);
        // Saving still works for the current user: 0 becomes 1, and the reload shows that the
        // server has kept it.
        await plus.click();
        await expect(page.getByText('Saved', { exact: true })).toBeVisible();
        await page.reload();
        await expect(button(/^(Water|Reading): 1 of/)).toBeVisible();
        // Requests without an authorization header don't count, and repeated users collapse into
        // one. The sessions left must belong to exactly these users, so a session opened by the
        // late response would fail the comparison.
        const users = cloud.requests().flatMap(({ headers, userId }) => (headers.authorization ? [userId] : []));
        await expect.poll(() => cloud.data.sessions.all().map(({ userId }) => userId)).toEqual([...new Set(users)]);
      });
    });

  const abandoned: Record<string, LateResponse> = {
    'a sign-in, after the next user has logged out': {
      request: 'POST /idp/sign-in',
      async start(app) {
        await startSignIn(app);
        await app.signInJonas();
        await app.logOut();
      },
    },
    'a sign-up by invitation': { request: 'POST /signup/auth/v1/api/signup', start: startSignUp },
  };
  for (const [name, late] of Object.entries(abandoned))
    test(`${name}, opens no account by itself`, async ({ app }) => {
      const respond = await startLate(app, late);
      await respond();
      // Depending on the case, the app ends on either of these two screens.
      await expect(app.landing.or(app.page.getByText('Almost there...'))).toHaveCount(1);
      await expect.poll(() => app.cloud.data.sessions.all()).toEqual([]);
    });
});

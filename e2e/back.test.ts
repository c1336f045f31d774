import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import { openInTest, signIn } from './app.ts';

async function open(context: TestContext, options?: Parameters<typeof openInTest>[1]) {
  const app = await openInTest(context, options);
  const { page } = app;
  const browser = await page.context().newCDPSession(page);
  const history = () => browser.send('Page.getNavigationHistory');
  async function step(offset: number) {
    const { currentIndex, entries } = await history();
    const entry = entries[currentIndex + offset];
    if (entry) await browser.send('Page.navigateToHistoryEntry', { entryId: entry.id });
  }
  /**
   * A press that is correctly ignored changes nothing on screen, so this waits until the history index stops changing.
   */
  async function press(offset: number) {
    await step(offset);
    let before: number;
    do {
      before = (await history()).currentIndex;
      await page.waitForTimeout(300);
    } while (before !== (await history()).currentIndex);
  }
  const leave = () => step(-1).then(() => page.waitForURL('about:blank'));
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await signIn(page, app.cloud);
  return { ...app, history, step, button, leave, back: () => press(-1), forward: () => press(1) };
}

test('Back closes a picker, a screen and a tab in turn, and only then leaves the app', async (context) => {
  const { page, cloud, problems, history, button, back, forward, leave } = await open(context);
  await button(/^Reading/).click();
  await page.getByTestId('settingstab-button').click();
  await page.getByText('Profile').click();
  const before = await history();
  await page.getByRole('heading', { name: 'Profile' }).waitFor();
  assert.equal(await page.locator('a[href]').count(), 0, "a link would show a screen's params in its URL");

  await back();
  await button('Log Out').waitFor();
  await forward();
  await back();
  await button('Increment tracker value').waitFor();
  // Browsers would skip an entry that was pushed without a gesture.
  assert.deepEqual(await history(), before);

  await button('Unit type').click();
  await page.getByRole('alertdialog').waitFor();
  await back();
  await page.getByRole('alertdialog').waitFor({ state: 'detached' });
  await button('Increment tracker value').waitFor();
  await back();
  await button(/^Water/).waitFor();
  assert.equal(page.url(), `${cloud.address}/`);
  assert.deepEqual(problems, []);

  await leave();
  await page.goForward();
  await button(/^Water/).click();
  await back();
  await button(/^Water/).waitFor();
});

test('after a reload, Back still leads out of a screen and then out of the app', async (context) => {
  const { page, history, button, back, leave } = await open(context);
  await button(/^Water/).waitFor();
  const { entries } = await history();
  await page.reload();
  await button(/^Water/).click();
  await back();
  await button(/^Water/).waitFor();
  assert.equal((await history()).entries.length, entries.length);
  await leave();
});

test('Back never skips a required agreement or its alert, however fast it is pressed', async (context) => {
  const { page, history, step, button, back, problems } = await open(context, { seed: 'agreementsDue' });
  await button('Review').waitFor();
  await back();
  await button('Review').click();
  await button('Decline').waitFor();
  const before = await history();
  for (let round = 0; round < 5; round += 1) {
    await step(-1);
    await step(-1);
    await back();
  }
  await button('Decline').waitFor();
  assert.deepEqual(await history(), before);
  assert.deepEqual(problems, []);
  assert.equal(await page.getByRole('alertdialog').count(), 0);
});

test("Back goes through a web page's own history, unless the survey forbids it, and ignores a closed page's", async (context) => {
  const { page, button, back, leave, problems } = await open(context, { seed: 'surveyWithConsent' });
  const survey = page.frameLocator('[data-testid=applet-webview]');
  const body = survey.locator('body');
  const tell = (message: string) => body.evaluate((_, text) => parent.postMessage(text, '*'), message);
  const waitForHash = (hash: string) => page.waitForFunction((expected) => frames[0]?.location.hash === expected, hash);
  const notification = page.getByText('Weekly Check-in').first();
  await page.getByTestId('notificationstab-button').click();
  await notification.click();
  await page.getByRole('radio', { name: /I agree/ }).click();
  await button('I Agree').click();
  await survey.getByLabel('Good').check();
  await body.evaluate(() => history.pushState(null, '', '#second'));
  await body.evaluate(() => location.assign('/surveys/done'));
  await survey.getByText('Your answers have been sent.').waitFor();

  await tell('disable-closing-survey');
  await back();
  await survey.getByText('Your answers have been sent.').waitFor();
  await tell('enable-closing-survey');
  await back();
  await waitForHash('#second');
  // The page's own `history.back()` works too.
  await body.evaluate(() => history.back());
  await waitForHash('');
  await back();
  await survey.owner().waitFor({ state: 'detached' });

  await notification.click();
  await survey.getByLabel('Good').check();
  await survey.getByLabel('Very well').check();
  await survey.getByRole('button', { name: 'Send answers' }).click();
  await survey.owner().waitFor({ state: 'detached' });
  await back();
  await button(/^Water/).waitFor();
  assert.deepEqual(problems, []);
  await leave();
});

/*
 * Checks that the browser's Back and Forward move through the app's own pickers, screens, tabs and
 * embedded web pages, and leave the app only when nothing is left to close. The tests drive the
 * real browser history through a DevTools session and compare its entries and current index. Most
 * steps use `back`, which waits for the history to settle; `step` doesn't wait, and serves for
 * rapid presses and for leaving the app.
 */
import type { Page } from '@playwright/test';
import type { TestCloud } from '../cloud/testing';
import { signIn } from './app';
import { expect, test } from './test';

/** Signs in, and returns what drives the browser's own Back and Forward. */
async function open(page: Page, cloud: TestCloud) {
  // The DevTools protocol exposes the history's index and entries, which a page's own script can't
  // list. It works in Chromium only.
  const browser = await page.context().newCDPSession(page);
  const history = () => browser.send('Page.getNavigationHistory');
  async function step(offset: number) {
    const { currentIndex, entries } = await history();
    // There is no entry beyond either end of the history, and the step then does nothing.
    const entry = entries[currentIndex + offset];
    if (entry) await browser.send('Page.navigateToHistoryEntry', { entryId: entry.id });
  }
  /**
   * A press that is correctly ignored changes nothing on screen, so this waits until the history index stops changing.
   */
  async function press(offset: number) {
    await step(offset);
    // The index has to be the same before and after a pause of 300 ms, so a correction that the
    // app makes after the press is waited for too.
    let before: number;
    do {
      before = (await history()).currentIndex;
      await page.waitForTimeout(300);
    } while (before !== (await history()).currentIndex);
  }
  // The tab showed about:blank before the app was opened, so arriving there proves that the app
  // was left.
  const leave = () => step(-1).then(() => page.waitForURL('about:blank'));
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await signIn(page, cloud);
  return { history, step, button, leave, back: () => press(-1), forward: () => press(1) };
}

test('Back closes a picker, a screen and a tab in turn, and only then leaves the app', async ({ page, cloud }) => {
  const { history, button, back, forward, leave } = await open(page, cloud);
  await button(/^Reading/).click();
  await page.getByTestId('settingstab-button').click();
  await page.getByText('Profile').click();
  // Taken while the deepest screen is open, to show later that closing screens leaves the entries
  // and the index unchanged.
  const before = await history();
  await expect(page.getByRole('heading', { name: 'Profile' })).toBeVisible();
  await expect(page.locator('a[href]'), "a link would show a screen's params in its URL").toHaveCount(0);

  await back();
  await expect(button('Log Out')).toBeVisible();
  // Forward must not reopen the profile. If it did, the next Back would only return to the
  // settings tab and not to the reading.
  await forward();
  await back();
  await expect(button('Increment tracker value')).toBeVisible();
  // Browsers would skip an entry that was pushed without a gesture.
  expect(await history()).toEqual(before);

  await button('Unit type').click();
  await expect(page.getByRole('alertdialog')).toBeVisible();
  // The first Back closes only the picker, and the screen below it stays. The second one closes
  // that screen.
  await back();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await expect(button('Increment tracker value')).toBeVisible();
  await back();
  await expect(button(/^Water/)).toBeVisible();
  expect(page.url()).toBe(`${cloud.origin}/`);

  await leave();
  // Back has to work again after the user returns to the app from outside.
  await page.goForward();
  await button(/^Water/).click();
  await back();
  await expect(button(/^Water/)).toBeVisible();
});

test('after a reload, Back still leads out of a screen and then out of the app', async ({ page, cloud }) => {
  const { history, button, back, leave } = await open(page, cloud);
  await expect(button(/^Water/)).toBeVisible();
  const { entries } = await history();
  await page.reload();
  await button(/^Water/).click();
  await back();
  await expect(button(/^Water/)).toBeVisible();
  // Reloading, opening a screen and closing it must not add entries, or leaving would take more
  // than one step.
  expect((await history()).entries.length).toBe(entries.length);
  await leave();
});

test.describe(() => {
  test.use({ seed: 'agreementsDue' });

  test('Back never skips a required agreement or its alert, however fast it is pressed', async ({ page, cloud }) => {
    const { history, step, button, back } = await open(page, cloud);
    await expect(button('Review')).toBeVisible();
    // The alert must survive this Back, since its button is pressed next.
    await back();
    await button('Review').click();
    await expect(button('Decline')).toBeVisible();
    const before = await history();
    // Each round sends two steps without waiting for the history to settle and then one that
    // waits, which makes 15 presses in all.
    for (let round = 0; round < 5; round += 1) {
      await step(-1);
      await step(-1);
      await back();
    }
    await expect(button('Decline')).toBeVisible();
    // An equal index and equal entries show that no press got through, not even one that left the
    // same screen visible.
    expect(await history()).toEqual(before);
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
  });
});

test.describe(() => {
  test.use({ seed: 'surveyWithConsent' });

  test("Back goes through a web page's own history, unless the survey forbids it, and ignores a closed page's", async ({
    page,
    cloud,
  }) => {
    const { button, back, leave } = await open(page, cloud);
    const survey = page.frameLocator('[data-testid=applet-webview]');
    const body = survey.locator('body');
    // Posts from inside the frame to its parent, which is how an embedded page talks to the app.
    const postToApp = (message: string) => body.evaluate((_, text) => parent.postMessage(text, '*'), message);
    // The frame's address is polled because going back inside it doesn't navigate the outer page.
    const waitForHash = (hash: string) =>
      page.waitForFunction((expected) => frames[0]?.location.hash === expected, hash);
    const notification = page.getByText('Weekly Check-in').first();
    await page.getByTestId('notificationstab-button').click();
    await notification.click();
    await page.getByRole('radio', { name: /I agree/ }).click();
    await button('I Agree').click();
    await survey.getByLabel('Good').check();
    // Gives the survey three history entries of its own: the form, the form at #second and the
    // final page.
    await body.evaluate(() => history.pushState(null, '', '#second'));
    await body.evaluate(() => location.assign('/surveys/done'));
    await expect(survey.getByText('Your answers have been sent.')).toBeVisible();

    await postToApp('disable-closing-survey');
    // While closing is disabled, Back may neither close the survey nor move within it.
    await back();
    await expect(survey.getByText('Your answers have been sent.')).toBeVisible();
    await postToApp('enable-closing-survey');
    await back();
    await waitForHash('#second');
    // The page's own `history.back()` works too.
    await body.evaluate(() => history.back());
    await waitForHash('');
    // The survey is at its first entry again, so this Back closes it.
    await back();
    await expect(survey.owner()).toHaveCount(0);

    await notification.click();
    await survey.getByLabel('Good').check();
    await survey.getByLabel('Very well').check();
    // Sending the answers closes the survey from within and not by Back, so the history that the
    // web page built up may be left behind.
    await survey.getByRole('button', { name: 'Send answers' }).click();
    await expect(survey.owner()).toHaveCount(0);
    // A single Back must lead from the notifications to the home screen, without first stepping
    // through the closed survey's entries.
    await back();
    await expect(button(/^Water/)).toBeVisible();
    await leave();
  });
});

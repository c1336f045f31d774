/*
 * Checks the Today applet inside its frame together with the page's back navigation around it.
 * Inside the applet, going back returns from a step to the list, and from the list to the home
 * screen. The second test takes the applet away by navigating its frame to another origin, after
 * which the header's button must still lead out.
 */
import { signIn } from './app';
import { expect, test } from './test';

test.describe(() => {
  test.use({ seed: 'fiveTasks' });

  test('the Today applet gets the session, and both back buttons go through its steps before they go home', async ({
    page,
    cloud,
  }) => {
    const applet = page.frameLocator('[data-testid=applet-webview]');
    const list = applet.getByRole('heading', { name: 'To do' });
    const badge = (count: number) => page.getByRole('img', { name: `${count} activities to complete` });
    const headerBack = () => page.getByRole('button', { name: 'Back', exact: true }).click();
    const browserBack = () => page.evaluate(() => history.back());
    await signIn(page, cloud);
    await badge(5).click();

    await applet.getByText('Share your sleep data').click();
    await page.getByRole('radio', { name: /I agree/ }).click();
    await page.getByRole('button', { name: 'I Agree' }).click();
    await expect(applet.locator('.done', { hasText: 'Share your sleep data' })).toBeVisible();

    // Both ways back must end at the list and not leave the screen, so each starts from a freshly
    // opened step.
    for (const goBack of [headerBack, browserBack]) {
      await applet.getByText('Watch: Wind down').click();
      await expect(applet.getByText('Mark as done')).toBeVisible();
      await goBack();
      await expect(list).toBeVisible();
    }
    // From the list, the same button goes home. One of five tasks was completed and the video was
    // only opened, so four remain.
    await headerBack();
    await expect(badge(4)).toBeVisible();
  });
});

test('the Today screen can be left after a link in the applet has led to another origin', async ({ page, cloud }) => {
  // Answers the foreign address within the test, so no real server is involved.
  await page.route('https://foreign.example/', (route) =>
    route.fulfill({ contentType: 'text/html', body: 'Elsewhere' }),
  );
  const applet = page.frameLocator('[data-testid=applet-webview]');
  await signIn(page, cloud);
  await page.getByTestId('today-tile-wrapper').click();
  await applet.getByText('Watch: Wind down').click();
  // The wait for the frame's `load` event is issued first, because the event could be missed if
  // the navigation started before it.
  await Promise.all([
    page
      .getByTestId('applet-webview')
      .evaluate((frame) => new Promise<void>((resolve) => frame.addEventListener('load', () => resolve()))),
    applet.getByText('Mark as done').evaluate(() => location.assign('https://foreign.example/')),
  ]);
  // The applet is on a step, where this button would normally lead to the list. With the applet
  // gone, one press must close the screen.
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page.getByTestId('applet-webview')).toHaveCount(0);
});

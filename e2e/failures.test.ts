/*
 * Makes requests fail one after another, from the sign-in to a lazily loaded screen, and checks
 * that the user can go on from each error. The first test is one long path: each failure is set up
 * just before the step that runs into it, and most are limited to one request so that the next
 * attempt gets further. The second test answers the configuration request with malformed values
 * and expects the home screen to appear regardless.
 */
import { openedUrl, signIn } from './app';
import { expect, test } from './test';

test.use({ allowsFailedRequests: true });

test('when the server fails, each screen shows an error with a way to continue, and nothing unsaved looks saved', async ({
  page,
  cloud,
}) => {
  // Locators are looked up anew at each use, so this one serves for every alert in the test.
  const alert = page.getByRole('alertdialog');
  const password = page.getByLabel('Password', { exact: true });
  const water = page.getByRole('button', { name: /^Water/ });

  cloud.mode('offline');
  await signIn(page, cloud);
  await expect(alert.getByText('Network Error')).toBeVisible();
  await alert.getByRole('button', { name: 'OK' }).click();
  // The offline mode was set without a limit, so it has to be ended before a single request can be
  // made to fail.
  cloud.mode('normal');
  cloud.mode('500', { match: 'sign-in', times: 1 });
  await password.press('Enter');
  await expect(alert.getByText('Sorry about that!')).toBeVisible();
  await alert.getByRole('button', { name: 'OK' }).click();

  cloud.mode('500', { match: 'GET /v1/accounts', times: 1 });
  // The form still holds what was typed, so Enter in the password field is a complete new attempt.
  await password.press('Enter');
  await expect(alert.getByText('Error occurred fetching account info')).toBeVisible();
  await alert.getByRole('button', { name: 'OK' }).click();
  cloud.mode('500', { match: 'app-config', times: 1 });
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByText('Sorry about that!')).toBeVisible();
  cloud.mode('500', { match: 'GET /v1/track-tiles/trackers', times: 1 });
  await page.getByRole('button', { name: 'Try Again' }).click();
  const retries = page.getByRole('button', { name: 'Try Again' });
  // At least two buttons must be there before the last is pressed. Otherwise `last` could pick the
  // one from the previous error.
  await expect(retries.nth(1)).toBeVisible();
  await retries.last().click();
  await expect(water).toBeVisible();

  // Without `times` this stays in force, so no later save succeeds either.
  cloud.mode('500', { match: 'UpdateObservation' });
  await water.click();
  await expect(page.getByRole('button', { name: 'Increment tracker value' })).toBeVisible();
  // Empties the array in place, so that calls from the earlier errors aren't counted below and new
  // ones still arrive in the same array.
  await page.evaluate(() => Reflect.get(globalThis, 'serviceCalls').splice(0));
  await page.getByRole('button', { name: 'Increment tracker value' }).click();
  await expect(alert.getByText('Sorry about that!')).toBeVisible();
  const calls: { operation: string }[] = await page.evaluate(() => Reflect.get(globalThis, 'serviceCalls'));
  expect(calls.filter(({ operation }) => operation === 'notify').length).toBe(1);
  // Starts waiting before the click that opens the address. Awaiting it here would block the test,
  // as nothing has been opened yet.
  const opened = openedUrl(page);
  await alert.getByRole('button', { name: 'Report' }).click();
  const mail = new URL(await opened);
  expect(mail.protocol).toBe('mailto:');
  expect(mail.searchParams.get('body') ?? '').toMatch(/Title: Sorry about that!/);
  await expect(page.getByText('Not saved.')).toBeVisible();
  await page.getByRole('button', { name: 'Go Back' }).click();
  // The tile has to show the count without the increment that failed.
  await expect(page.getByRole('button', { name: /^Water: 3 of/ })).toBeVisible();

  const files = '**/_expo/**';
  // The code of the settings screen is fetched when the screen is first opened, so blocking these
  // files makes the opening itself fail.
  await page.route(files, (route) => route.abort());
  await page.getByRole('button', { name: 'Open Tracker Settings' }).click();
  await expect(page.getByText('Network Error')).toBeVisible();
  await page.unroute(files);
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByText('Your active items')).toBeVisible();
});

test.describe(() => {
  test.use({ allowsFailedRequests: false });

  test("null and wrong types in a project's configuration count as absent", async ({ page, cloud }) => {
    // Has to be in place before the sign-in, which leads to the request for the configuration.
    await page.route('**/app-config', (route) =>
      route.fulfill({
        json: {
          homeTab: { tiles: ['trackTile', null], circleTiles: [null], trackTileSettings: { title: {} } },
          wearables: null,
          brand: { id: 'doderaz-outcomes', components: { HomeScreen: { options: { title: {} } } }, theme: 7 },
        },
      }),
    );
    await signIn(page, cloud);
    await expect(page.getByRole('button', { name: /^Water/ })).toBeVisible();
    // The titles in the configuration are objects instead of text, so the default title appears.
    await expect(page.getByText('Patient Dashboard')).toBeVisible();
  });
});

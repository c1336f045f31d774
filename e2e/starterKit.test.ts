/*
 * Runs the app built from the starter kit in a development build, with two projects on the server.
 * The first test is one long journey whose steps build on each other: sign-in in a separate
 * window, the tiles, then a change of account that must survive a reload. The second cuts the
 * connection and watches the toast.
 */
import { assertAccessible } from './accessible';
import { developmentBuild } from './kit';
import { expect, test } from './test';

test.use({ web: developmentBuild, seed: 'twoProjects' });

// The `page` fixture has already opened the root address; this moves on to the kit's app before
// each test.
test.beforeEach(({ page }) => page.goto('/sdk'));

test('the user of an app built from the starter kit signs in, sees the tiles of an account and changes it', async ({
  page,
  cloud,
}) => {
  const login = page.getByRole('button', { name: 'Login' });
  const tile = page.getByRole('button', { name: 'Lakeside Trails' });
  const tab = (name: string) => page.getByRole('tab', { name });

  cloud.clear();
  // The login opens a new window, so the wait for it has to begin before the click.
  const opened = page.context().waitForEvent('page');
  await login.click();
  const signIn = await opened;
  await signIn.getByLabel('Name or e-mail').fill(cloud.username);
  await signIn.getByLabel('Password').fill(cloud.password);
  await signIn.getByRole('button', { name: 'Continue' }).click();
  await expect(tile).toBeVisible();
  // Keeps the last part of each path, so "/v1/accounts" becomes "accounts". The comparison is
  // exact: a repeated, additional or reordered read fails it.
  const reads = cloud.requests('GET /v1/').map(({ path }) => path.replace(/.*\//, ''));
  expect(reads).toEqual(['accounts', '$me', 'projects', 'app-config']);

  await assertAccessible(page);
  const pages = {
    'My Study Progress': 'Your year in the study',
    'Clinic Visits': 'Your next visits',
    'Lakeside Trails': 'Walks near you',
  };
  for (const [title, content] of Object.entries(pages)) {
    await page.getByRole('button', { name: title }).click();
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await expect(page.frameLocator('iframe').getByText(content)).toBeVisible();
    await page.goBack();
  }
  await expect(tile).toBeVisible();

  await tab('Settings').click();
  await assertAccessible(page);
  await page.getByRole('button', { name: 'Profile' }).click();
  await expect(page.getByText('First Name: Maya')).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'Lakeside Health Research' }).click();
  await page.getByRole('button', { name: 'Harbor Sleep Lab' }).click();
  await expect(page.getByRole('button', { name: 'Harbor Sleep Lab' })).toBeVisible();
  await tab('Home').click();
  // The tile belongs to the first account, so it must be gone after the change.
  await expect(tile).toHaveCount(0);

  await page.reload();
  await tab('Settings').click();
  await expect(page.getByRole('button', { name: 'Harbor Sleep Lab' })).toBeVisible();
  await page.getByRole('button', { name: 'Logout' }).click();
  await expect(login).toBeVisible();
});

test.describe('offline', () => {
  // The fonts that the browser lacks load when a text first needs them.
  test.use({ allowsFailedRequests: true });

  test('a toast stays for as long as the device is offline, even if the user drags it away', async ({ page }) => {
    const toast = page.getByText('No internet connection');
    await page.context().setOffline(true);
    // `hover` waits until the toast has stopped moving.
    await toast.hover();
    // The handle is tied to this very element, whereas the locator would also match a successor.
    // That makes it possible to see the dragged toast disappear and then, with `toast.hover()`,
    // another one take its place.
    const first = await toast.elementHandle();
    await page.mouse.down();
    // The target lies above the top edge of the window, and the ten steps make it a drag rather
    // than a jump.
    await page.mouse.move(200, -150, { steps: 10 });
    await page.mouse.up();
    await first?.waitForElementState('hidden');
    await toast.hover();
    await page.context().setOffline(false);
    await expect(toast).toHaveCount(0);
  });
});

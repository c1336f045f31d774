import assert from 'node:assert/strict';
import { test } from 'node:test';
import { assertAccessible } from './accessible.ts';
import { openInTest, signIn } from './app.ts';

test('each project has its own tiles and values, and switching projects works by keyboard', async (context) => {
  const { page, cloud } = await openInTest(context, { seed: 'twoProjects' });
  const focused = () =>
    page.evaluate(() => {
      const element = document.querySelector(':focus');
      return element?.getAttribute('aria-label') ?? element?.textContent ?? '';
    });
  /** Tabs to the control and presses Enter. */
  async function enter(name: RegExp) {
    await assertAccessible(page);
    for (let presses = 0; !name.test(await focused()); presses++) {
      assert.ok(presses < 40, `the keyboard doesn't reach ${name}`);
      await page.keyboard.press('Tab');
    }
    await page.keyboard.press('Enter');
  }
  await signIn(page, cloud);
  await page.getByText('My Trackers').waitFor();
  await enter(/^SettingsTab/);
  await enter(/^Lakeside/);
  cloud.clear();
  await enter(/^Harbor/);
  await enter(/^HomeTab/);
  await page.getByText('My Evenings').waitFor();
  await enter(/^Reading/);
  await enter(/^Increment/);
  await page.getByText('Saved').waitFor();

  const accounts = cloud
    .requests(/track-tiles|Observations|CreateProcedure/)
    .map(({ headers }) => headers['norvale-account']);
  assert.ok(accounts.length > 2);
  assert.deepEqual([...new Set(accounts)], ['harbor']);

  const reading = page.getByRole('button', { name: /^Reading: 1 of/ });
  await enter(/^Go Back/);
  await reading.waitFor();
  cloud.clear();
  await page.reload();
  await reading.waitFor();
  const addresses = cloud.requests('GET').map(({ address }) => address);
  for (const start of ['/v1/accounts', '/v1/quorid/projects/', '/v1/features?project=ZRT'])
    assert.equal(addresses.filter((address) => address.startsWith(start)).length, 1, start);
});

test('the home screen shows when it is offline, and recovers by itself when the connection returns', async (context) => {
  const { page, cloud } = await openInTest(context);
  await signIn(page, cloud);
  await page.getByRole('button', { name: /^Water/ }).waitFor();
  await page.context().setOffline(true);
  await page.mouse.move(200, 100);
  await page.mouse.down();
  await page.mouse.move(200, 400, { steps: 10 });
  await page.mouse.up();
  await page.getByText('Network Error').waitFor();
  await page.context().setOffline(false);
  await page.getByRole('button', { name: /^Water/ }).waitFor();
});

test('logging out works offline, and the next user sees nothing of the previous one', async (context) => {
  const { page, cloud } = await openInTest(context, { seed: 'twoProjects' });
  const open = (tab: string) => page.getByTestId(`${tab}tab-button`).click();
  const unreadCount = page.getByTestId('notificationstab-button').getByTestId('unread-count');
  const [news] = cloud.data.notifications.where({ __typename: 'EngagementNotification' });
  assert.ok(news);
  cloud.data.notifications.put({ ...news, id: 'for-jonas', userId: cloud.signIn('jonas').userId });

  await signIn(page, cloud);
  await unreadCount.waitFor();
  await open('notifications');
  await open('settings');
  await page.getByRole('button', { name: /^Lakeside/ }).click();
  await page.getByTestId('select-account-harbor').click();
  await page.getByRole('button', { name: /^Harbor/ }).waitFor();
  await page.context().setOffline(true);
  await page.getByTestId('logout').click();
  await page.getByRole('link', { name: 'Sign In' }).waitFor();
  await page.context().setOffline(false);

  await signIn(page, { ...cloud, username: 'jonas' });
  await page.getByText('My Trackers').waitFor();
  await unreadCount.getByText('1').waitFor();
  await open('notifications');
  await page.getByTestId('notification-item-row-touchable-for-jonas').waitFor();
  assert.equal(await page.getByTestId(/^notification-item-row-touchable-/).count(), 1);
  await open('settings');
  await page.getByRole('button', { name: 'Profile' }).click();
  assert.equal(await page.getByLabel('First Name').inputValue(), 'Jonas');
});

test('an open tracker closes when the project changes, and saves nothing into the new project', async (context) => {
  const { page, cloud } = await openInTest(context, { seed: 'twoProjects' });
  await signIn(page, cloud);
  await page.getByRole('button', { name: /^Alcohol/ }).click();
  await page.getByText('My Target').waitFor();
  await page.getByRole('tab', { name: /^Settings/ }).click();
  await page.getByText(/^Lakeside Health/).click();
  await page.getByText(/^Harbor/).click();
  await page.getByRole('tab', { name: /^Home/ }).click();
  await page.getByRole('button', { name: /^Reading/ }).waitFor();
  await page.getByText('My Target').waitFor({ state: 'detached' });
  const accounts = cloud.requests('PUT /v1/track-tiles').map(({ headers }) => headers['norvale-account']);
  assert.deepEqual(accounts, ['lakeside']);
});

test('a project can restyle its screens, and the styles follow the window width', async (context) => {
  const { page, cloud } = await openInTest(context, { width: 375 });
  const [project] = cloud.data.projects.where({ accountId: 'lakeside' });
  assert.ok(project?.appConfig);
  const brand = {
    id: 'doderaz-outcomes',
    useHomeLogo: true,
    homeTitle: 'Lakeside',
    trackTileBackground: `${cloud.address}/pictures/scenes/trails`,
    styles: { header: { container: { display: 'flex' } } },
    components: { HomeScreen: { options: { headerShown: false } } },
  };
  cloud.data.projects.put({ ...project, appConfig: { ...project.appConfig, brand } });
  await signIn(page, cloud);
  await page.getByText('Lakeside', { exact: true }).waitFor();
  await page.locator('img[src$=trails]').first().waitFor({ state: 'attached' });
  assert.equal(await page.getByText('Patient Dashboard').count(), 0);
  const logo = page.getByTestId('default-logo');
  const size = async () => {
    const { width, height } = (await logo.boundingBox()) ?? {};
    return [width, height];
  };
  assert.deepEqual(await size(), [52, 50]);
  await page.setViewportSize({ width: 376, height: 844 });
  await page.waitForFunction(() => document.querySelector('[data-testid=default-logo]')?.clientWidth === 70);
  assert.deepEqual(await size(), [70, 68]);
});

test('the prompt to set up a device scrolls in a window that holds as little as a phone with large text', async (context) => {
  const { page, cloud } = await openInTest(context, { seed: 'wearableMissing', width: 320, height: 320 });
  await signIn(page, cloud);
  const skip = page.getByRole('link', { name: 'Skip for now' });
  await skip.waitFor();
  await page.mouse.move(160, 160);
  await page.mouse.wheel(0, 1000);
  await page.waitForTimeout(300);
  // Clicking the element itself would also scroll a container that the user can't scroll.
  const { x = 0, y = 0 } = (await skip.boundingBox()) ?? {};
  await page.mouse.click(x + 20, y + 20);
  await page.getByTestId('home-screen').waitFor({ timeout: 5000 });
});

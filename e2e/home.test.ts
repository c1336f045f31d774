/*
 * Follows the home screen through changes of project, user, connection, branding and window size.
 * The tests read the screen and also the requests that the fake cloud has recorded, whose account
 * header tells which project a value went to. Some change the cloud's data first, which has to
 * happen before `signIn` because the app loads it from there. `cloud.clear` marks the point from
 * which requests count.
 */
import assert from 'node:assert/strict';
import { assertAccessible } from './accessible';
import { signIn } from './app';
import { expect, test } from './test';

test.use({ allowsFailedRequests: true });

test.describe('with two projects', () => {
  test.use({ seed: 'twoProjects' });

  test('each project has its own tiles and values, and switching projects works by keyboard', async ({
    page,
    cloud,
  }) => {
    // Gives the label of the focused element, or its text if it has no label. With nothing focused
    // it gives an empty string, which matches none of the names used here.
    const focused = () =>
      page.evaluate(() => {
        const element = document.querySelector(':focus');
        return element?.getAttribute('aria-label') ?? element?.textContent ?? '';
      });
    /** Tabs to the control and presses Enter. */
    async function enter(name: RegExp) {
      // Every screen on the path gets checked for accessibility before the keyboard moves on.
      await assertAccessible(page);
      // Presses nothing if the control already has the focus. At most 40 Tabs are sent: if the
      // last one doesn't reach the control, `presses` is 40 and the check fails instead of looping
      // forever. The pattern must not have the `g` flag, which would make `test` remember its
      // position between rounds.
      for (let presses = 0; !name.test(await focused()); presses++) {
        expect(presses, `the keyboard doesn't reach ${name}`).toBeLessThan(40);
        await page.keyboard.press('Tab');
      }
      await page.keyboard.press('Enter');
    }
    await signIn(page, cloud);
    await expect(page.getByText('My Trackers')).toBeVisible();
    await enter(/^Settings/);
    await enter(/^Lakeside/);
    // Requests for the first project are dropped here, just before the switch, so that everything
    // recorded afterwards should belong to the second.
    cloud.clear();
    await enter(/^Harbor/);
    await enter(/^Home/);
    await expect(page.getByText('My Evenings')).toBeVisible();
    await enter(/^Reading/);
    await enter(/^Increment/);
    await expect(page.getByText('Saved')).toBeVisible();

    const accounts = cloud
      .requests(/track-tiles|Observations|CreateProcedure/)
      .map(({ headers }) => headers['norvale-account']);
    // Asks for several requests, so that the check of the header covers reading the tiles as well
    // as saving the value.
    expect(accounts.length).toBeGreaterThan(2);
    expect([...new Set(accounts)]).toEqual(['harbor']);

    // The single increment must show on the tile and, further down, survive a reload.
    const reading = page.getByRole('button', { name: /^Reading: 1 of/ });
    await enter(/^Go Back/);
    await expect(reading).toBeVisible();
    cloud.clear();
    await page.reload();
    await expect(reading).toBeVisible();
    const urls = cloud.requests('GET').map(({ url }) => url);
    // After a reload each of these may be fetched only once. The tile is awaited first, so the
    // start is complete when the requests are counted.
    for (const start of ['/v1/accounts', '/v1/quorid/projects/', '/v1/features?project=ZRT'])
      expect(urls.filter((url) => url.startsWith(start))).toHaveLength(1);
  });

  test('logging out works offline, and the next user sees nothing of the previous one', async ({ page, cloud }) => {
    const open = (tab: string) => page.getByTestId(`${tab}tab-button`).click();
    const unreadCount = page.getByTestId('notificationstab-button').getByTestId('unread-count');
    const [news] = cloud.data.notifications.where({ __typename: 'EngagementNotification' });
    assert(news);
    // The copy has its own id, so the first user keeps the original and the second has exactly one
    // notification.
    cloud.data.notifications.put({ ...news, id: 'for-jonas', userId: cloud.signIn('jonas').userId });

    await signIn(page, cloud);
    await expect(unreadCount).toBeVisible();
    // Visiting the tabs loads the first user's data, so there is something that could be left over
    // for the next user.
    await open('notifications');
    await open('settings');
    await page.getByRole('button', { name: /^Lakeside/ }).click();
    await page.getByTestId('select-account-harbor').click();
    await expect(page.getByRole('button', { name: /^Harbor/ })).toBeVisible();
    // Logging out mustn't depend on an answer from the server. The connection returns only after
    // the sign-in link is visible.
    await page.context().setOffline(true);
    await page.getByTestId('logout').click();
    await expect(page.getByRole('link', { name: 'Sign In' })).toBeVisible();
    await page.context().setOffline(false);

    // The same cloud with another user name, so both users share one set of data.
    await signIn(page, { ...cloud, username: 'jonas' });
    await expect(page.getByText('My Trackers')).toBeVisible();
    await expect(unreadCount.getByText('1')).toBeVisible();
    await open('notifications');
    await expect(page.getByTestId('notification-item-row-touchable-for-jonas')).toBeVisible();
    // One row in total: the row found above is there, and none of the first user's.
    await expect(page.getByTestId(/^notification-item-row-touchable-/)).toHaveCount(1);
    await open('settings');
    await page.getByRole('button', { name: 'Profile' }).click();
    await expect(page.getByLabel('First Name')).toHaveValue('Jonas');
  });

  test('an open tracker closes when the project changes, and saves nothing into the new project', async ({
    page,
    cloud,
  }) => {
    await signIn(page, cloud);
    await page.getByRole('button', { name: /^Alcohol/ }).click();
    await expect(page.getByText('My Target')).toBeVisible();
    await page.getByRole('tab', { name: /^Settings/ }).click();
    await page.getByText(/^Lakeside Health/).click();
    await page.getByText(/^Harbor/).click();
    await page.getByRole('tab', { name: /^Home/ }).click();
    await expect(page.getByRole('button', { name: /^Reading/ })).toBeVisible();
    await expect(page.getByText('My Target')).toHaveCount(0);
    // The list must hold exactly one save, sent for the project in which the tracker was opened. A
    // save after the switch would add a second entry.
    const accounts = cloud.requests('PUT /v1/track-tiles').map(({ headers }) => headers['norvale-account']);
    expect(accounts).toEqual(['lakeside']);
  });
});

test('the home screen shows when it is offline, and recovers by itself when the connection returns', async ({
  page,
  cloud,
}) => {
  await signIn(page, cloud);
  await expect(page.getByRole('button', { name: /^Water/ })).toBeVisible();
  await page.context().setOffline(true);
  // Pulls the screen down by 300 pixels, from 100 to 400, which asks for fresh data while there is
  // no connection.
  await page.mouse.move(200, 100);
  await page.mouse.down();
  await page.mouse.move(200, 400, { steps: 10 });
  await page.mouse.up();
  await expect(page.getByText('Network Error')).toBeVisible();
  await page.context().setOffline(false);
  // No button is pressed after the connection returns, so the tiles have to come back by
  // themselves.
  await expect(page.getByRole('button', { name: /^Water/ })).toBeVisible();
});

test('a project can restyle its screens, and the styles follow the window width', async ({ page, cloud }) => {
  await page.setViewportSize({ width: 375, height: 844 });
  const [project] = cloud.data.projects.where({ accountId: 'lakeside' });
  assert(project?.appConfig);
  const brand = {
    id: 'doderaz-outcomes',
    useHomeLogo: true,
    homeTitle: 'Lakeside',
    trackTileBackground: `${cloud.origin}/pictures/scenes/trails`,
    styles: { header: { container: { display: 'flex' } } },
    components: { HomeScreen: { options: { headerShown: false } } },
  };
  // Only the brand is replaced, and the rest of the project's configuration stays as it was.
  cloud.data.projects.put({ ...project, appConfig: { ...project.appConfig, brand } });
  await signIn(page, cloud);
  await expect(page.getByText('Lakeside', { exact: true })).toBeVisible();
  // Finds the picture by the end of the address given as `trackTileBackground`.
  await expect(page.locator('img[src$=trails]').first()).toBeAttached();
  await expect(page.getByText('Patient Dashboard')).toHaveCount(0);
  const logo = page.getByTestId('default-logo');
  expect(await logo.boundingBox()).toMatchObject({ width: 52, height: 50 });
  await page.setViewportSize({ width: 376, height: 844 });
  // One pixel decides: the logo is 52 wide at 375 and 70 at 376. The size is polled because the
  // layout follows the resize with a delay.
  await expect.poll(() => logo.boundingBox()).toMatchObject({ width: 70, height: 68 });
});

test.describe(() => {
  test.use({ seed: 'wearableMissing', viewport: { width: 320, height: 320 } });

  test('the prompt to set up a device scrolls in a window that holds as little as a phone with large text', async ({
    page,
    cloud,
  }) => {
    await signIn(page, cloud);
    const skip = page.getByRole('link', { name: 'Skip for now' });
    await expect(skip).toBeVisible();
    // The wheel acts on whatever is under the pointer, so the pointer goes to the middle of the
    // window first.
    await page.mouse.move(160, 160);
    await page.mouse.wheel(0, 1000);
    // The position is read once below, so the scrolling has to be over by then.
    await page.waitForTimeout(300);
    // Clicking the element itself would also scroll a container that the user can't scroll.
    const { x = 0, y = 0 } = (await skip.boundingBox()) ?? {};
    // If the prompt hadn't scrolled, the link would still lie outside the window, the click would
    // miss it and the home screen wouldn't appear.
    await page.mouse.click(x + 20, y + 20);
    await expect(page.getByTestId('home-screen')).toBeVisible({ timeout: 5000 });
  });
});

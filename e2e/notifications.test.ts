import assert from 'node:assert/strict';
import { settled, signIn } from './app';
import { expect, test } from './test';

test.use({ seed: 'manyNotifications', allowsFailedRequests: true });

/**
 * Notifications of other kinds are left out of the expected rows.
 */
const listed = ['SurveyAssigned', 'CircleAdminPost', 'PostReply', 'Engagement'].map((kind) => `${kind}Notification`);

test('notifications load page by page, new ones appear, deleted ones stay gone, and seen ones are marked as read', async ({
  page,
  cloud,
}) => {
  const tab = page.getByTestId('notificationstab-button');
  const badge = tab.getByTestId('unread-count');
  const rows = page.getByTestId(/^notification-item-row-touchable-/);
  const row = (id: string) => page.getByTestId(`notification-item-row-touchable-${id}`);
  // The ids in the order of the rows on the page, so that comparisons also cover sorting.
  const shown = () =>
    rows.evaluateAll((all) =>
      all.map(({ dataset }) => dataset.testid?.replace('notification-item-row-touchable-', '')),
    );
  const { userId } = cloud.signIn();
  // Computed anew at each call, because the test adds and deletes notifications. The newest comes
  // first.
  const expected = () =>
    cloud.data.notifications
      .where({ userId })
      .filter(({ __typename }) => listed.includes(__typename))
      .sort((one, other) => other.time.localeCompare(one.time))
      .map(({ id }) => id);
  const pages = () => cloud.requests('NotificationsListQuery');
  /** Scrolls until `count` rows have loaded. */
  const scrollTo = async (count: number) => {
    // The wheel acts on what is under the pointer, hence the hover over the last row before each
    // turn.
    while ((await rows.count()) < count)
      await rows
        .last()
        .hover()
        .then(() => page.mouse.wheel(0, 2000));
    await expect(rows).toHaveCount(count);
  };

  await signIn(page, cloud);
  await expect(badge.getByText('9+')).toBeVisible();
  await tab.click();
  await expect(badge).toHaveCount(0);
  await expect(rows.nth(9)).toBeVisible();
  expect(pages().length).toBe(1);
  await scrollTo(expected().length);
  // The first page and two more hold all rows, with no request sent twice.
  expect(pages().length).toBe(3);
  expect(await shown()).toEqual(expected());

  // When the app returns to the foreground, the list reloads from its first page.
  const [older] = cloud.data.notifications.where({ userId, __typename: 'EngagementNotification' });
  assert(older);
  // A copy with the current time sorts before all older ones, so it belongs at the top of the
  // list.
  const arrive = (id: string) => cloud.data.notifications.put({ ...older, id, time: new Date().toISOString() });
  arrive('news');
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(row('news')).toBeVisible();
  await expect(badge.getByText('1')).toBeVisible();
  await scrollTo(expected().length);
  expect(await shown()).toEqual(expected());

  // The first delete button is that of the newest row, 'news'.
  const deletion = page.getByRole('button', { name: 'Delete Item' }).first();
  await deletion.focus();
  await page.keyboard.press('Enter');
  await expect(row('news')).toHaveCount(0);
  await page.reload();
  await expect(tab).toBeVisible();
  await expect(page.getByTestId('home-screen')).toBeVisible();
  await expect(badge).toHaveCount(0);
  await tab.click();
  await expect(rows.nth(9)).toBeVisible();
  // After the reload only the first page of ten is there again, now without the deleted row.
  expect(await shown()).toEqual(expected().slice(0, 10));

  arrive('latest');
  // Pulls the list down by 300 pixels, from 100 to 400, in steps, as a finger would to refresh it.
  await page.mouse.move(200, 100);
  await page.mouse.down();
  await page.mouse.move(200, 400, { steps: 10 });
  await page.mouse.up();
  await expect(row('latest')).toBeVisible();
});

test('a page that fails to load is retried only by the user', async ({ page, cloud }) => {
  const rows = page.getByTestId(/^notification-item-row-touchable-/);
  const tryAgain = page.getByRole('button', { name: 'Try Again' });
  await signIn(page, cloud);
  await page.getByTestId('notificationstab-button').click();
  await expect(rows.nth(9)).toBeVisible();

  cloud.mode('500', { match: 'NotificationsListQuery' });
  await rows.first().hover();
  await page.mouse.wheel(0, 2000);
  await tryAgain.scrollIntoViewIfNeeded();
  await settled(page);
  // Requests made up to here are forgotten, so any found after settling would be an automatic
  // retry.
  cloud.clear();
  await settled(page);
  expect(cloud.requests('NotificationsListQuery')).toEqual([]);

  cloud.mode('normal');
  await tryAgain.click();
  // The eleventh row is the first of the second page.
  await expect(rows.nth(10)).toBeVisible();
});

test('pages load without scrolling until they fill a tall window', async ({ page, cloud }) => {
  // With ten rows to a page, the 21st row shows that a third page has loaded without any
  // scrolling.
  await page.setViewportSize({ width: 390, height: 4000 });
  await signIn(page, cloud);
  await page.getByTestId('notificationstab-button').click();
  await expect(page.getByTestId(/^notification-item-row-touchable-/).nth(20)).toBeVisible();
});

import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openInTest, signIn } from './app.ts';

const listed = ['SurveyAssigned', 'CircleAdminPost', 'PostReply', 'Engagement'].map((kind) => `${kind}Notification`);

test('notifications load page by page, new ones appear, deleted ones stay gone, and seen ones are marked as read', async (context) => {
  const { page, cloud } = await openInTest(context, { seed: 'manyNotifications' });
  const tab = page.getByTestId('notificationstab-button');
  const badge = tab.getByTestId('unread-count');
  const rows = page.getByTestId(/^notification-item-row-touchable-/);
  const row = (id: string) => page.getByTestId(`notification-item-row-touchable-${id}`);
  const shown = () =>
    rows.evaluateAll((all) =>
      all.map(({ dataset }) => dataset.testid?.replace('notification-item-row-touchable-', '')),
    );
  const { userId } = cloud.signIn();
  const expected = () =>
    cloud.data.notifications
      .where({ userId })
      .filter(({ __typename }) => listed.includes(__typename))
      .sort((one, other) => other.time.localeCompare(one.time))
      .map(({ id }) => id);
  const pages = () => cloud.requests('NotificationsListQuery');
  /** Scrolls until `count` rows have loaded. */
  const scrollTo = async (count: number) => {
    while ((await rows.count()) < count)
      await rows
        .last()
        .hover()
        .then(() => page.mouse.wheel(0, 2000));
    assert.equal(await rows.count(), count);
  };

  await signIn(page, cloud);
  await badge.getByText('9+').waitFor();
  await tab.click();
  await badge.waitFor({ state: 'detached' });
  await rows.nth(9).waitFor();
  assert.equal(pages().length, 1);
  await scrollTo(expected().length);
  assert.equal(pages().length, 3);
  assert.deepEqual(await shown(), expected());

  // When the app returns to the foreground, the list reloads from its first page.
  const [older] = cloud.data.notifications.where({ userId, __typename: 'EngagementNotification' });
  assert.ok(older);
  const arrive = (id: string) => cloud.data.notifications.put({ ...older, id, time: new Date().toISOString() });
  arrive('news');
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await row('news').waitFor();
  await badge.getByText('1').waitFor();
  await scrollTo(expected().length);
  assert.deepEqual(await shown(), expected());

  const deletion = page.getByRole('button', { name: 'Delete Item' }).first();
  await deletion.focus();
  await page.keyboard.press('Enter');
  await row('news').waitFor({ state: 'detached' });
  await page.reload();
  await tab.waitFor();
  await page.getByTestId('home-screen').waitFor();
  assert.equal(await badge.count(), 0);
  await tab.click();
  await rows.nth(9).waitFor();
  assert.deepEqual(await shown(), expected().slice(0, 10));

  arrive('latest');
  await page.mouse.move(200, 100);
  await page.mouse.down();
  await page.mouse.move(200, 400, { steps: 10 });
  await page.mouse.up();
  await row('latest').waitFor();
});

test('a page that fails to load is retried only by the user', async (context) => {
  const { page, cloud } = await openInTest(context, { seed: 'manyNotifications' });
  const rows = page.getByTestId(/^notification-item-row-touchable-/);
  const tryAgain = page.getByRole('button', { name: 'Try Again' });
  await signIn(page, cloud);
  await page.getByTestId('notificationstab-button').click();
  await rows.nth(9).waitFor();

  cloud.mode('500', { match: 'NotificationsListQuery' });
  await rows.first().hover();
  await page.mouse.wheel(0, 2000);
  await tryAgain.scrollIntoViewIfNeeded();
  await page.waitForTimeout(1000);
  cloud.clear();
  await page.waitForTimeout(1500);
  assert.deepEqual(cloud.requests('NotificationsListQuery'), []);

  cloud.mode('normal');
  await tryAgain.click();
  await rows.nth(10).waitFor();
});

test('pages load without scrolling until they fill a tall window', async (context) => {
  const { page, cloud } = await openInTest(context, { seed: 'manyNotifications', height: 4000 });
  await signIn(page, cloud);
  await page.getByTestId('notificationstab-button').click();
  await page
    .getByTestId(/^notification-item-row-touchable-/)
    .nth(20)
    .waitFor();
});

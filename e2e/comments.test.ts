/*
 * Opens a long comment thread from a notification and checks that adding to it disturbs neither
 * the loaded comments nor the composer. The first test loads one batch of earlier comments, then
 * opens a list of users and sends a reply with a picture, either of which could make the thread
 * start over. It goes on to the circle's feed to test the focus there. The second first fills the
 * cloud with a hundred more comments and loads most of them before it writes one.
 */
import { signIn } from './app';
import { expect, test } from './test';

test.use({ hasTouch: false });

test('a long thread keeps its loaded comments through a reply, and the composer its height and focus', async ({
  page,
  cloud,
}) => {
  // Screens further back can stay in the page, so the one on top is the last match.
  const thread = page.getByTestId('post-details-list').last();
  const composer = page.getByTestId('content-composer').last();
  await signIn(page, cloud);
  await page.getByTestId('notificationstab-button').click();
  await page.getByTestId('notification-item-row-touchable-notification-reply-to-comment').click();
  await page.getByText('View Post').click();
  await thread.getByText('Read 15 earlier comments...').click();
  await expect(thread.getByText('Read 5 earlier comments...')).toBeVisible();
  // A composer pressed below its natural height would have a `scrollHeight` above its
  // `clientHeight`.
  expect(
    await composer.evaluate((view) => view.scrollHeight === view.clientHeight),
    'the list squeezes the composer',
  ).toBe(true);

  // Opening a list of other users must not make the cached thread incomplete, which would reload its first page.
  await thread.getByTestId('👍 Reaction').click({ delay: 700 });
  await expect(page.getByRole('dialog').getByText('Priya Raman')).toBeVisible();
  await page.keyboard.press('Escape');

  // Neither must a new reply with an attachment.
  await thread.evaluate((list) => list.lastElementChild?.scrollIntoView(false));
  await thread.getByTestId('post-readypost-favourites-25').getByLabel('Add a reply').click();
  await page.keyboard.type('With a picture');
  await composer.getByLabel('Choose image').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Choose from Library').click();
  await (await chooser).setFiles('cloud/media/videos/walk.jpg');
  await expect(composer.getByLabel('Remove image')).toBeVisible();
  await composer.getByText('Post', { exact: true }).click();
  await expect(thread.getByTestId('enabled-attachment')).toBeVisible();

  // A thread reloaded from its first page would offer 15 earlier comments again.
  await expect(thread.getByText('Read 5 earlier comments...')).toHaveCount(1);
  const replies = cloud.data.posts.where({ parentId: 'post-favourites-25' });
  expect(replies.map(({ message, files }) => [message, files?.length])).toEqual([['With a picture', 1]]);

  // The feed behind the screen still reports the end of a scroll, or rows that have moved.
  await page.getByRole('button', { name: /post in Lakeside Walkers/ }).click();
  const feed = page.getByTestId('circle-details-list');
  await feed.getByTestId('post-readypost-picture-1').getByLabel('Add a reply').click();
  await expect(composer.locator('textarea:focus')).toBeVisible();
  // Sends the event without any movement. The field must not take it for a user's scroll and lose
  // the focus.
  await feed.dispatchEvent('scroll');
  await expect(composer.locator('textarea:focus')).toHaveCount(1);
});

test('a new comment is in view however many earlier ones have been loaded', async ({ page, cloud }) => {
  const [last] = cloud.data.posts.where({ id: 'post-favourites-25' });
  for (let count = 1; last && count <= 100; count++) {
    // Each copy is a second older than the one before, so all of them come before the original
    // comment.
    const createdAt = new Date(Date.parse(last.createdAt) - count * 1000).toISOString();
    // The messages have one to five lines, for example five for count 4 and one for count 5, so
    // the rows differ in height.
    cloud.data.posts.put({
      ...last,
      id: `more-${count}`,
      message: `Route ${count}\n`.repeat((count % 5) + 1),
      createdAt,
    });
  }
  const thread = page.getByTestId('post-details-list').last();
  const composer = page.getByTestId('content-composer').last();
  await signIn(page, cloud);
  await page.getByTestId('notificationstab-button').click();
  await page.getByTestId('notification-item-row-touchable-notification-reply-to-comment').click();
  await page.getByText('View Post').click();
  // The 15 from before and the 100 new ones make 115. Eight clicks, the last at 45, leave 35.
  // Waiting for the next number keeps a click from hitting the old button.
  for (let left = 115; left > 35; left -= 10) {
    await thread.getByText(`Read ${left} earlier comments...`).click();
    await expect(thread.getByText(`Read ${left - 10} earlier comments...`)).toBeVisible();
  }
  await composer.getByLabel('Compose message').click();
  await page.keyboard.type('The newest of all');
  await composer.getByText('Post', { exact: true }).click();
  // The ratio of 1 demands the whole comment, not just an edge of it.
  await expect(thread.getByText('The newest of all')).toBeInViewport({ ratio: 1 });
});

import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openInTest, signIn } from './app.ts';

test('a long thread keeps its loaded comments through a reply, and the composer its height and focus', async (context) => {
  const { page, cloud } = await openInTest(context, { hasTouch: false });
  const thread = page.getByTestId('post-details-list').last();
  const composer = page.getByTestId('content-composer').last();
  await signIn(page, cloud);
  await page.getByTestId('notificationstab-button').click();
  await page.getByTestId('notification-item-row-touchable-notification-reply-to-comment').click();
  await page.getByText('View Post').click();
  await thread.getByText('Read 15 earlier comments...').click();
  await thread.getByText('Read 5 earlier comments...').waitFor();
  assert.ok(
    await composer.evaluate((view) => view.scrollHeight === view.clientHeight),
    'the list squeezes the composer',
  );

  // Opening a list of other users must not make the cached thread incomplete, which would reload its first page.
  await thread.getByTestId('👍 Reaction').click({ delay: 700 });
  await page.getByRole('dialog').getByText('Priya Raman').waitFor();
  await page.keyboard.press('Escape');

  // Neither must a new reply with an attachment.
  await thread.evaluate((list) => list.lastElementChild?.scrollIntoView(false));
  await thread.getByTestId('post-readypost-favourites-25').getByLabel('Add a reply').click();
  await page.keyboard.type('With a picture');
  await composer.getByLabel('Choose image').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Choose from Library').click();
  await (await chooser).setFiles('cloud/media/videos/walk.jpg');
  await composer.getByLabel('Remove image').waitFor();
  await composer.getByText('Post', { exact: true }).click();
  await thread.getByTestId('enabled-attachment').waitFor();

  assert.equal(await thread.getByText('Read 5 earlier comments...').count(), 1);
  const replies = cloud.data.posts.where({ parentId: 'post-favourites-25' });
  assert.deepEqual(
    replies.map(({ message, files }) => [message, files?.length]),
    [['With a picture', 1]],
  );

  // The feed behind the screen still reports the end of a scroll, or rows that have moved.
  await page.getByRole('button', { name: /post in Lakeside Walkers/ }).click();
  const feed = page.getByTestId('circle-details-list');
  await feed.getByTestId('post-readypost-picture-1').getByLabel('Add a reply').click();
  await composer.locator('textarea:focus').waitFor();
  await feed.dispatchEvent('scroll');
  assert.equal(await composer.locator('textarea:focus').count(), 1);
});

/*
 * Takes one post through what opens on top of it in a browser: the list of people who reacted, the
 * emoji picker, and the download and preview of its PDF. The steps share that post, so a sheet has
 * to be gone before the next step.
 */
import { signIn } from './app';
import { expect, test } from './test';

test("a post's sheets scroll and close without opening the post, and its document can be saved and read", async ({
  page,
  cloud,
}) => {
  for (const { id } of cloud.data.posts.where({ parentId: 'circle-lakeside' }))
    if (id !== 'post-document') cloud.data.posts.remove(id);
  // Everyone reacts, since the check for the second page needs at least 16 rows: nth(15) counts
  // from zero.
  for (const { id: userId } of cloud.data.people.all())
    cloud.data.reactions.put({ id: `cheer ${userId}`, postId: 'post-document', userId, type: '🎉' });
  await signIn(page, cloud);
  await page.getByText('Walk with us').click();
  const post = page.getByTestId('post-readypost-document');

  await post.getByTestId('🎉 Reaction').click({ delay: 700 });
  const list = page.getByRole('dialog', { name: 'List of users who reacted' });
  const people = list.getByText(/^\p{Regional_Indicator}{2} /u);
  await people.first().hover();
  await page.mouse.wheel(0, 1000);
  // The second page.
  await expect(people.nth(15)).toBeVisible();
  // Going back must close just the sheet, because the steps below still use the post.
  await page.goBack();
  await expect(list).toHaveCount(0);

  await post.getByRole('button', { name: /reaction/i }).click();
  await page.getByPlaceholder('Search Emoji').fill('partyparrot');
  await page
    .getByRole('button', { name: /parrot/i })
    .last()
    .click();
  await expect(post.getByTestId('partyparrot Reaction').locator('img')).toBeVisible();

  await post.getByText('The Lake Loop.pdf').click();
  // The wait starts before the click, or a quick download could be missed.
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    page.getByRole('button', { name: 'Download' }).click(),
  ]);
  expect(download.suggestedFilename()).toBe('The Lake Loop.pdf');

  await post.getByText('The Lake Loop.pdf').click();
  await page.getByText('Preview (read only)').click();
  const viewer = page.frameLocator('iframe');
  await expect(viewer.locator('canvas', { hasText: 'Lake Loop' })).toBeVisible();
  await expect(viewer.getByText('Download')).toBeHidden();
});

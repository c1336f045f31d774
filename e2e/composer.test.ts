/*
 * Follows one composer through everything that can take the focus from it, and checks that its
 * text still goes to the comment being answered. `openPost` signs in, opens the post and returns
 * helpers bound to that page and cloud. The single test then sends three replies to the same
 * comment: with a photo after a refused upload, by keyboard alone, and after the composer was
 * dismissed. Each is judged by the `parentId` that the cloud stored.
 */
import type { Page } from '@playwright/test';
import type { TestCloud } from '../cloud/testing';
import { passTapGuard } from '../testing/passTapGuard';
import { signIn } from './app';
import { expect, test } from './test';

test.use({ hasTouch: false, allowsFailedRequests: true });

const photo = 'cloud/media/videos/walk.jpg';
const uploadUrl = /\/files\/upload\//;

/** Opens the post with 25 comments. */
async function openPost(page: Page, cloud: TestCloud) {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await signIn(page, cloud);
  await page.getByTestId('notificationstab-button').click();
  await page.getByText('Elena Petrova replied to you').click();
  await page.getByText('View Post').click();
  await expect(page.getByText('What a list.')).toBeVisible();

  return {
    button,
    field: page.getByRole('textbox', { name: 'Compose message' }).last(),
    async pickPhoto() {
      await button('Choose image').click();
      const chooser = page.waitForEvent('filechooser');
      await button('Choose from Library').click();
      await (await chooser).setFiles(photo);
      await expect(button('Remove image')).toBeVisible();
    },
    /** The post with this message, once the server has it. */
    async stored(message: string) {
      // Sending takes a while, so it polls. A message stored twice fails as well, because the
      // length must be 1.
      await expect.poll(() => cloud.data.posts.where({ message })).toHaveLength(1);
      return cloud.data.posts.where({ message })[0];
    },
  };
}

test('a reply stays a reply through the picker, the help and a failed upload, with a mouse or with Tab', async ({
  page,
  cloud,
}) => {
  const { button, field, pickPhoto, stored } = await openPost(page, cloud);
  const lastReplyButton = button('Add a reply').last();
  const lastComment = 'post-favourites-25';

  // Leaving the field hides the toolbar and moves the list, which must wait until the click has landed.
  await field.click();
  await lastReplyButton.hover();
  await page.mouse.wheel(0, 2000);
  await page.waitForTimeout(300);
  await lastReplyButton.click({ delay: 100 });
  await page.keyboard.type('My view');
  await button('Text info').click();
  await button('Close').click();
  await pickPhoto();

  // Refuses one upload only, so the second press of `Post` reaches the server.
  await page.route(uploadUrl, (route) => route.fulfill({ status: 403 }), { times: 1 });
  await button('Post').click({ delay: 100 });
  await expect(page.getByText('Something went wrong with the file upload')).toBeVisible();
  await button('Dismiss').click();
  await expect(field).toHaveValue('My view');

  await page.evaluate(passTapGuard);
  // Gives the browser a cookie that it could send to the cloud, so the missing cookie below proves
  // something.
  await page.context().addCookies([{ name: 'session', value: 'secret', url: cloud.origin }]);
  await button('Post').click();
  const reply = await stored('My view');
  expect([reply?.parentId, reply?.files?.length]).toEqual([lastComment, 1]);
  const sent = cloud
    .requests(uploadUrl)
    .map(({ headers }) => [headers['content-type'], headers.authorization, headers.cookie]);
  // One entry for two attempts: the refused one was answered by the route and never reached the
  // cloud.
  expect(sent).toEqual([['image/jpeg', undefined, undefined]]);
  // The picture is shown from the local file, as a `blob:` address with the file's name after the
  // `#`.
  const shown = page.getByTestId('post-details-list').locator('img[src^="blob:"][src$="#/walk.jpg"]').last();
  const size = await shown.evaluate((image: HTMLImageElement) =>
    image.decode().then(() => [image.naturalWidth, image.naturalHeight]),
  );
  expect(size).toEqual([1620, 1080]);
  const toast = await page.getByText('Upload successful!').boundingBox();
  const { y: top = 0 } = (await field.boundingBox()) ?? {};
  // The toast's lower edge must lie above the field, so it doesn't cover what the user types.
  expect(toast && toast.y + toast.height).toBeLessThan(top);

  await button('Add a reply').last().click();
  await page.keyboard.type('By keyboard');
  // Tab takes the focus from the field as a click does, yet the toolbar must stay for `Post` to be
  // reached.
  for (const key of ['Tab', 'Tab', 'Tab', 'Enter']) await page.keyboard.press(key);
  expect((await stored('By keyboard'))?.parentId).toBe(lastComment);

  // A click beside the composer is the browser's way to dismiss the keyboard.
  await button('Add a reply').last().click();
  await page.keyboard.type('After a pause');
  await page.mouse.click(2, 300);
  // The toolbar has gone, but the draft and its target must outlast that until the field is
  // clicked again.
  await expect(button('Post')).toHaveCount(0);
  await field.click();
  await button('Post').click({ delay: 100 });
  expect((await stored('After a pause'))?.parentId).toBe(lastComment);
});

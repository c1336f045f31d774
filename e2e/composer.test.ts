import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import { passTapGuard } from '../testing/passTapGuard.ts';
import { openInTest, signIn } from './app.ts';

const photo = 'cloud/media/videos/walk.jpg';
const uploadUrl = /\/files\/upload\//;

/** Opens the post with 25 comments, on a desktop without touch. */
async function openPost(context: TestContext) {
  const { page, cloud } = await openInTest(context, { hasTouch: false });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await signIn(page, cloud);
  await page.getByTestId('notificationstab-button').click();
  await page.getByText('Elena Petrova replied to you').click();
  await page.getByText('View Post').click();
  await page.getByText('What a list.').waitFor();

  return {
    page,
    cloud,
    button,
    field: page.getByRole('textbox', { name: 'Compose message' }).last(),
    async pickPhoto() {
      await button('Choose image').click();
      const chooser = page.waitForEvent('filechooser');
      await button('Choose from Library').click();
      await (await chooser).setFiles(photo);
      await button('Remove image').waitFor();
    },
    /** The post with this message, once the server has it. */
    async stored(message: string) {
      for (let tries = 0; tries < 200 && !cloud.data.posts.where({ message }).length; tries++)
        await page.waitForTimeout(50);
      const [post, ...copies] = cloud.data.posts.where({ message });
      assert.ok(post);
      assert.deepEqual(copies, []);
      return post;
    },
  };
}

test('a reply stays a reply through the picker, the help and a failed upload, with a mouse or with Tab', async (context) => {
  const { page, cloud, button, field, pickPhoto, stored } = await openPost(context);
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

  await page.route(uploadUrl, (route) => route.fulfill({ status: 403 }), { times: 1 });
  await button('Post').click({ delay: 100 });
  await page.getByText('Something went wrong with the file upload').waitFor();
  await button('Dismiss').click();
  assert.equal(await field.inputValue(), 'My view');

  await page.evaluate(passTapGuard);
  await page.context().addCookies([{ name: 'session', value: 'secret', url: cloud.address }]);
  await button('Post').click();
  const reply = await stored('My view');
  assert.deepEqual([reply.parentId, reply.files?.length], [lastComment, 1]);
  const sent = cloud
    .requests(uploadUrl)
    .map(({ headers }) => [headers['content-type'], headers.authorization, headers.cookie]);
  assert.deepEqual(sent, [['image/jpeg', undefined, undefined]]);
  const shown = page.getByTestId('post-details-list').locator('img[src^="blob:"][src$="#/walk.jpg"]').last();
  const size = await shown.evaluate((image: HTMLImageElement) =>
    image.decode().then(() => [image.naturalWidth, image.naturalHeight]),
  );
  assert.deepEqual(size, [1620, 1080]);

  await button('Add a reply').last().click();
  await page.keyboard.type('By keyboard');
  for (const key of ['Tab', 'Tab', 'Tab', 'Enter']) await page.keyboard.press(key);
  assert.equal((await stored('By keyboard')).parentId, lastComment);

  // A click beside the composer is the browser's way to dismiss the keyboard.
  await button('Add a reply').last().click();
  await page.keyboard.type('To everybody');
  await page.mouse.click(2, 300);
  await button('Post').waitFor({ state: 'detached' });
  await field.click();
  await button('Post').click({ delay: 100 });
  assert.equal((await stored('To everybody')).parentId, 'post-favourites');
});

/*
 * Runs with animations on, and leaves a screen before its entrance has ended, to see that the list
 * behind it is restored.
 */
import { signIn } from './app';
import { expect, test } from './test';

test.use({ reducedMotion: 'no-preference' });

test('a screen that is left while it still slides in gives back the focus and the scroll position', async ({
  page,
  cloud,
}) => {
  const row = page.getByRole('button', { name: /Learning Library/ });
  const title = page.getByRole('heading', { name: 'Learn', exact: true });
  await signIn(page, cloud);
  await row.scrollIntoViewIfNeeded();
  const place = await row.boundingBox();
  for (let round = 0; round < 3; round += 1) {
    await row.press('Enter');
    // Waits for the title to exist, not for the slide to end.
    await title.waitFor({ state: 'attached' });
    await page.goBack();
  }
  await expect(title).toHaveCount(0);
  await expect(row).toBeFocused();
  await expect.poll(() => row.boundingBox()).toEqual(place);

  // Two quick clicks may open one screen only: a single step back must remove the title.
  await row.dblclick();
  await expect(title).toBeVisible();
  await page.goBack();
  await expect(title).toHaveCount(0);
});

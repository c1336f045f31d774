/*
 * Drives the tracker screens in a browser while the cloud fixture decides how saves are answered.
 * The first test makes one save fail, then holds back the answer to the next until the editor has
 * been left, so a late answer meets another screen. The second drags a row in the settings and
 * reads the resulting order on the home screen.
 */
import { passTapGuard } from '../testing/passTapGuard';
import { assertAccessible } from './accessible';
import { settled, signIn } from './app';
import { expect, test } from './test';

test.use({ allowsFailedRequests: true });

test("a pillar's value is added and changed; a failed save keeps the editor open, and a late one closes no other screen", async ({
  page,
  cloud,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const back = () => page.getByRole('button', { name: 'Go Back' }).click();
  await signIn(page, cloud);
  await button(/^Activity: 20 of/).click();
  await button('Add Cardio').click();
  await expect(button('Cardio 15 Minutes')).toBeVisible();
  await assertAccessible(page);
  await button('Cardio 15 Minutes').click();
  await page.getByRole('radio', { name: 'Running' }).click();
  await assertAccessible(page);

  // Just one request fails. Finding Save again after the message is dismissed shows that the
  // editor stayed open.
  cloud.mode('500', { match: 'UpdateProcedure', times: 1 });
  await button('Save').click();
  await button('OK').click();
  cloud.clear();
  // The answer waits until respond() is called, which happens after the editor has been left.
  const respond = cloud.hold('UpdateProcedure');
  await page.evaluate(passTapGuard);
  await button('Save').click();
  // Without this wait, going back could come before the save is even sent.
  await expect.poll(() => cloud.requests('UpdateProcedure')).toHaveLength(1);
  await back();
  respond();
  await expect(button('Running 15 Minutes').first()).toBeVisible();
  await settled(page);
  // Checked once, after things have settled: had the late answer closed this screen, the button
  // would be gone by now.
  expect(await button('Add Cardio').isVisible()).toBe(true);
  await back();
  // 20 at the start plus the entry's 15 minutes. Changing Cardio to Running leaves the amount
  // alone.
  await expect(button(/^Activity: 35 of/)).toBeVisible();
});

test('a tracker is dragged to another place, and the home screen follows', async ({ page, cloud }) => {
  await signIn(page, cloud);
  await page.getByLabel('Open Tracker Settings').click();
  await page.getByLabel('Reorder trackers').click();
  const rows = page.getByTestId(/^tracker-settings-row-/);
  await rows.filter({ hasText: 'Reading' }).hover();
  await page.mouse.down();
  // The dragged row may lie over this one, so force skips the check that the target itself
  // receives the pointer.
  await rows.filter({ hasText: 'Water' }).hover({ force: true });
  // Wait for the other rows to move aside.
  await page.waitForTimeout(300);
  await page.mouse.up();
  await page.getByLabel('Save tracker order').click();
  await expect(page.getByLabel('Reorder trackers')).toBeVisible();
  await page.getByRole('button', { name: 'Go Back' }).click();
  const first = page.getByRole('button', { name: /^(Water|Steps|Reading):/ }).first();
  await expect(first.filter({ hasText: 'Reading' })).toBeVisible();
});

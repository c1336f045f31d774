/*
 * Checks with a mouse that the app stays in a centred column of a wide window. Each test starts
 * signed in, and positions are judged against `column`, which fits only the width of 1440 set
 * here. The helpers build on `boxOf`: one checks that an element lies inside the column, the other
 * drags an element sideways. The tests then look at what a drag, a wheel turn, a double click or a
 * resize leaves behind on the page and in the fake cloud.
 */
import assert from 'node:assert/strict';
import type { Locator } from '@playwright/test';
import { settled, signIn } from './app';
import { expect, test } from './test';

test.use({ viewport: { width: 1440, height: 900 }, hasTouch: false });

/**
 * The column is centred: (1440 - 420) / 2 = 510.
 */
const column = { x: 510, width: 420 };

test.beforeEach(({ page, cloud }) => signIn(page, cloud));

/**
 * An element that isn't visible has no box, so the test stops here and the callers get plain
 * numbers.
 */
async function boxOf(element: Locator) {
  const box = await element.boundingBox();
  assert(box);
  return box;
}

async function assertInColumn(element: Locator) {
  // Scroll positions are applied on the next frame, including the restored position of a screen that is shown again.
  await element.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))));
  const { x, width } = await boxOf(element);
  // Both edges count as inside: with a width of 420 only an x of 510 passes.
  expect(x >= column.x && x + width <= column.x + column.width, `${element} spans ${x} to ${x + width}`).toBe(true);
}

async function dragSideways(element: Locator, distance: number) {
  const { mouse } = element.page();
  // Hovering scrolls the element into view and waits until it stands still, so the box read next
  // is the one under the pointer. The drag starts at its centre.
  await element.hover();
  const { x, y, width, height } = await boxOf(element);
  await mouse.down();
  await mouse.move(x + width / 2 + distance, y + height / 2, { steps: 10 });
  await mouse.up();
}

test('in a wide window a mouse reaches the last tracker, opens it, and the browser goes back', async ({ page }) => {
  const trackers = page.getByTestId(/^open-tracker-details-button-/);
  await dragSideways(trackers.nth(2), -650);
  await assertInColumn(trackers.nth(8));
  await expect(page.getByText('My Target'), 'the drag opened a tracker').toHaveCount(0);

  await trackers.nth(8).hover();
  await page.mouse.wheel(600, 0);
  await assertInColumn(trackers.last());
  await trackers.last().click();
  await expect(page.getByText('My Target')).toBeVisible();

  await page.goBack();
  await expect(page.getByText('My Target')).toHaveCount(0);
  await assertInColumn(trackers.last());
});

test('a drag on a quick add records nothing, and a click after it does', async ({ page, cloud }) => {
  await page.getByRole('button', { name: /^Activity: 20 of/ }).click();
  const cardio = page.getByRole('button', { name: 'Add Cardio' });
  // The row can't scroll past its start, so the mouse is released on the same button.
  await dragSideways(cardio, 30);
  await dragSideways(cardio, -30);
  // A check that nothing was sent passes at once if it comes too early, so the page has to come to
  // rest first.
  await settled(page);
  expect(cloud.requests('CreateProcedure')).toEqual([]);
  await cardio.click();
  await expect(page.getByRole('button', { name: 'Cardio 15 Minutes' })).toBeVisible();
});

test('a double click on "Post" posts once, and presses nothing on the circle below', async ({ page, cloud }) => {
  const createPost = page.getByRole('button', { name: 'Create Post' });
  await page.getByText('Everyday Habits').click();
  await createPost.click();
  await page.getByRole('textbox', { name: 'What do you want to share?' }).fill('Twelve floors');
  // The second click lands on the same spot, where the circle may already be showing.
  await page.getByRole('button', { name: 'Post', exact: true }).dblclick();
  await expect(page.getByText('Twelve floors')).toBeVisible();
  await settled(page);
  await expect(createPost).toBeVisible();
  // Counted in the cloud's data, because a second post might not be on the page yet.
  expect(cloud.data.posts.where({ message: 'Twelve floors' })).toHaveLength(1);
});

test('dialogs stay in the column, and the app follows the window as it is resized', async ({ page }) => {
  await page.getByRole('button', { name: /^Reading/ }).click();
  await page.getByLabel('Unit type').click();
  await assertInColumn(page.getByRole('alertdialog'));
  await expect(page.getByRole('alertdialog').getByRole('radio', { checked: true })).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();

  // react-native-web's Modal is a fixed element in the body.
  const modal = await page.evaluate(() => {
    const element = document.body.appendChild(document.createElement('div'));
    element.style.cssText = 'position: fixed; inset: 0';
    const { x, width } = element.getBoundingClientRect();
    element.remove();
    return { x, width };
  });
  // A fixed element normally spans the window. It matches the column only if the body is what it
  // is positioned against.
  expect(modal).toEqual(column);

  // A tab takes its width from the window size that the app reads.
  const tab = page.getByRole('tab').first();
  // A tab is a third of the column, which is at most 420 wide: 420 / 3 = 140 and 360 / 3 = 120. In
  // a window of 1000 the column starts at (1000 - 420) / 2 = 290.
  for (const [window, expected] of [
    [1440, { x: 510, width: 140 }],
    [360, { x: 0, width: 120 }],
    [1000, { x: 290, width: 140 }],
  ] as const) {
    await page.setViewportSize({ width: window, height: 900 });
    // The app lays itself out some time after the resize, and the position below is read just
    // once, so the new width is awaited first.
    await page.waitForFunction((width) => document.querySelector('[role=tab]')?.clientWidth === width, expected.width);
    expect((await boxOf(tab)).x).toBe(expected.x);
  }
});

/*
 * Tries out single components on their kit pages in a real browser, for things that depend on
 * layout, scrolling, pointer input or media. A test usually opens a page with `openKitPage`, finds
 * an example by its name and acts with raw mouse or keyboard input, then measures the result.
 * Measurements such as `boundingBox` are taken once and don't wait, so they are polled or follow a
 * step that waits for the movement to end. Two tests sign in first, because what they open needs a
 * session.
 */
import assert from 'node:assert/strict';
import type { Locator } from '@playwright/test';
import { settled, signIn } from './app';
import { developmentBuild, openKitPage } from './kit';
import { expect, test } from './test';

test.use({ web: developmentBuild, allowsFailedRequests: true });

test('no bundled image is blank, and only four are duplicates', async ({ page }) => {
  await openKitPage(page, 'CommonImages');
  const pictures = await page.locator('main img').evaluateAll((images) =>
    Promise.all(
      images.map(async (image) => {
        // An empty string stands for a blank picture, here and below.
        if (!(image instanceof HTMLImageElement)) return '';
        // Waits until the pixels are available. A broken file rejects, which fails the whole test.
        await image.decode();
        const canvas = new OffscreenCanvas(image.naturalWidth, image.naturalHeight);
        const context = canvas.getContext('2d');
        context?.drawImage(image, 0, 0);
        const pixels = context?.getImageData(0, 0, canvas.width, canvas.height).data ?? [];
        // The data holds red, green, blue and alpha of each pixel. A fully transparent picture is
        // all zeros, whereas a black one has an alpha of 255 and counts as drawn.
        return pixels.some((value) => value > 0) ? image.src : '';
      }),
    ),
  );
  const drawings = await page.locator('main svg').count();
  // The page has one caption for every entry of the index.
  const entries = await page.getByTestId('picture-name').count();
  expect(entries).toBeGreaterThan(0);
  // Every caption must have a picture or a drawing, so an entry that renders nothing is noticed.
  expect(pictures.length + drawings).toBe(entries);
  expect(pictures).not.toContain('');
  // Compares addresses: each repeated one makes the set smaller by one. Blank pictures were ruled
  // out above, as their empty strings would count as repeats too.
  expect(new Set(pictures).size).toBe(pictures.length - 4);
});

test('in a right-to-left layout, paging buttons and swipe actions swap sides', async ({ page }) => {
  await openKitPage(page, 'PagingHeader', '?direction=rtl');
  // Any comparison with NaN fails, so a missing button can't pass as one at the left edge.
  const left = async (label: string) => (await page.getByLabel(label).first().boundingBox())?.x ?? Number.NaN;
  expect(await left('Next Page')).toBeLessThan(await left('Prev Page'));

  await openKitPage(page, 'SwipeableRow', '?direction=rtl');
  const row = page.getByText('Running').first();
  const before = await row.boundingBox();
  assert(before);
  await page.mouse.move(before.x, before.y);
  await page.mouse.down();
  // In this direction the row is pulled to the right, which uncovers the delete button on the
  // left.
  await page.mouse.move(before.x + 300, before.y, { steps: 5 });
  await page.mouse.up();
  // A trial click presses nothing, but waits until the button is visible, at rest and not covered.
  // Only then is its position worth reading.
  await page.getByLabel('Delete Item').first().click({ trial: true });
  expect(await left('Delete Item')).toBeLessThan(100);
});

test('dragging works with a mouse: a swiped row is not pressed, and a toast is dismissed', async ({ page }) => {
  // Starts near the top left corner of the target and moves by the given distances.
  async function drag(target: Locator, x: number, y: number) {
    const from = await target.boundingBox();
    assert(from);
    await page.mouse.move(from.x + 20, from.y + 5);
    await page.mouse.down();
    await page.mouse.move(from.x + 20 + x, from.y + 5 + y, { steps: 10 });
    await page.mouse.up();
  }

  await openKitPage(page, 'SwipeableRow');
  const row = page.getByRole('button', { name: /Running/ }).first();
  // A short drag that ends on the row itself, where the browser also sends a click. The row has to
  // ignore that one and still react to the real click after it.
  await drag(row.getByText('Running'), -40, 0);
  await expect(row).not.toContainText('Pressed');
  await row.click();
  await expect(row.getByText('Pressed')).toBeVisible();

  const closed = await row.boundingBox();
  await drag(row.getByText('Running'), -300, 0);
  await page.getByLabel('Edit Item').first().click();
  await expect(row.getByText('Edited')).toBeVisible();
  // Using an action must close the row again. It slides back, so its box is polled until it equals
  // the one from before the swipe.
  await expect.poll(() => row.boundingBox()).toEqual(closed);

  await openKitPage(page, 'Toast');
  await page.getByRole('button', { name: 'Slides, stays' }).click();
  const toast = page.locator('[aria-live]').getByText('Copied to your clipboard');
  // `hover` waits until the toast has stopped moving.
  await toast.hover();
  // The drag goes mostly upwards with a slight slant, as a hand would move it.
  await drag(toast, 30, -130);
  await expect(toast).toHaveCount(0);
});

// Both directions run the same steps with mirrored distances. The direction is in the title
// because titles within a file must be unique.
for (const direction of ['ltr', 'rtl'])
  test(`a sideways row follows drags, sideways swipes and the keyboard, and the wheel scrolls the page (${direction})`, async ({
    page,
  }) => {
    // Short enough for the page to scroll too.
    await page.setViewportSize({ width: 390, height: 300 });
    await openKitPage(page, 'HorizontalScroller', `?direction=${direction}`);
    const row = page.getByRole('region', { name: 'more children than fit' });
    const item = (number: number) => row.getByRole('button', { name: `Item ${number}`, exact: true });
    // Looks at the horizontal extent only, against the window width of 390. An item that isn't
    // rendered counts as not whole.
    const isWhole = async (element: Locator) => {
      const box = await element.boundingBox();
      return box !== null && box.x >= 0 && box.x + box.width <= 390;
    };
    // Positive distances lead towards the end of the row, which is on the left in a right-to-left
    // layout. The pause lets the scrolling take effect, because `isWhole` doesn't wait.
    async function swipe(distance: number) {
      await page.mouse.wheel(direction === 'rtl' ? -distance : distance, 0);
      await page.waitForTimeout(100);
    }

    await item(3).focus();
    // Tab moves the focus to item 4, and the row has to scroll until it is completely visible.
    await page.keyboard.press('Tab');
    expect(await isWhole(item(4))).toBe(true);

    await item(3).hover();
    await page.mouse.down();
    // Drags towards the row's start, to 5 pixels from the window's edge, so that later items come
    // into view.
    await page.mouse.move(direction === 'rtl' ? 385 : 5, 10, { steps: 5 });
    await page.mouse.up();
    expect(await isWhole(item(5))).toBe(true);
    await expect(row.getByText('Pressed')).toHaveCount(0);

    await item(5).hover();
    const pageOffset = () => page.locator('main').evaluate(({ scrollTop }) => scrollTop);
    const before = await pageOffset();
    // Far enough to reach the last item. The page itself mustn't move during a sideways swipe.
    await swipe(2000);
    expect(await isWhole(item(12))).toBe(true);
    expect(await pageOffset()).toBe(before);
    // The opposite case: with the pointer still over the row, a vertical turn moves the page and
    // leaves the row at its end.
    await page.mouse.wheel(0, 30);
    await expect.poll(pageOffset).toBeGreaterThan(before);
    expect(await isWhole(item(12))).toBe(true);

    const list = page.getByRole('region', { name: 'a long list' });
    await list.getByText('Item 2', { exact: true }).hover();
    // The item is rendered only once the list has been scrolled near it, so the test keeps
    // swiping. The limit of 100 turns ends the loop if the list stops growing.
    for (let turns = 0; !(await list.getByText('Item 60').count()); turns++) {
      expect(turns, 'the list renders no further items').toBeLessThan(100);
      await swipe(600);
    }
  });

test('a long biography scrolls with the reviews, above the buttons', async ({ page }) => {
  await openKitPage(page, 'ExpertBioPopover');
  const popover = page.getByRole('region', { name: 'with a long biography' });
  const talkNow = popover.getByRole('button', { name: 'Talk Now' });
  const review = popover.getByTestId('expert-bio-review-list-item').first();
  // Puts the pointer over the biography, so that the wheel turns below scroll from there.
  await popover.getByText(/Physiotherapist/).hover();
  await expect(talkNow).toBeInViewport();
  await expect(review).not.toBeInViewport();
  // Each round scrolls another 300 pixels and waits up to half a second for the review, so the
  // test needn't know how long the biography is.
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(review).toBeInViewport({ timeout: 500 });
  }).toPass();
  // The buttons stay put while the content above them scrolls.
  await expect(talkNow).toBeInViewport();
});

test('a large button has less padding on a narrow screen', async ({ page }) => {
  const rooms: string[] = [];
  for (const width of [360, 390]) {
    await page.setViewportSize({ width, height: 844 });
    // The page is opened anew for each width, so this compares two fresh layouts and not a resize.
    await openKitPage(page, 'ZQButton');
    const button = page.getByRole('button', { name: 'Large' }).first();
    rooms.push(await button.evaluate((element) => getComputedStyle(element).paddingLeft));
  }
  expect(rooms).toEqual(['20px', '35px']);
});

test('a conversation of a thousand messages never mounts more than a few screens of them', async ({ page }) => {
  await openKitPage(page, 'Conversation');
  const counts: number[] = [];
  for (const message of ['900', '700']) {
    // The function is run again and again until it returns an element. Each run scrolls on by 1000
    // pixels, so the waiting itself moves the list to the message.
    await page.waitForFunction((id) => {
      document.querySelector('[data-testid=conversation-list]')?.scrollBy(0, 1000);
      return document.querySelector(`[data-testid="${id}-message"]`);
    }, message);
    counts.push(await page.locator('main *').count());
  }
  // Message 700 is 200 messages further on. If passed messages stayed mounted, the second count
  // would be far higher. Counts of 400 and 500 pass, while 400 and 600 don't.
  expect(Math.max(...counts)).toBeLessThan(1.5 * Math.min(...counts));
});

test('under a message, the whole touch area of "Add a reaction" opens the emoji keyboard', async ({ page, cloud }) => {
  await signIn(page, cloud);
  // The tabs show that the sign-in is complete. Leaving the page earlier could interrupt it.
  await expect(page.getByRole('tab').first()).toBeVisible();
  await page.goto('/screens/social/private-conversation');
  // The touch area ends 7 points below the icon, which is 22 points high.
  await page
    .getByLabel('Add a reaction')
    .last()
    .click({ position: { x: 9, y: 28 } });
  // The click at y = 28 was below the icon but still inside the touch area, which ends at 22 + 7 =
  // 29.
  await expect(page.getByRole('dialog', { name: 'Choose a reaction' })).toBeVisible();
});

test('the emoji keyboard jumps from a search to a category, whose images load only with the token', async ({
  page,
  cloud,
}) => {
  await signIn(page, cloud);
  await expect(page.getByRole('tab').first()).toBeVisible();
  await openKitPage(page, 'EmojiInput');
  const keyboard = page.getByRole('region', { name: 'with animated emoji' });
  // A word without results, so the category has to replace the search as well as show its own
  // emoji.
  await keyboard.getByLabel('Search Emoji...').fill('parot');
  await expect(keyboard.getByText('No emoji found')).toBeVisible();
  // Set up before the click, since a response that arrives earlier than the waiting starts would
  // be missed.
  const asked = page.waitForResponse(/updates\/image/);
  await keyboard.getByRole('tab', { name: 'Animated' }).click();
  // A `blob:` address means that the app fetched the image itself and handed the data to the
  // element. A plain image address can't carry a token in a header.
  await expect(keyboard.getByRole('button', { name: 'kungfu' }).locator('img[src^="blob:"]')).toBeAttached();
  // This request comes from the test process without the token, and the server must refuse it.
  expect((await fetch((await asked).url())).status).toBe(401);
});

test('a video plays, skips, seeks and ends, by mouse and by keyboard', async ({ page }) => {
  await openKitPage(page, 'LoadingVideo');
  await page.getByRole('button', { name: 'Play' }).first().click();
  await page.getByRole('button', { name: 'Video player' }).press('Enter');
  await page.getByRole('button', { name: 'Skip forward' }).click();
  const slider = page.getByRole('slider');
  const time = () => slider.inputValue().then(Number);
  // The video keeps playing after the skip, so the time may be a little more than 15.
  expect(await time()).toBeGreaterThanOrEqual(15);
  const { x = 0, y = 0, width = 0 } = (await slider.boundingBox()) ?? {};
  await page.mouse.move(x + 10, y + 10);
  await page.mouse.down();
  await page.mouse.move(x + width / 2, y + 10, { steps: 3 });
  // Read while the mouse button is still down, so it is the time under the pointer: the middle of
  // the slider is 20.
  expect(await time()).toBe(20);
  await page.mouse.up();
  await expect(page.getByRole('button', { name: 'Pause' })).toBeVisible();
  // A tap beside the buttons counts as a tap on the video.
  const pause = await page.getByRole('button', { name: 'Pause' }).boundingBox();
  assert(pause);
  // A point to the left of the button, 40 pixels below its top edge.
  await page.mouse.click(pause.x - 10, pause.y + 40);
  await expect(slider).toHaveCount(0, { timeout: 2000 });
  // The tap has hidden the controls, and the slider must be back before it can take a key.
  await page.getByRole('button', { name: 'Video player' }).press('Enter');
  await slider.press('End');
  // After the end the video is paused at its start, with the controls visible.
  await expect(page.getByText('00:00')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Play' }).first()).toBeVisible();
});

test('a page of reviews that fails is requested once, and again when the user asks', async ({ page }) => {
  // Matches only a cursor that is a string. A first page, with `"after":null` or no cursor at all,
  // goes through to the server.
  const isFurtherPage = (body: string | null) => Boolean(body?.includes('"after":"'));
  let failures = 0;
  await page.route('**/connect/open/graphql', async (route) => {
    if (!isFurtherPage(route.request().postData())) return route.continue();
    // Counted before the request is aborted, so each attempt is included.
    failures += 1;
    return route.abort();
  });
  await openKitPage(page, 'ExpertBioPopover');
  const popover = page.getByRole('region', { name: 'with reviews' });
  const retry = popover.getByRole('button', { name: 'Retry' });
  await expect(retry).toBeVisible();
  // A list that changes its height when a page fails would ask for it again at once.
  await settled(page);
  expect(failures).toBe(1);
  // From here on further pages load normally, so the retry can succeed.
  await page.unroute('**/connect/open/graphql');
  // `click` scrolls to the button first, which already requests the page.
  await retry.dispatchEvent('click');
  await expect(popover.getByText('Clear answers to questions I was embarrassed to ask.')).toBeVisible();
});

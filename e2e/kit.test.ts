import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Locator } from 'playwright-core';
import { type Kit, openKit, openKitPage } from './kit.ts';

let app: Kit;

before(async () => {
  app = await openKit();
});

after(() => app?.close());

const open = (name: string, query = '') => openKitPage(app, name, query);

test('no bundled image is blank, and only four are duplicates', async () => {
  const page = await open('CommonImages');
  const pictures = await page.locator('main img').evaluateAll((images) =>
    Promise.all(
      images.map(async (image) => {
        if (!(image instanceof HTMLImageElement)) return '';
        await image.decode();
        const canvas = new OffscreenCanvas(image.naturalWidth, image.naturalHeight);
        const context = canvas.getContext('2d');
        context?.drawImage(image, 0, 0);
        const pixels = context?.getImageData(0, 0, canvas.width, canvas.height).data ?? [];
        return pixels.some((value) => value > 0) ? image.src : '';
      }),
    ),
  );
  const drawings = await page.locator('main svg').count();
  // The page has one caption for every entry of the index.
  const entries = await page.getByTestId('picture-name').count();
  assert.ok(entries > 0);
  assert.equal(pictures.length + drawings, entries);
  assert.ok(!pictures.includes(''));
  assert.equal(new Set(pictures).size, pictures.length - 4);
});

test('in a right-to-left layout, paging buttons and swipe actions swap sides', async () => {
  const page = await open('PagingHeader', '?direction=rtl');
  const left = async (label: string) => (await page.getByLabel(label).first().boundingBox())?.x ?? Number.NaN;
  assert.ok((await left('Next Page')) < (await left('Prev Page')));

  await open('SwipeableRow', '?direction=rtl');
  const row = page.getByText('Running').first();
  const before = await row.boundingBox();
  assert.ok(before);
  await page.mouse.move(before.x, before.y);
  await page.mouse.down();
  await page.mouse.move(before.x + 300, before.y, { steps: 5 });
  await page.mouse.up();
  await page.getByLabel('Delete Item').first().click({ trial: true });
  assert.ok((await left('Delete Item')) < 100);
});

test('dragging works with a mouse: a swiped row is not pressed, and a toast is dismissed', async () => {
  const { page } = app;
  async function drag(target: Locator, x: number, y: number) {
    const from = await target.boundingBox();
    assert.ok(from);
    await page.mouse.move(from.x + 20, from.y + 5);
    await page.mouse.down();
    await page.mouse.move(from.x + 20 + x, from.y + 5 + y, { steps: 10 });
    await page.mouse.up();
  }

  await open('SwipeableRow');
  const row = page.getByRole('button', { name: /Running/ }).first();
  await drag(row.getByText('Running'), -40, 0);
  assert.doesNotMatch(await row.innerText(), /Pressed/);
  await row.click();
  await row.getByText('Pressed').waitFor();

  await open('Toast');
  await page.getByRole('button', { name: 'Slides, stays' }).click();
  const toast = page.locator('[aria-live]').getByText('Copied to your clipboard');
  // `hover` waits until the toast has stopped moving.
  await toast.hover();
  await drag(toast, 30, -130);
  await toast.waitFor({ state: 'detached' });
});

for (const direction of ['ltr', 'rtl'])
  test(`a sideways row follows drag, wheel and keyboard, and at its end the wheel scrolls the page (${direction})`, async (context) => {
    // Short enough for the page to scroll too.
    await app.page.setViewportSize({ width: 390, height: 300 });
    context.after(() => app.page.setViewportSize({ width: 390, height: 844 }));
    const page = await open('HorizontalScroller', `?direction=${direction}`);
    const row = page.getByRole('region', { name: 'more children than fit' });
    const item = (number: number) => row.getByRole('button', { name: `Item ${number}`, exact: true });
    const isWhole = async (element: Locator) => {
      const box = await element.boundingBox();
      return box !== null && box.x >= 0 && box.x + box.width <= 390;
    };
    async function turnWheel(distance: number) {
      await page.mouse.wheel(0, distance);
      await page.waitForTimeout(100);
    }

    await item(3).focus();
    await page.keyboard.press('Tab');
    assert.ok(await isWhole(item(4)));

    await item(3).hover();
    await page.mouse.down();
    await page.mouse.move(direction === 'rtl' ? 385 : 5, 10, { steps: 5 });
    await page.mouse.up();
    assert.ok(await isWhole(item(5)));
    assert.equal(await row.getByText('Pressed').count(), 0);

    await item(5).hover();
    const pageOffset = () => page.locator('main').evaluate(({ scrollTop }) => scrollTop);
    const before = await pageOffset();
    await turnWheel(2000);
    assert.ok(await isWhole(item(12)));
    assert.equal(await pageOffset(), before);
    await turnWheel(100);
    assert.ok((await pageOffset()) > before);

    const list = page.getByRole('region', { name: 'a long list' });
    await list.getByText('Item 2', { exact: true }).hover();
    for (let turns = 0; !(await list.getByText('Item 60').count()); turns++) {
      assert.ok(turns < 100, 'the list renders no further items');
      await turnWheel(600);
    }
  });

test('a large button has less padding on a narrow screen', async () => {
  const { page } = app;
  const rooms: string[] = [];
  for (const width of [360, 390]) {
    await page.setViewportSize({ width, height: 844 });
    await open('ZQButton');
    const button = page.getByRole('button', { name: 'Large' }).first();
    rooms.push(await button.evaluate((element) => getComputedStyle(element).paddingLeft));
  }
  assert.deepEqual(rooms, ['20px', '35px']);
});

test('a conversation of a thousand messages never mounts more than a few screens of them', async () => {
  const page = await open('Conversation');
  const counts: number[] = [];
  for (const message of ['900', '700']) {
    await page.waitForFunction((id) => {
      document.querySelector('[data-testid=conversation-list]')?.scrollBy(0, 1000);
      return document.querySelector(`[data-testid="${id}-message"]`);
    }, message);
    counts.push(await page.locator('main *').count());
  }
  assert.ok(Math.max(...counts) < 1.5 * Math.min(...counts), `${counts} elements`);
});

test('the emoji keyboard jumps from a search to a category, whose images load only with the token', async () => {
  const page = await open('EmojiInput');
  const keyboard = page.getByRole('region', { name: 'with animated emoji' });
  await keyboard.getByLabel('Search Emoji...').fill('parot');
  await keyboard.getByText('No emoji found').waitFor();
  const asked = page.waitForResponse(/updates\/image/);
  await keyboard.getByRole('tab', { name: 'Animated' }).click();
  await keyboard.getByRole('button', { name: 'kungfu' }).locator('img[src^="blob:"]').waitFor({ state: 'attached' });
  assert.equal((await fetch((await asked).url())).status, 401);
});

test('a video plays, skips, seeks and ends, by mouse and by keyboard', async () => {
  const page = await open('LoadingVideo');
  await page.getByRole('button', { name: 'Play' }).first().click();
  await page.getByRole('button', { name: 'Video player' }).press('Enter');
  await page.getByRole('button', { name: 'Skip forward' }).click();
  const slider = page.getByRole('slider');
  const time = () => slider.inputValue().then(Number);
  assert.ok((await time()) >= 15);
  const { x = 0, y = 0, width = 0 } = (await slider.boundingBox()) ?? {};
  await page.mouse.move(x + 10, y + 10);
  await page.mouse.down();
  await page.mouse.move(x + width / 2, y + 10, { steps: 3 });
  assert.equal(await time(), 20);
  await page.mouse.up();
  await page.getByRole('button', { name: 'Pause' }).waitFor();
  // A tap beside the buttons counts as a tap on the video.
  const pause = await page.getByRole('button', { name: 'Pause' }).boundingBox();
  assert.ok(pause);
  await page.mouse.click(pause.x - 10, pause.y + 40);
  await slider.waitFor({ state: 'detached', timeout: 2000 });
  await page.getByRole('button', { name: 'Video player' }).press('Enter');
  await slider.press('End');
  // After the end the video is paused at its start, with the controls visible.
  await page.getByText('00:00').waitFor();
  await page.getByRole('button', { name: 'Play' }).first().waitFor();
});

test('a page of reviews that fails is requested once, and again when the user asks', async () => {
  const { page } = app;
  const isFurtherPage = (body: string | null) => Boolean(body?.includes('"after":"'));
  let failures = 0;
  await page.route('**/connect/open/graphql', async (route) => {
    if (!isFurtherPage(route.request().postData())) return route.continue();
    failures += 1;
    return route.abort();
  });
  await open('ExpertBioPopover');
  const popover = page.getByRole('region', { name: 'with reviews' });
  const retry = popover.getByRole('button', { name: 'Retry' });
  await retry.waitFor();
  // A list that changes its height when a page fails would ask for it again at once.
  await page.waitForTimeout(500);
  assert.equal(failures, 1);
  await page.unroute('**/connect/open/graphql');
  await retry.click();
  await popover.getByText('Clear answers to questions I was embarrassed to ask.').waitFor();
});

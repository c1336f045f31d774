import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Locator } from 'playwright-core';
import { bundle } from '../scripts/expo.mjs';
import { findings } from './accessible.ts';
import { openApp, signIn } from './app.ts';

let app: Awaited<ReturnType<typeof openApp>>;

before(async () => {
  // Only a development build holds these pages.
  const web = 'dist/kit';
  await bundle('web', web, '--dev');
  app = await openApp({ web });
  const { page, cloud } = app;
  // A development build talks to its bundler, which doesn't run here, and starts anew when that fails.
  await page.routeWebSocket(/./, () => {});
  await page.goto(cloud.address);
  // Some pictures are given out to signed-in people only.
  await signIn(page, cloud);
  await page.getByRole('tab').first().waitFor();
});

after(() => app?.close());

async function open(name: string, query = '') {
  const { page, cloud } = app;
  await page.goto(`${cloud.address}/kit/${name}${query}`);
  await page.getByRole('heading', { name, exact: true }).waitFor();
  return page;
}

test('every component of the kit shows all its states, with a name and a role for each control', async () => {
  const { page, cloud, problems } = app;
  await page.goto(`${cloud.address}/kit`);
  await page.getByRole('listitem').first().waitFor();
  const names = await page.getByRole('listitem').getByRole('link').allInnerTexts();
  assert.ok(names.length > 60, `only ${names.length} pages`);

  const faults: string[] = [];
  for (const name of names) {
    problems.length = 0;
    await open(name);
    // "2 comments" is shown on the button that adds one, and says so.
    const found = await findings(page, 'main', { rules: { 'label-content-name-mismatch': { enabled: false } } });
    const unreachable = await page
      .locator('main :is([role=button], [role=link], [role=tab], [role=checkbox], [role=radio])')
      .evaluateAll((controls) =>
        controls
          .filter((control) => control instanceof HTMLElement && control.tabIndex < 0 && !control.ariaDisabled)
          .map((control) => `not reached by keyboard: ${control.outerHTML.slice(0, 200)}`),
      );
    for (const fault of [...problems, ...found, ...unreachable]) faults.push(`${name}: ${fault}`);
  }
  assert.deepEqual(faults, []);
});

test('none of the pictures of the app is empty, and only four stand in two places', async () => {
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
  assert.equal(pictures.length + drawings, 173);
  assert.ok(!pictures.includes(''));
  assert.equal(new Set(pictures).size, pictures.length - 4);
});

test('right to left, what pages and what a swipe reveals changes sides', async () => {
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

test('a mouse drags as a finger does: a swiped row is not pressed, and a toast leaves', async () => {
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
  // Until it stands still.
  await toast.hover();
  await drag(toast, 30, -130);
  await toast.waitFor({ state: 'detached' });
});

test('a large button has less room inside on a narrow screen', async () => {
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

test('a conversation of a thousand messages never holds more than some screens of them', async () => {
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

test('the emoji keyboard leads from a search to a category, whose pictures come with the token only', async () => {
  const page = await open('EmojiInput');
  const keyboard = page.getByRole('region', { name: 'with animated emoji' });
  await keyboard.getByLabel('Search Emoji...').fill('parot');
  await keyboard.getByText('No emoji found').waitFor();
  const asked = page.waitForResponse(/updates\/image/);
  await keyboard.getByRole('tab', { name: 'Animated' }).click();
  await keyboard.getByRole('button', { name: 'kungfu' }).locator('img[src^="blob:"]').waitFor({ state: 'attached' });
  assert.equal((await fetch((await asked).url())).status, 401);
});

test('a video plays, skips, is dragged and ends, by mouse and by keyboard', async () => {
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
  // A tap beside the buttons is one on the video.
  const pause = await page.getByRole('button', { name: 'Pause' }).boundingBox();
  assert.ok(pause);
  await page.mouse.click(pause.x - 10, pause.y + 40);
  await slider.waitFor({ state: 'detached', timeout: 2000 });
  await page.getByRole('button', { name: 'Video player' }).press('Enter');
  await slider.press('End');
  // It waits at its start, with its controls.
  await page.getByText('00:00').waitFor();
  await page.getByRole('button', { name: 'Play' }).first().waitFor();
});

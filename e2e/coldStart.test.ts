import assert from 'node:assert/strict';
import { test } from 'node:test';
import { filesUpToSignIn } from '../scripts/size.mjs';
import { openInTest } from './app.ts';

test('up to the sign-in screen the app loads little and makes no formatter that it does not show', async (context) => {
  const { page } = await openInTest(context);
  await page.addInitScript(() => {
    const made: string[] = [];
    Reflect.set(globalThis, 'madeFormatters', made);
    for (const name of ['DateTimeFormat', 'NumberFormat', 'RelativeTimeFormat', 'ListFormat', 'PluralRules'])
      Reflect.set(
        Intl,
        name,
        new Proxy(Reflect.get(Intl, name), {
          construct(target, values) {
            made.push(name);
            return Reflect.construct(target, values);
          },
          apply(target, self, values) {
            made.push(name);
            return Reflect.apply(target, self, values);
          },
        }),
      );
  });
  await page.reload();
  const files = await filesUpToSignIn(page);
  const total = files.reduce((sum, { size }) => sum + size, 0);
  assert.ok(total <= 600_000, `${total} bytes, most of them in ${files[0]?.path}`);
  // Words of the emoji keyboard, the countries, the video player and the pages of the kit.
  for (const word of ['grinning', 'Liechtenstein', 'skipForwardId', 'All components'])
    assert.ok(!files.some(({ text }) => text.includes(word)), `"${word}" is loaded at start`);
  // The clock and the time zone of the device are asked for in this way. The screens show no date and no number.
  assert.deepEqual(await page.evaluate(() => Reflect.get(globalThis, 'madeFormatters')), [
    'DateTimeFormat',
    'DateTimeFormat',
  ]);
});

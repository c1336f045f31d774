import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { after, before, test } from 'node:test';
import { webFolder } from './app.ts';
import { type Kit, openKit } from './kit.ts';

let app: Kit;

before(async () => {
  app = await openKit();
});

after(() => app?.close());

test('every screen that /screens lists opens with its sample parameters', async () => {
  const { page, cloud, problems } = app;
  const list = page.getByRole('heading', { name: 'All screens' });
  await page.goto(`${cloud.address}/screens`);
  await list.waitFor();
  const paths = await page.locator('main a').evaluateAll((links) => links.map((link) => link.getAttribute('href')));
  assert.ok(paths.includes('/screens/app/survey'));

  const faults: string[] = [];
  for (const path of paths) {
    problems.length = 0;
    await page.goto(`${cloud.address}${path}`);
    await page.getByText('All screens').waitFor({ state: 'attached' });
    await list.waitFor({ state: 'hidden' });
    await page.getByRole('progressbar').first().waitFor({ state: 'hidden' });
    const failures = await page.getByText(/^(Sorry about that!|Try Again)$/).allInnerTexts();
    if (await list.isVisible()) failures.push('it has closed itself');
    faults.push(...[...problems, ...failures].map((fault) => `${path}: ${fault}`));
  }
  assert.deepEqual(faults, []);
});

test('the released app has no page for developers, nor anything of the starter kit and its libraries', () => {
  const files = readdirSync(webFolder, { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('.js'));
  const withPages = files.filter((file) =>
    /All (screens|components)|starter-kit|react-native-paper|Cached state and returned state/.test(
      readFileSync(join(webFolder, file), 'utf8'),
    ),
  );
  assert.ok(files.length > 0);
  assert.deepEqual(withPages, []);
});

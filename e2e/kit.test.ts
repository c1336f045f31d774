import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { after, before, test } from 'node:test';
import type { AxeResults, RunOptions } from 'axe-core';
import { expo } from '../scripts/expo.mjs';
import { openApp, signIn } from './app.ts';

const checker = readFileSync(createRequire(__filename).resolve('axe-core'), 'utf8');
const options: RunOptions = {
  // The brand's colours are what they are.
  rules: {
    'color-contrast': { enabled: false },
    // "2 comments" is shown on the button that adds one, and says so.
    'label-content-name-mismatch': { enabled: false },
  },
};

let app: Awaited<ReturnType<typeof openApp>>;

before(async () => {
  // Only a development build holds these pages.
  const web = 'dist/kit';
  const code = await new Promise((resolve) => {
    expo(['export', '-p', 'web', '--dev', '--output-dir', web], { CI: '1' }).on('exit', resolve);
  });
  assert.equal(code, 0, 'the development build failed');
  app = await openApp({ web });
});

after(() => app?.close());

test('every component of the kit shows all its states, with a name and a role for each control', async () => {
  const { page, cloud, problems } = app;
  // A development build talks to its bundler, which doesn't run here, and starts anew when that fails.
  await page.routeWebSocket(/./, () => {});
  await page.goto(cloud.address);
  // Some pictures are given out to signed-in people only.
  await signIn(page, cloud);
  await page.getByRole('tab').first().waitFor();
  await page.goto(`${cloud.address}/kit`);
  await page.getByRole('listitem').first().waitFor();
  const pages = await page.getByRole('listitem').getByRole('link').all();
  const names = await Promise.all(pages.map((link) => link.innerText()));
  assert.ok(names.length > 30, `only ${names.length} pages`);

  const faults: string[] = [];
  for (const name of names) {
    problems.length = 0;
    await page.goto(`${cloud.address}/kit/${name}`);
    await page.getByRole('heading', { name, exact: true }).waitFor();
    await page.evaluate(checker);
    const { violations } = await page.evaluate(
      (options): Promise<AxeResults> => Reflect.get(window, 'axe').run('main', options),
      options,
    );
    for (const problem of problems) faults.push(`${name}: ${problem}`);
    for (const { help, nodes } of violations)
      faults.push(...nodes.map(({ html }) => `${name}: ${help}\n    ${html.slice(0, 200)}`));
  }
  assert.deepEqual(faults, []);
});

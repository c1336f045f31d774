import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { AxeResults } from 'axe-core';
import type { Page } from 'playwright-core';

const checker = readFileSync(createRequire(__filename).resolve('axe-core'), 'utf8');

/** Everything on the screen has a name and a role. */
export async function assertAccessible(page: Page) {
  await page.evaluate(checker);
  const { violations } = await page.evaluate(
    (): Promise<AxeResults> =>
      Reflect.get(window, 'axe').run({
        runOnly: ['wcag2a', 'wcag2aa'],
        rules: { 'color-contrast': { enabled: false } },
      }),
  );
  assert.deepEqual(
    violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`)),
    [],
  );
}

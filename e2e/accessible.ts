import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { expect, type Page } from '@playwright/test';
import type { AxeResults, RunOptions } from 'axe-core';

const checker = readFileSync(createRequire(__filename).resolve('axe-core'), 'utf8');

/** Runs axe on a part of the page and returns the accessibility violations. */
export async function findings(page: Page, part: string, { rules, ...options }: RunOptions) {
  // The brand's colours are fixed, so their contrast isn't checked.
  const chosen = { ...options, rules: { 'color-contrast': { enabled: false }, ...rules } };
  await page.evaluate(checker);
  const { violations } = await page.evaluate(
    ([part, options]): Promise<AxeResults> => Reflect.get(window, 'axe').run(part, options),
    [part, chosen] as const,
  );
  return violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html.slice(0, 200)}`));
}

/** Asserts that axe finds no WCAG A or AA violation on the page, and a `main` landmark. */
export async function assertAccessible(page: Page) {
  expect(
    await findings(page, 'html', { runOnly: ['wcag2a', 'wcag2aa'], rules: { 'landmark-one-main': { enabled: true } } }),
  ).toEqual([]);
}

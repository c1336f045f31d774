import type { Page } from 'playwright-core';
import { startCloud, type TestCloud } from '../cloud/testing.ts';
import { launchBrowser } from './browser.ts';

type Options = Parameters<typeof startCloud>[0] & { width?: number };

/** The built app in a browser of a phone's size, with a stand-in cloud of its own. */
export async function openApp({ width = 390, ...options }: Options = {}) {
  const cloud = await startCloud({ web: process.env.CLOUD_WEB ?? 'dist/web', ...options });
  const browser = await launchBrowser();
  const context = await browser.newContext({ viewport: { width, height: 844 }, deviceScaleFactor: 2, hasTouch: true });
  const page = await context.newPage();
  const problems: string[] = [];
  page.on('pageerror', (error) => problems.push(error.stack ?? error.message));
  page.on('console', (message) => {
    if (message.type() === 'error') problems.push(message.text());
  });
  await page.goto(cloud.address);
  return {
    cloud,
    page,
    /** Exceptions and errors on the browser's console. */
    problems,
    async close() {
      await browser.close();
      await cloud.close();
    },
  };
}

export async function signIn(page: Page, { username, password }: Pick<TestCloud, 'username' | 'password'>) {
  await page.getByRole('link', { name: 'Sign In' }).click();
  await page.getByLabel(/username/i).fill(username);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Sign In' }).click();
}

import type { BrowserContextOptions, Page } from '@playwright/test';
import { startCloud, type TestCloud } from '../cloud/testing';
import { launchBrowser, phone } from './browser';

/** The web build that the tests open. */
export const webFolder = process.env.CLOUD_WEB ?? 'dist/web';

/** Opens the web build outside of a test, in a phone-sized browser with its own stand-in server. */
export async function openApp(options?: BrowserContextOptions) {
  const cloud = await startCloud({ web: webFolder });
  const browser = await launchBrowser();
  const page = await browser.newPage({ ...phone, ...options });
  await page.goto(cloud.origin);
  return {
    cloud,
    page,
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

/** Resolves once the page is idle and needs another response to continue. Short timers get time to fire. */
export async function settled(page: Page) {
  for (let pause = 0; pause < 3; pause++) {
    // Chromium may report no idle time while it renders no frames.
    await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestIdleCallback(resolve))));
    await page.waitForTimeout(100);
  }
}

/** Opens the link of the newest message that has one. */
export const followLink = (page: Page, cloud: TestCloud) =>
  page.goto(`${cloud.origin}/?${cloud.data.messages.all().findLast(({ link }) => link)?.link}`);

/**
 * Captures the next URL that the app hands to the system. The browser would open another program, which tests can't
 * see.
 */
export const openedUrl = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<string>((resolve) => {
        HTMLAnchorElement.prototype.click = function () {
          resolve(this.href);
        };
      }),
  );

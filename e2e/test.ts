import { type Browser, test as base, expect } from '@playwright/test';
import type { SeedName } from '../cloud/seeds/index';
import { startCloud, type TestCloud } from '../cloud/testing';
import { webFolder } from './app';
import { launchBrowser } from './browser';

export { expect };

type Options = {
  /** The stand-in server's data to start with. */
  seed: SeedName | undefined;
  /** The folder of the build to open. */
  web: string;
  /** For tests that make requests fail: the browser logs each of them as an error. */
  allowsFailedRequests: boolean;
};

type Fixtures = {
  cloud: TestCloud;
  /** Uncaught exceptions and console errors. A test fails if any are left at its end. */
  problems: string[];
};

/** Playwright's `test`, whose `page` shows the app with its own stand-in server. */
export const test = base.extend<Options & Fixtures, { browser: Browser }>({
  seed: [undefined, { option: true }],
  web: [webFolder, { option: true }],
  allowsFailedRequests: [false, { option: true }],

  browser: [
    async ({ playwright: _ }, use) => {
      const browser = await launchBrowser();
      await use(browser);
      await browser.close();
    },
    { scope: 'worker' },
  ],
  cloud: async ({ seed, web }, use) => {
    const cloud = await startCloud({ seed, web });
    await use(cloud);
    await cloud.close();
  },
  baseURL: ({ cloud }, use) => use(cloud.origin),

  problems: async ({ context, allowsFailedRequests }, use) => {
    const problems: string[] = [];
    context.on('weberror', (error) => problems.push(error.error().stack ?? error.error().message));
    context.on('console', (message) => {
      const isFailedRequest = message.text().startsWith('Failed to load resource');
      if (message.type() === 'error' && !(isFailedRequest && allowsFailedRequests)) problems.push(message.text());
    });
    await use(problems);
    expect(problems, 'uncaught exceptions and console errors').toEqual([]);
  },
  page: async ({ page, problems: _ }, use) => {
    // A development build connects to Metro, which doesn't run here, and reloads when that fails.
    await page.routeWebSocket(/./, () => {});
    await page.goto('/');
    await use(page);
  },
});

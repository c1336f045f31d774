import assert from 'node:assert/strict';
import type { TestContext } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import { startCloud, type TestCloud } from '../cloud/testing.ts';
import { openContext } from './browser.ts';

/** The web build that the tests open. */
export const webFolder = process.env.CLOUD_WEB ?? 'dist/web';

type Options = Parameters<typeof startCloud>[0] & {
  width?: number;
  height?: number;
  /** False for a desktop with only a mouse. */
  hasTouch?: boolean;
  /** The device's preferred languages, in order. */
  languages?: string[];
};

/** Opens the web build in a phone-sized browser, with its own stand-in cloud. */
export async function openApp({
  width = 390,
  height = 844,
  hasTouch = true,
  languages = ['en-US'],
  ...options
}: Options = {}) {
  const context = await openContext({
    viewport: { width, height },
    deviceScaleFactor: 2,
    hasTouch,
    locale: languages[0],
  });
  const cloud = await startCloud({ web: webFolder, ...options });
  await context.addInitScript((value) => Object.defineProperty(navigator, 'languages', { value }), languages);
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
    /** Uncaught exceptions and console errors. */
    problems,
    /** Opens the link of the newest message that has one. */
    followLink: () => page.goto(`${cloud.address}/?${cloud.data.messages.all().findLast(({ link }) => link)?.link}`),
    async close() {
      await context.close();
      await cloud.close();
    },
  };
}

/** Like `openApp`, but closes the app when the test ends. */
export async function openInTest(context: TestContext, options?: Options) {
  const { close, ...app } = await openApp(options);
  context.after(close);
  return app;
}

export async function signIn(page: Page, { username, password }: Pick<TestCloud, 'username' | 'password'>) {
  await page.getByRole('link', { name: 'Sign In' }).click();
  await page.getByLabel(/username/i).fill(username);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Sign In' }).click();
}

/** Waits until the server's data or requests are as expected. */
export async function eventually<Value>(read: () => Value, expected: Value) {
  for (let tries = 0; tries < 150 && JSON.stringify(read()) !== JSON.stringify(expected); tries++)
    await setTimeout(100);
  assert.deepEqual(read(), expected);
}

/**
 * Captures the next URL that the app hands to the system. The browser would open another program, which tests can't
 * see.
 */
export const openedAddress = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<string>((resolve) => {
        HTMLAnchorElement.prototype.click = function () {
          resolve(this.href);
        };
      }),
  );

import type { Page } from '@playwright/test';
import type { TestCloud } from '../cloud/testing';
import { followLink, signIn } from './app';
import { test as base, expect } from './test';

/** Shortcuts for signing one user after another in and out. */
export function shortcuts(page: Page, cloud: TestCloud) {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  return {
    page,
    cloud,
    button,
    landing: page.getByText('Invitation required for app access'),
    water: (amount: number) => button(new RegExp(`^Water: ${amount} of`)),
    plus: button('Increment tracker value'),
    goBack: () => page.getByRole('button', { name: 'Go Back' }).click(),
    followLink: () => followLink(page, cloud),
    // Passes once exactly one matching request is recorded, so earlier matches count as well.
    received: (request: string) => expect.poll(() => cloud.requests(request)).toHaveLength(1),
    returnToForeground: () => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange'))),
    async logOut() {
      await page.getByRole('tab', { name: /^Settings/ }).click();
      await button('Log Out').click();
    },
    async signInJonas() {
      await signIn(page, { username: 'jonas', password: cloud.password });
      await expect(button(/^Water\s*Track It!/)).toBeVisible();
    },
  };
}

export type App = ReturnType<typeof shortcuts>;

export const test = base.extend<{ app: App }>({
  app: ({ page, cloud }, use) => use(shortcuts(page, cloud)),
});

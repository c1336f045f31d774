import type { Page } from '@playwright/test';
import { expect } from './test';

/** The development build, which alone contains `/kit`, `/screens` and `/sdk`. */
export const developmentBuild = 'dist/kit';

export async function openKitPage(page: Page, name: string, query = '') {
  await page.goto(`/kit/${name}${query}`);
  await expect(page.getByRole('heading', { name, exact: true })).toBeVisible();
}

import type { Page } from '@playwright/test';
import { signIn } from './app';
import { expect, test } from './test';

// Not one of the app's languages.
test.use({ locale: 'ja' });

/** Sets the device's preferred languages, in order. */
async function setLanguages(page: Page, languages: readonly string[]) {
  // The script runs before the page's own ones, but from the next load on, so the list takes
  // effect with the reload.
  await page.addInitScript((value) => Object.defineProperty(navigator, 'languages', { value }), languages);
  await page.reload();
}

// Japanese is passed over for the Arabic after it, while Hebrew alone falls back to English and
// its direction.
for (const [languages, landing, lang, direction] of [
  [['ja', 'ar-EG'], 'تسجيل الدخول', 'ar', 'rtl'],
  [['he'], 'Sign In', 'en', 'ltr'],
] as const)
  test(`a device set to ${languages} shows "${landing}"`, async ({ page }) => {
    await setLanguages(page, languages);
    await expect(page.getByRole('link', { name: landing, exact: true })).toBeVisible();
    const root = page.locator('html');
    await expect(root).toHaveAttribute('lang', lang);
    await expect(root).toHaveAttribute('dir', direction);
  });

for (const [region, steps, units] of [
  ['de-CH', /4[’']200/, 'metric'],
  ['es-MX', /4,200/, 'metric'],
  ['es-US', /4,200/, 'imperial'],
] as const)
  test(`numbers, dates and units on a device set to ${region} are those of its region`, async ({ page, cloud }) => {
    await signIn(page, cloud);
    await expect(page.getByText('My Trackers')).toBeVisible();
    await setLanguages(page, [region, 'ja']);
    await page.getByRole('button', { name: steps }).click();
    const amount = page.getByRole('textbox', { name: steps });
    await expect(page.getByRole('img', { name: steps })).toBeVisible();
    await expect(page.getByText(/^\d+\.? \S+ 20\d\d [–-] \d+\.? \S+ 20\d\d$/)).toBeVisible();
    await amount.fill('7.5');
    await page.keyboard.press('Enter');
    await expect.poll(() => cloud.requests('UpdateObservation')).toHaveLength(1);
    const stored = cloud.data.observations.all().map(({ valueQuantity }) => valueQuantity);
    // The typed 7.5 is stored as the whole number 8.
    expect(stored).toContainEqual(expect.objectContaining({ value: 8, unit: 'steps' }));
    expect(JSON.stringify(cloud.requests('UpdateClientCache').at(-1)?.body)).toContain(
      `"languageCodes":"${region},ja","measurementPreferences":{"system":"${units}"}`,
    );
  });

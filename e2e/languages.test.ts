import type { Page } from '@playwright/test';
import { expect, test } from './test';

// Not one of the app's languages.
test.use({ locale: 'ja' });

/** Sets the device's preferred languages, in order. */
async function setLanguages(page: Page, languages: readonly string[]) {
  await page.addInitScript((value) => Object.defineProperty(navigator, 'languages', { value }), languages);
  await page.reload();
}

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

test('texts, numbers and dates follow the first supported language, and units follow the country', async ({
  page,
  cloud,
}) => {
  await setLanguages(page, ['ja', 'de-CH']);
  await page.getByRole('link', { name: 'Anmelden' }).click();
  await page.getByLabel('Benutzername').fill(cloud.username);
  await page.getByLabel('Passwort', { exact: true }).fill(cloud.password);
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: /^Steps: 4.200/ }).click();
  await expect(page.getByRole('textbox', { name: 'Tracker-Wert, 4.200' })).toBeVisible();
  await expect(page.getByText(/^\d+\. \S+ 20\d\d – \d+\. \S+ 20\d\d$/)).toBeVisible();
  await expect(page.getByRole('img', { name: /: 4\.200 / })).toBeVisible();
  const [settings] = cloud.requests('UpdateClientCache');
  expect(JSON.stringify(settings?.body)).toMatch(
    /"languageCodes":"ja,de-CH","measurementPreferences":{"system":"metric"}/,
  );
});

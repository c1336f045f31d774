import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openInTest } from './app.ts';

for (const [languages, landing, lang, direction] of [
  [['ja', 'ar-EG'], 'تسجيل الدخول', 'ar', 'rtl'],
  [['he'], 'Sign In', 'en', 'ltr'],
] as const)
  test(`a device set to ${languages} shows "${landing}"`, async (context) => {
    const { page } = await openInTest(context, { languages: [...languages] });
    await page.getByRole('link', { name: landing, exact: true }).waitFor();
    const root = page.locator('html');
    assert.deepEqual([await root.getAttribute('lang'), await root.getAttribute('dir')], [lang, direction]);
  });

test('texts, numbers and dates follow the first supported language, and units follow the country', async (context) => {
  const { page, cloud } = await openInTest(context, { languages: ['ja', 'de-CH'] });
  await page.getByRole('link', { name: 'Anmelden' }).click();
  await page.getByLabel('Benutzername').fill(cloud.username);
  await page.getByLabel('Passwort', { exact: true }).fill(cloud.password);
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: /^Steps: 4.200/ }).click();
  await page.getByRole('textbox', { name: 'Tracker-Wert, 4.200' }).waitFor();
  await page.getByText(/^\d+\. \S+ 20\d\d – \d+\. \S+ 20\d\d$/).waitFor();
  await page.getByRole('img', { name: /: 4\.200 / }).waitFor();
  const [settings] = cloud.requests('UpdateClientCache');
  assert.match(
    JSON.stringify(settings?.body),
    /"languageCodes":"ja,de-CH","measurementPreferences":{"system":"metric"}/,
  );
});

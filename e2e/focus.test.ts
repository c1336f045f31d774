import { test } from 'node:test';
import type { Locator } from 'playwright-core';
import { openInTest, signIn } from './app.ts';

const hasFocus = (element: Locator) => element.and(element.page().locator(':focus')).waitFor({ timeout: 5000 });

test('the focus moves to the title of a new screen and returns to what opened it; a tab keeps it', async (context) => {
  const { page, cloud } = await openInTest(context);
  const water = page.getByRole('button', { name: /^Water/ });
  await signIn(page, cloud);
  await water.press('Enter');
  await hasFocus(page.getByRole('heading', { name: 'Track Water' }));
  await page.getByRole('button', { name: 'Go Back' }).press('Enter');
  await hasFocus(water);

  const settings = page.getByTestId('settingstab-button');
  await settings.press('Enter');
  await page.getByRole('button', { name: 'Log Out' }).waitFor();
  await hasFocus(settings);
});

test('an agreement over a survey takes the focus and passes it on, and the notification gets it back', async (context) => {
  const { page, cloud } = await openInTest(context, { seed: 'surveyWithConsent' });
  const notification = page.getByRole('button', { name: /Weekly Check-in/ }).first();
  await signIn(page, cloud);
  await page.getByTestId('notificationstab-button').click();
  await notification.press('Enter');
  await hasFocus(page.getByRole('heading', { name: 'User Agreement' }));
  await page.getByRole('radio', { name: /I agree/ }).click();
  await page.getByRole('button', { name: 'I Agree' }).click();
  await hasFocus(page.getByRole('heading', { name: 'Weekly Check-in' }));
  await page.getByLabel('Dismiss Survey').press('Enter');
  await hasFocus(notification);
});

test('a field that takes the focus keeps it, and the link that led to it gets it back', async (context) => {
  const { page } = await openInTest(context);
  const link = page.getByRole('link', { name: 'Sign In' });
  await link.press('Enter');
  await hasFocus(page.getByLabel('Username'));
  await page.goBack();
  await hasFocus(link);
});

test('the second of two agreements gets the focus from the first', async (context) => {
  const { page, cloud } = await openInTest(context, { seed: 'agreementsDue' });
  await signIn(page, cloud);
  await page.getByRole('button', { name: 'Review' }).press('Enter');
  await page.getByRole('radio', { name: /I agree/ }).press('Space');
  await page.getByRole('button', { name: 'I Agree' }).press('Enter');
  await hasFocus(page.getByRole('heading', { name: 'Privacy Policy Agreement' }));
});

test('a button that is disabled during its request gets the focus back, also after an alert', async (context) => {
  const { page, cloud } = await openInTest(context);
  const weight = page.getByRole('button', { name: 'Weight', disabled: false });
  const oura = page.getByRole('button', { name: 'Toggle Oura', disabled: false });
  await signIn(page, cloud);
  await page.getByTestId('settingstab-button').click();
  await page.getByText('Sync Data').click();
  await weight.click();
  await page.getByRole('radio', { name: 'Do not sync' }).press('Space');
  await page.getByLabel('Do not sync - Weight').waitFor();
  await hasFocus(weight);

  cloud.mode('500', { match: 'PATCH' });
  await oura.press('Enter');
  await page.getByRole('button', { name: 'OK' }).press('Enter');
  await hasFocus(oura);
});

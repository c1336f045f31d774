/*
 * Checks where the keyboard focus goes when screens, agreements and alerts open and close. Most
 * steps use `press`, which focuses the control before sending the key, so the app has an opener to
 * return to. The tests follow the focus forward to a heading or field and then back to the control
 * that led there. Groups without a title exist only to give their test different seed data.
 */
import { signIn } from './app';
import { expect, test } from './test';

test.use({ allowsFailedRequests: true });

test('the focus moves to the title of a new screen and returns to what opened it; a tab keeps it', async ({
  page,
  cloud,
}) => {
  const water = page.getByRole('button', { name: /^Water/ });
  await signIn(page, cloud);
  await water.press('Enter');
  await expect(page.getByRole('heading', { name: 'Track Water' })).toBeFocused();
  await page.getByRole('button', { name: 'Go Back' }).press('Enter');
  await expect(water).toBeFocused();

  const settings = page.getByTestId('settingstab-button');
  await settings.press('Enter');
  await expect(page.getByRole('button', { name: 'Log Out' })).toBeVisible();
  // Unlike a tracker, a tab leaves the focus where it was, so the user can go on to the next tab.
  await expect(settings).toBeFocused();
});

test.describe(() => {
  test.use({ seed: 'surveyWithConsent' });

  test('an agreement over a survey takes the focus and passes it on, and the notification gets it back', async ({
    page,
    cloud,
  }) => {
    // The locator outlives the survey: the same row is opened here and must have the focus at the
    // end.
    const notification = page.getByRole('button', { name: /Weekly Check-in/ }).first();
    await signIn(page, cloud);
    await page.getByTestId('notificationstab-button').click();
    await notification.press('Enter');
    await expect(page.getByRole('heading', { name: 'User Agreement' })).toBeFocused();
    await page.getByRole('radio', { name: /I agree/ }).click();
    await page.getByRole('button', { name: 'I Agree' }).click();
    // The button that had the focus disappears with the agreement, so the focus must move to the
    // survey beneath it.
    await expect(page.getByRole('heading', { name: 'Weekly Check-in' })).toBeFocused();
    await page.getByLabel('Dismiss Survey').press('Enter');
    // Two screens have opened since, but the focus belongs to the control that started the chain.
    await expect(notification).toBeFocused();
  });
});

test('a field that takes the focus keeps it, and the link that led to it gets it back', async ({ page }) => {
  const link = page.getByRole('link', { name: 'Sign In' });
  await link.press('Enter');
  // The field claims the focus for itself, and the move to a new screen's title mustn't take it
  // away.
  await expect(page.getByLabel('Username')).toBeFocused();
  await page.goBack();
  await expect(link).toBeFocused();
});

test.describe(() => {
  test.use({ seed: 'agreementsDue' });

  test('the second of two agreements gets the focus from the first', async ({ page, cloud }) => {
    await signIn(page, cloud);
    await page.getByRole('button', { name: 'Review' }).press('Enter');
    await page.getByRole('radio', { name: /I agree/ }).press('Space');
    await page.getByRole('button', { name: 'I Agree' }).press('Enter');
    // Both agreements follow each other in one place, so the second has to claim the focus
    // although no control on the page opened it.
    await expect(page.getByRole('heading', { name: 'Privacy Policy Agreement' })).toBeFocused();
  });
});

test('a button that is disabled during its request gets the focus back, also after an alert', async ({
  page,
  cloud,
  problems,
}) => {
  // `disabled: false` makes the locator match nothing while the request runs. The focus check
  // below therefore waits until the button is enabled again.
  const weight = page.getByRole('button', { name: 'Weight', disabled: false });
  const oura = page.getByRole('button', { name: 'Toggle Oura', disabled: false });
  await signIn(page, cloud);
  await page.getByTestId('settingstab-button').click();
  await page.getByText('Sync Data').click();
  await weight.click();
  await page.getByRole('radio', { name: 'Do not sync' }).press('Space');
  await expect(page.getByLabel('Do not sync - Weight')).toBeVisible();
  await expect(weight).toBeFocused();

  cloud.mode('500', { match: 'PATCH' });
  await oura.press('Enter');
  // The alert takes the focus in between, so the switch must get it back after both the failed
  // request and the closed alert.
  await page.getByRole('button', { name: 'OK' }).press('Enter');
  await expect(oura).toBeFocused();
  // `splice` takes the messages out while comparing them, so the expected error doesn't stay
  // behind in `problems`.
  expect(problems.splice(0)).toEqual([expect.stringContaining('Error occurred toggling wearable')]);
});

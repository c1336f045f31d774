/*
 * Follows a survey from its notification through consent to the stored answer, and the same survey
 * after the agreement was declined. Survey and Today list run in frames, while consent, alerts and
 * tabs belong to the page around them, so the tests switch between the two. Delays on the server
 * hold short-lived states open long enough to be checked.
 */
import { signIn } from './app';
import { expect, test } from './test';

// A page that goes on working while its screen slides away shows only with animations.
test.use({ seed: 'surveyWithConsent', reducedMotion: 'no-preference' });

test('a survey opens from its notification, and closes when it has been answered', async ({ page, cloud }) => {
  await signIn(page, cloud);
  await page.getByTestId('notificationstab-button').click();
  // Three seconds without the consent give the survey time to load first, which is the moment when
  // it could be shown too early.
  cloud.mode('slow', { match: '/consent', delay: 3000, times: 1 });
  await page.getByText('Weekly Check-in').click();

  const survey = page.frameLocator('[data-testid=applet-webview]');
  // Attached, not visible: the frame loads its content while it is still hidden. `isVisible` below
  // doesn't wait, so it reports the state at this moment.
  await expect(survey.getByLabel('Very well')).toBeAttached();
  expect(await survey.owner().isVisible(), 'the survey can be answered before the consent is given').toBe(false);

  await page.getByRole('radio', { name: /I agree/ }).click();
  await page.getByRole('button', { name: 'I Agree' }).click();

  await survey.getByLabel('Good').check();
  await survey.getByLabel('Very well').check();

  // The dismiss button is hidden while the answers are being sent, so that the user can't leave by accident.
  cloud.mode('slow', { match: 'PATCH', delay: 1000 });
  await survey.getByRole('button', { name: 'Send answers' }).click();
  await expect(page.getByLabel('Dismiss Survey')).toHaveCount(0);
  // Guards the check above, as a survey that had already closed would have no dismiss button
  // either.
  await expect(survey.owner(), 'the survey closed before it was answered').toHaveCount(1);

  await expect(page.getByTestId('bottom-tab-bar')).toBeVisible();
  await expect(survey.owner()).toHaveCount(0);
  expect(cloud.data.surveyResponses.all().map(({ status }) => status)).toEqual(['completed']);
  // Compares all keys, so any entry that the survey leaves in the session storage fails the test.
  const left = await page.evaluate(() => Object.keys(sessionStorage));
  expect(left, 'the token of the page stays behind').toEqual(['session']);
});

test('who has declined the agreement gets no survey until accepting it in the Today list', async ({ page, cloud }) => {
  // The survey opens over the Today list.
  const applet = page.getByTestId('applet-webview').last().contentFrame();
  const openSurvey = async () => {
    await page.getByTestId('notificationstab-button').click();
    await page.getByText('Weekly Check-in').click();
  };
  await signIn(page, cloud);
  await openSurvey();
  await page.getByTestId('header-decline-button').click();
  await page.getByRole('button', { name: 'Decline Agreement' }).click();
  await expect(page.getByTestId('applet-webview')).toHaveCount(0);

  await openSurvey();
  // The second attempt doesn't offer the agreement again but ends in an alert.
  await expect(page.getByText('Agreement Declined')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByTestId('applet-webview')).toHaveCount(0);

  await page.getByTestId('hometab-button').click();
  await page.getByTestId('today-tile-wrapper').click();
  await applet.getByText('Consent, declined').click();
  await page.getByRole('radio', { name: /I agree/ }).click();
  await page.getByRole('button', { name: 'I Agree' }).click();
  await expect(applet.getByText('Consent, declined')).toHaveCount(0);
  // `applet` is resolved anew at each use and means the last frame. This click goes to the Today
  // list; the next line already finds the survey above it.
  await applet.getByText('Weekly Check-in').click();
  await applet.getByLabel('Good').check();
});

import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openInTest, signIn } from './app.ts';

test('a survey opens from its notification, and closes when it has been answered', async (context) => {
  const { page, cloud, problems } = await openInTest(context, { seed: 'surveyWithConsent' });
  await signIn(page, cloud);
  await page.getByTestId('notificationstab-button').click();
  cloud.mode('slow', { match: '/consent', delay: 3000, times: 1 });
  await page.getByText('Weekly Check-in').click();

  const survey = page.frameLocator('[data-testid=applet-webview]');
  await survey.getByLabel('Very well').waitFor({ state: 'attached' });
  assert.equal(await survey.owner().isVisible(), false, 'the survey can be answered before the consent is given');

  await page.getByRole('radio', { name: /I agree/ }).click();
  await page.getByRole('button', { name: 'I Agree' }).click();

  await survey.getByLabel('Good').check();
  await survey.getByLabel('Very well').check();

  // The dismiss button is hidden while the answers are being sent, so that the user can't leave by accident.
  cloud.mode('slow', { match: 'PATCH', delay: 1000 });
  await survey.getByRole('button', { name: 'Send answers' }).click();
  await page.getByLabel('Dismiss Survey').waitFor({ state: 'detached' });
  assert.equal(await survey.owner().count(), 1, 'the survey closed before it was answered');

  await page.getByTestId('bottom-tab-bar').waitFor();
  await survey.owner().waitFor({ state: 'detached' });
  assert.deepEqual(
    cloud.data.surveyResponses.all().map(({ status }) => status),
    ['completed'],
  );
  const left = await page.evaluate(() => Object.keys(sessionStorage));
  assert.deepEqual(left, ['session'], 'the token of the page stays behind');
  assert.deepEqual(problems, []);
});

test('who has declined the agreement gets no survey until accepting it in the Today list', async (context) => {
  const { page, cloud } = await openInTest(context, { seed: 'surveyWithConsent' });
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
  await page.getByTestId('applet-webview').waitFor({ state: 'detached' });

  await openSurvey();
  await page.getByText('Agreement Declined').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByTestId('applet-webview').waitFor({ state: 'detached' });

  await page.getByTestId('hometab-button').click();
  await page.getByTestId('today-tile-wrapper').click();
  await applet.getByText('Consent, declined').click();
  await page.getByRole('radio', { name: /I agree/ }).click();
  await page.getByRole('button', { name: 'I Agree' }).click();
  await applet.getByText('Consent, declined').waitFor({ state: 'detached' });
  await applet.getByText('Weekly Check-in').click();
  await applet.getByLabel('Good').check();
});

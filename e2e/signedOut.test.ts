import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import type { Page } from 'playwright-core';
import { assertAccessible } from './accessible.ts';
import { openedAddress, openInTest, signIn } from './app.ts';

async function open(context: TestContext, options?: Parameters<typeof openInTest>[1]) {
  const app = await openInTest(context, options);
  const { page, cloud } = app;
  return {
    ...app,
    home: page.getByRole('tab', { name: /^Home/ }),
    newestCode: () => cloud.data.codes.all().at(-1)?.code ?? '',
  };
}

/** Opens each pending agreement and accepts it. */
async function acceptAgreements(page: Page) {
  await page.getByRole('button', { name: 'Review' }).click();
  for (const title of ['End User License Agreement', 'Privacy Policy Agreement']) {
    await page.getByRole('heading', { name: title }).waitFor();
    await page.getByRole('radio').last().click();
    await assertAccessible(page);
    await page.getByRole('button', { name: 'I Agree' }).last().click();
  }
}

test('an invitation replaces the signed-in user, lets the invited person set a password, and opens the project', async (context) => {
  const { page, cloud, home, followLink } = await open(context);
  await signIn(page, cloud);
  await home.waitFor();
  await followLink();
  await page.getByText('New user invite detected').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();

  await page.getByText('Almost there...').waitFor();
  assert.equal(new URL(page.url()).search, '', 'the code stays in the address');
  await assertAccessible(page);
  await page.getByRole('link', { name: 'Create Password' }).click();
  const password = page.getByLabel('Password', { exact: true });
  await password.fill('Secret1');
  assert.equal(await page.getByRole('checkbox', { checked: true }).count(), 3);
  await password.fill('Secret1!word');
  assert.equal(await page.getByRole('checkbox', { checked: true }).count(), 5);
  await assertAccessible(page);
  await password.press('Enter');

  await acceptAgreements(page);
  await page.getByRole('heading', { name: 'Harbor Sleep Lab' }).waitFor();
  await assertAccessible(page);
  cloud.mode('500', { match: 'GET /viewer', times: 1 });
  cloud.mode('500', { match: 'GET /v1/accounts', times: 1 });
  await page.getByRole('link', { name: 'Get Started' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('link', { name: 'Get Started' }).click();
  await page.getByRole('button', { name: 'Try Again' }).click();
  await page.frameLocator('iframe').getByText('Welcome to your study').waitFor();
  await page.getByRole('button', { name: 'Dismiss Guide' }).click();
  await page.getByText('My Evenings').waitFor();
});

test('an expired invitation shows an error', async (context) => {
  const { page, followLink } = await open(context, { seed: 'expiredInvitation' });
  await followLink();
  await page.getByText('Sorry, that invitation code is not valid or has expired.').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByText('Invitation required for app access').waitFor();
});

test('signing in works by keyboard and shows what is wrong', async (context) => {
  const { page, cloud, home } = await open(context);
  await page.getByRole('link', { name: 'Sign In' }).focus();
  await page.keyboard.press('Enter');
  const username = page.getByLabel('Username');
  await username.waitFor();
  await assertAccessible(page);
  await page.keyboard.type(cloud.username);
  await page.keyboard.press('Enter');
  await page.keyboard.type('Wrong1!password');
  await page.keyboard.press('Enter');
  await page.getByRole('alert').getByText('Invalid Credentials').waitFor();
  await page.keyboard.press('ControlOrMeta+a');
  await page.keyboard.type(cloud.password);
  await page.keyboard.press('Enter');
  await home.waitFor();
});

test('a failed account setup shows an error, even after the form has closed', async (context) => {
  const { page, cloud, home } = await open(context);
  cloud.mode('500', { match: '/auth/v1/setup' });
  await signIn(page, cloud);
  await page.getByText('Sorry about that!').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  await home.waitFor();
});

test('an account is confirmed with the code from the e-mail', async (context) => {
  const { page, cloud, home, newestCode } = await open(context, { seed: 'unconfirmedAccount' });
  await signIn(page, { username: 'robin', password: cloud.password });
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByText('We have emailed you a verification link to:').waitFor();
  await assertAccessible(page);
  await page.getByLabel('Confirmation Code').fill(newestCode());
  await page.getByRole('button', { name: 'Confirm' }).click();
  await home.waitFor();
});

test('a forgotten password is reset by code or by link', async (context) => {
  const { page, cloud, home, newestCode, followLink } = await open(context);
  await page.getByRole('link', { name: 'Sign In' }).click();
  await page.getByRole('button', { name: 'Forgot Password' }).click();
  await page.getByLabel('Username or Email').fill(cloud.username);
  await assertAccessible(page);
  await page.getByRole('button', { name: 'reset', exact: true }).click();
  await page.getByLabel('Code').fill(newestCode());
  await followLink();
  await page.getByText('Enter your new password in the form below.').waitFor();
  assert.equal(await page.getByLabel('Code').inputValue(), newestCode());
  await assertAccessible(page);
  await page.getByLabel('New Password').fill('Another1!word');
  await page.getByRole('button', { name: 'Change Password' }).click();
  await home.waitFor();
});

test('a user who declines an agreement is signed out and asked again, and one who accepts is not', async (context) => {
  const { page, cloud, home } = await open(context, { seed: 'agreementsDue' });
  await signIn(page, cloud);
  await page.getByRole('button', { name: 'Review' }).click();
  await page.getByRole('button', { name: 'Decline' }).click();
  await page.getByRole('button', { name: 'Decline Agreement' }).click();
  await signIn(page, cloud);
  await acceptAgreements(page);
  await home.waitFor();
  assert.ok(cloud.data.directives.all().every(({ status }) => status === 'active'));
});

test('support opens a chat, or an e-mail if chat is unavailable', async (context) => {
  const { page, cloud } = await open(context);
  const support = page.getByRole('button', { name: 'Support' });
  async function assertMailOpens() {
    const opened = openedAddress(page);
    await support.click();
    assert.match(new URL(await opened).searchParams.get('body') ?? '', /Username or Email provided: maya$/);
  }
  async function openForm() {
    await page.getByRole('link', { name: 'Sign In' }).click();
    await page.getByLabel('Username').fill('maya');
  }

  await openForm();
  await assertMailOpens();
  for (const { id, flags } of cloud.data.flags.all())
    cloud.data.flags.put({ id, flags: { ...flags, chatbotLoginSupport: true } });
  await page.reload();
  await openForm();
  cloud.mode('500', { match: 'chatbot-hosting', times: 1 });
  await assertMailOpens();
  await page.reload();
  await openForm();
  await support.click();
  await page.frameLocator('iframe').getByText('Hello! How can we help?').waitFor();
  await assertAccessible(page);
  await page.getByRole('button', { name: 'Close' }).click();
  await support.waitFor();
});

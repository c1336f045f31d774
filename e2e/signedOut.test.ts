/*
 * Checks the ways into the app for somebody who is not signed in: invitation, sign-in,
 * confirmation by code, password reset, agreements and support. Each test drives the screens
 * through `page` and sets up or inspects the server through `cloud`, where `newestCode` stands in
 * for reading an e-mail. Failures are injected with `cloud.mode` just before the step that should
 * meet them. A group that needs other data sets its own `seed`, which has to be chosen before the
 * page opens.
 */
import type { Page } from '@playwright/test';
import type { TestCloud } from '../cloud/testing';
import { assertAccessible } from './accessible';
import { followLink, openedUrl, signIn } from './app';
import { expect, test } from './test';

// Several tests make the server answer with errors, which the browser logs. Without this option,
// the `problems` fixture would fail them at their end.
test.use({ allowsFailedRequests: true });

const homeTab = (page: Page) => page.getByRole('tab', { name: /^Home/ });
/**
 * Reads the table when called, so the step that issues the code must have been taken before.
 */
const newestCode = (cloud: TestCloud) => cloud.data.codes.all().at(-1)?.code ?? '';

/** Opens each pending agreement and accepts it. */
async function acceptAgreements(page: Page) {
  // One click on Review leads through both agreements, in the order of the list. Waiting for each
  // heading keeps the clicks below from landing on the agreement before it. The last radio button
  // has to be the one that accepts.
  await page.getByRole('button', { name: 'Review' }).click();
  for (const title of ['End User License Agreement', 'Privacy Policy Agreement']) {
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await page.getByRole('radio').last().click();
    await assertAccessible(page);
    await page.getByRole('button', { name: 'I Agree' }).last().click();
  }
}

test('an invitation replaces the signed-in user, lets the invited person set a password, and opens the project', async ({
  page,
  cloud,
}) => {
  // The invitation must be followed while another user's session is active, since replacing that
  // session is what is tested.
  await signIn(page, cloud);
  await expect(homeTab(page)).toBeVisible();
  await followLink(page, cloud);
  await expect(page.getByText('New user invite detected')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  await expect(page.getByText('Almost there...')).toBeVisible();
  // This reads the address once, without retrying, so the code must be gone by the time the text
  // above shows.
  expect(new URL(page.url()).search, 'the code stays in the URL').toBe('');
  await assertAccessible(page);
  await page.getByRole('link', { name: 'Create Password' }).click();
  const password = page.getByLabel('Password', { exact: true });
  // The checkboxes follow the typing: "Secret1" meets three of the five rules, and adding "!word"
  // meets the other two.
  await password.fill('Secret1');
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(3);
  await password.fill('Secret1!word');
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(5);
  await assertAccessible(page);
  await password.press('Enter');

  await acceptAgreements(page);
  await expect(page.getByRole('heading', { name: 'Harbor Sleep Lab' })).toBeVisible();
  await assertAccessible(page);
  // Two requests fail once each, so getting in takes three attempts. The first failure ends in an
  // alert with OK, the next in a screen with Try Again, and the third attempt finds the server
  // working.
  cloud.mode('500', { match: 'GET /viewer', times: 1 });
  cloud.mode('500', { match: 'GET /v1/accounts', times: 1 });
  await page.getByRole('link', { name: 'Get Started' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('link', { name: 'Get Started' }).click();
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.frameLocator('iframe').getByText('Welcome to your study')).toBeVisible();
  await page.getByRole('button', { name: 'Dismiss Guide' }).click();
  await expect(page.getByText('My Evenings')).toBeVisible();
});

test.describe(() => {
  // Inside a `describe`, the seed applies to this group alone; the other tests keep theirs.
  test.use({ seed: 'expiredInvitation' });

  test('an expired invitation shows an error', async ({ page, cloud }) => {
    await followLink(page, cloud);
    await expect(page.getByText('Sorry, that invitation code is not valid or has expired.')).toBeVisible();
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(page.getByText('Invitation required for app access')).toBeVisible();
  });
});

test('signing in works by keyboard and shows what is wrong', async ({ page, cloud }) => {
  await page.getByRole('link', { name: 'Sign In' }).focus();
  await page.keyboard.press('Enter');
  const username = page.getByLabel('Username');
  await expect(username).toBeVisible();
  await assertAccessible(page);
  // Keys go to whatever has the focus, and nothing is clicked here. The form must therefore focus
  // the username by itself, and Enter must move on to the password.
  await page.keyboard.type(cloud.username);
  await page.keyboard.press('Enter');
  await page.keyboard.type('Wrong1!password');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alert').getByText('Invalid Credentials')).toBeVisible();
  // Selecting everything lets the correct password replace the wrong one. It works only if the
  // focus is still in the password field after the error.
  await page.keyboard.press('ControlOrMeta+a');
  await page.keyboard.type(cloud.password);
  await page.keyboard.press('Enter');
  await expect(homeTab(page)).toBeVisible();
});

test('a failed account setup shows an error, even after the form has closed', async ({ page, cloud }) => {
  // Without `times`, the failure isn't limited to one request. The sign-in itself still succeeds,
  // so after the alert the user must end up on the home screen.
  cloud.mode('500', { match: '/auth/v1/setup' });
  await signIn(page, cloud);
  await expect(page.getByText('Sorry about that!')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(homeTab(page)).toBeVisible();
});

test.describe(() => {
  test.use({ seed: 'unconfirmedAccount' });

  test('an account is confirmed with the code from the e-mail', async ({ page, cloud }) => {
    await signIn(page, { username: 'robin', password: cloud.password });
    await page.getByRole('button', { name: 'Confirm' }).click();
    // Both screens have a button named Confirm. Waiting for this text makes sure that the code has
    // been asked for and that the second click below hits the new screen.
    await expect(page.getByText('We have emailed you a verification link to:')).toBeVisible();
    await assertAccessible(page);
    await page.getByLabel('Confirmation Code').fill(newestCode(cloud));
    await page.getByRole('button', { name: 'Confirm' }).click();
    await expect(homeTab(page)).toBeVisible();
  });
});

test('a forgotten password is reset by code or by link', async ({ page, cloud }) => {
  await page.getByRole('link', { name: 'Sign In' }).click();
  await page.getByRole('button', { name: 'Forgot Password' }).click();
  await page.getByLabel('Username or Email').fill(cloud.username);
  await assertAccessible(page);
  await page.getByRole('button', { name: 'reset', exact: true }).click();
  await page.getByLabel('Code').fill(newestCode(cloud));
  // Following the link takes over from the form that was just filled in, so one test covers both
  // ways. The field must then hold the code without any typing.
  await followLink(page, cloud);
  await expect(page.getByText('Enter your new password in the form below.')).toBeVisible();
  await expect(page.getByLabel('Code')).toHaveValue(newestCode(cloud));
  await assertAccessible(page);
  await page.getByLabel('New Password').fill('Another1!word');
  await page.getByRole('button', { name: 'Change Password' }).click();
  await expect(homeTab(page)).toBeVisible();
});

test.describe(() => {
  test.use({ seed: 'agreementsDue' });

  test('a user who declines an agreement is signed out and asked again, and one who accepts is not', async ({
    page,
    cloud,
  }) => {
    await signIn(page, cloud);
    await page.getByRole('button', { name: 'Review' }).click();
    await page.getByRole('button', { name: 'Decline' }).click();
    await page.getByRole('button', { name: 'Decline Agreement' }).click();
    await signIn(page, cloud);
    // The helper expects both headings, so declining the first agreement must leave both of them
    // pending.
    await acceptAgreements(page);
    await expect(homeTab(page)).toBeVisible();
    // Reaching the home screen isn't enough: the server must have recorded the acceptance too.
    expect(cloud.data.directives.all().every(({ status }) => status === 'active')).toBe(true);
  });
});

test('support opens a chat, or an e-mail if chat is unavailable', async ({ page, cloud }) => {
  const support = page.getByRole('button', { name: 'Support' });
  async function assertMailOpens() {
    // Start listening before the click, or the opening could be over before anyone waits for it.
    // The promise is awaited only afterwards.
    const opened = openedUrl(page);
    await support.click();
    // `searchParams` decodes the body. The `$` requires the typed username to be the very end of
    // the message.
    expect(new URL(await opened).searchParams.get('body') ?? '').toMatch(/Username or Email provided: maya$/);
  }
  async function openForm() {
    await page.getByRole('link', { name: 'Sign In' }).click();
    await page.getByLabel('Username').fill('maya');
  }

  await openForm();
  await assertMailOpens();
  // Spreading the old flags changes one of them and keeps the rest. The reload below makes the app
  // start again with the new value, and also empties the form, hence the second `openForm`.
  for (const { id, flags } of cloud.data.flags.all())
    cloud.data.flags.put({ id, flags: { ...flags, chatbotLoginSupport: true } });
  await page.reload();
  await openForm();
  // The chat fails only once, so this click falls back to e-mail, while the click after the next
  // reload gets the real chat.
  cloud.mode('500', { match: 'chatbot-hosting', times: 1 });
  await assertMailOpens();
  await page.reload();
  await openForm();
  await support.click();
  await expect(page.frameLocator('iframe').getByText('Hello! How can we help?')).toBeVisible();
  await assertAccessible(page);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(support).toBeVisible();
});

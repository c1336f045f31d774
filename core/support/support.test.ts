/*
 * Sends support e-mails through the fake link opener and reads them back from the mailto link it
 * recorded. The tests cover the subject and body for the different topics, the link to the crash
 * reporter, and the alert that replaces the e-mail when no app can open it.
 */
import { authSignIn, authSignOut, store } from '@/core/store';
import * as links from '@/platform/device/links';
import { openedLinks } from '@/platform/device/links.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { errorUrl, generateSupportEmail, SupportEmailType, supportEmail } from '.';

// Keeps a user whom one test signs in from showing up in the e-mails of the next.
beforeEach(() => {
  store.dispatch(authSignOut());
});

/**
 * Sends the e-mail and returns the decoded subject and body of the link opened last.
 */
async function mail(...args: Parameters<typeof generateSupportEmail>) {
  await generateSupportEmail(...args);
  const url = new URL(openedLinks.at(-1) ?? '');
  expect(url.pathname).toBe(supportEmail);
  return url.searchParams;
}

test('a support e-mail includes the app, the device and the user', async () => {
  store.dispatch(authSignIn({ userId: 'ada' }));
  const email = await mail(SupportEmailType.CONTACT_US);
  expect(email.get('subject')).toBe('Contact Us Request');
  expect(email.get('body')).toBe(
    `Please briefly describe why you are contacting us so we can help:${'\n'.repeat(10)}App Version: Tarvel v1.0.0 (1)
OS Name: Android
OS Version: 15
Device: Test phone - Model
Language: en
Country: US
Username: ada`,
  );
});

test.each([
  ['CONFIRMATION_HELP', 'Account Confirmation Support Request', 'Username: typed'],
  ['LOGIN_HELP', 'Login Support Request', 'Username or Email provided: typed'],
  ['SIGNUP_HELP', 'New Account Support Request', 'Username Provided: typed'],
  ['INAPPROPRIATE_CONTENT', 'Inappropriate Content Report', 'Username: ada'],
  ['SUBSCRIPTION_HELP', 'Subscription Circle Issue', 'Username: ada'],
  ['TRANSLATION_ISSUE', 'Translation Issue', 'Country: US'],
] as const)('%s has its subject, and ends with what support needs for it', async (type, subject, lastLine) => {
  store.dispatch(authSignIn({ userId: 'ada' }));
  // Every type gets the typed name, so the rows that end with "ada" or a country show that it is
  // ignored there.
  const email = await mail(SupportEmailType[type], { username: 'typed' });
  expect([email.get('subject'), email.get('body')?.split('\n').at(-1)]).toEqual([subject, lastLine]);
});

test("an error e-mail includes the error's texts and a link to its report", async () => {
  // The ampersand would end the body early if it weren't encoded, the leading spaces must go, and
  // the absent message leaves its section blank.
  const email = await mail(SupportEmailType.ERROR, { error: { title: 'Not saved', description: '  Try & again' } });
  expect(email.get('body')).toContain(`Title: Not saved

Description (Alert Display Message)
--
Try & again

Message (Actual Error Message)
--


Error Url: http`);
});

test('the error link omits unknown values and survives a truncated emoji', () => {
  // Nobody is signed in, so there is no user filter. The lone half of an emoji becomes U+FFFD;
  // encodeURIComponent would throw on it.
  const filters = new URL(errorUrl({ message: 'a&b \ud83e' })).searchParams;
  expect([...filters]).toEqual([
    ['filters[event.message][0][type]', 'eq'],
    ['filters[event.message][0][value]', 'a&b \ufffd'],
    ['filters[metaData.device.uniqueId][0][type]', 'eq'],
    ['filters[metaData.device.uniqueId][0][value]', 'test-device'],
  ]);
});

test('without a mail app, an alert shows the support address', async () => {
  // Makes sendEmail throw before it opens anything, hence the empty list of links.
  jest.spyOn(links, 'canOpenLink').mockResolvedValueOnce(false);
  await generateSupportEmail(SupportEmailType.LOGIN_HELP, { username: 'ada' });
  expect(openedLinks).toEqual([]);
  expect(shownDialogs.at(-1)?.title).toBe('Unable to send email');
  expect(shownDialogs.at(-1)?.message).toContain(supportEmail);
});

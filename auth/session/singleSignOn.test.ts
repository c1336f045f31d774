/** @jest-environment node */

import { store } from '@/core/store';
import { openedLinks, setAuthSession } from '@/platform/device/links.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, openCloud } from '@/testing/openCloud';
import { settled } from '@/testing/settled';
import { attemptToLinkIdentity, ssoAuth } from './singleSignOn';

let cloud: AppCloud;
beforeEach(async () => {
  cloud = await openCloud({ as: null });
  // Plays the user who completes the login page; the returned URL carries the authorization code.
  setAuthSession(async (url) => ({ type: 'success', url: await cloud.signInOnPage(url) }));
});

// The two accounts take different paths: the tokens of the OpenID Connect provider are first
// exchanged for our own, while those of the SAML account are used directly. The capital in
// 'Lakeside' also shows that the name is looked up in lower case.
test.each([
  ['an OpenID Connect provider', 'Lakeside'],
  ['a SAML provider', 'harbor'],
])('signs in through %s', async (_, account) => {
  const { userId } = cloud.signIn();
  await expect(ssoAuth(account)).resolves.toEqual({ state: 'SignedIn', userId });
  expect(store.getState().appState.authStatus).toMatchObject({ state: 'SignedIn', userId });
});

test('an unknown account is named in an alert', async () => {
  await expect(ssoAuth('Nowhere')).resolves.toBeNull();
  // The alert shows 'nowhere' because `ssoAuth` lowercases the name before the lookup.
  expect(shownDialogs[0]?.title).toBe('Unable to find Single Sign-On option for account "nowhere"');
  expect(openedLinks).toEqual([]);
});

test('an account that is not set up for the app opens no page', async () => {
  // `fetch` follows redirects, so the error page arrives as a successful response, and only its
  // URL tells of the problem.
  const response = { ok: true, url: `${cloud.origin}/hosted/error?error=redirect_mismatch` } as Response;
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(response);
  await expect(ssoAuth('harbor')).resolves.toBeNull();
  expect(shownDialogs[0]?.title).toBe("Unable to use account's single sign-on");
  expect(openedLinks).toEqual([]);
});

test('closing the page does not sign in', async () => {
  setAuthSession(() => ({ type: 'cancel' }));
  await expect(ssoAuth('harbor')).resolves.toBeNull();
  // Closing the page is the user's own choice, so no alert follows.
  expect(shownDialogs).toEqual([]);
});

test('an identity is linked to the signed-in user; a SAML account has none to link', async () => {
  cloud.openSession();
  await expect(attemptToLinkIdentity('lakeside')).resolves.toBe(true);
  expect(cloud.data.identities.all()).toHaveLength(1);
  // The login page is still opened for the SAML account; the type of the identity is checked only
  // afterwards.
  await expect(attemptToLinkIdentity('harbor')).resolves.toBe(false);
  expect(cloud.data.identities.all()).toHaveLength(1);
});

test('a failure to link is shown', async () => {
  cloud.openSession();
  cloud.mode('500', { match: '/v1/identities' });
  const linked = attemptToLinkIdentity('lakeside');
  // `linked` does not resolve until the error dialog is dismissed, so the dialog has to appear and
  // be pressed before the promise is awaited.
  await settled();
  shownDialogs.at(-1)?.press('OK');
  await expect(linked).resolves.toBe(false);
});

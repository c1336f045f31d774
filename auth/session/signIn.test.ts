/*
 * Runs the sign-in paths against a simulated cloud: by password, with tokens from another service,
 * and through the life of an account from sign-up to deletion. A complete sign-in creates the
 * session, sets up the account, fetches the flags and notifies the extensions, in that order. The
 * tests tell how far it got from the store's state, the requests the cloud recorded and the events
 * that were sent. The authorizer's `getSession` is installed as the refresh handler, so a request
 * rejected for its token is renewed through it.
 */
import { restApiClient } from '@/core/rest';
import { store } from '@/core/store';
import { sentEvents } from '@/platform/device/extensionBridge.fake';
import { type AppCloud, openCloud } from '@/testing/openCloud';
import { Authorizer } from './authorizer';
import { signInWithIdentityProvider, signInWithSessionCredentials } from './signIn';

let cloud: AppCloud;
let authorizer: Authorizer;
beforeEach(async () => {
  cloud = await openCloud({ as: null });
  authorizer = new Authorizer();
  restApiClient.setRefreshAuthHandler(authorizer.getSession);
});

const state = () => store.getState().appState.authStatus.state;

test('signing in sets up the account, fetches the flags and notifies the extensions', async () => {
  await authorizer.signIn(cloud.username, cloud.password);
  expect(state()).toBe('SignedIn');
  const [setup] = cloud.requests('POST /qd/auth/v1/setup');
  expect(setup?.headers).not.toHaveProperty('norvale-account');
  expect(cloud.requests('GET /v1/features')).toHaveLength(1);
  expect(sentEvents).toEqual([{ type: 'AUTH_STATUS_CHANGED', status: 'SIGNED_IN' }]);
});

test('a failed set-up is reported, although the session exists', async () => {
  // The session is stored before the set-up request goes out, so the state is already `SignedIn`
  // when this 500 arrives. The event for the extensions comes last and is therefore not sent.
  cloud.mode('500', { match: '/auth/v1/setup' });
  await expect(authorizer.signIn(cloud.username, cloud.password)).rejects.toThrow();
  expect(state()).toBe('SignedIn');
  expect(sentEvents).toEqual([]);
});

test('tokens from another service sign in, and missing tokens do not', async () => {
  const { accessToken, refreshToken, idToken, userId } = cloud.signIn();
  // `SignInTokens` calls the ID token `identityToken`. The user id in the result is read from its
  // claims.
  const tokens = { accessToken, refreshToken, identityToken: idToken };
  await expect(signInWithIdentityProvider(undefined, tokens)).resolves.toEqual({ state: 'SignedIn', userId });
  await authorizer.signOut();

  // All three tokens are required, and one missing token is enough for a refusal. Without a
  // provider the choice of error falls to the default case, which is the Apple one.
  const refusal = signInWithIdentityProvider(undefined, { ...tokens, accessToken: undefined });
  await expect(refusal).rejects.toMatchObject({ name: 'SIGN_IN_WITH_APPLE_PERMISSIONS_ERROR' });
  await expect(signInWithSessionCredentials({})).rejects.toThrow('Sign in attempt failed');
  expect(state()).toBe('SignedOut');
});

test('requests rejected for an expired token share one refresh, and all succeed', async () => {
  await authorizer.signIn(cloud.username, cloud.password);
  // The client still holds the old token, so the requests below go out with it and are rejected.
  cloud.expireTokens();
  // Drops the requests made while signing in, so that the count below covers only the refresh.
  cloud.clear();
  const responses = await Promise.all(Array.from({ length: 10 }, () => restApiClient.getAccounts()));
  expect(responses.every(({ status }) => status === 200)).toBe(true);
  expect(cloud.requests('POST /v1/oauth/token')).toHaveLength(1);
});

test('an account can be created, confirmed, queried and deleted', async () => {
  await authorizer.signUp('Ida', 'Falk', 'ida', 'ida.falk@example.org', 'Secret1!word');
  await expect(authorizer.signIn('ida', 'Secret1!word')).rejects.toMatchObject({ code: 'UserNotConfirmedException' });
  // Takes the newest code. Confirming the address does not start a session, so the user still has
  // to sign in.
  await authorizer.confirmSignUp('ida', cloud.data.codes.all().at(-1)?.code ?? '');
  expect(state()).toBe('SignedOut');

  await authorizer.signIn('ida', 'Secret1!word');
  const headers = await authorizer.requestAuthHeaders();
  expect(headers).toMatchObject({
    Authorization: expect.stringMatching(/^Bearer ./),
    'Norvale-Account': 'norvaleovra',
  });
  const others = await authorizer.requestAuthHeaders(false);
  expect(others).not.toHaveProperty('Norvale-Account');
  // The correlation id is new for each call, even for the same user.
  expect(others['Norvale-Correlation-Id']).not.toBe(headers['Norvale-Correlation-Id']);

  // When the server refuses the deletion, the user has to stay signed in and be able to try again.
  cloud.mode('500', { match: 'DELETE /v1/user' });
  await expect(authorizer.deleteUser()).rejects.toThrow();
  expect(state()).toBe('SignedIn');
  cloud.mode('normal');
  await authorizer.deleteUser();
  expect(state()).toBe('SignedOut');
  await expect(authorizer.signIn('ida', 'Secret1!word')).rejects.toThrow();
});

/*
 * Runs the browser's auth manager against a local cloud and checks how a session starts, survives
 * reloads, refreshes and ends. Each `loadPage` call creates a separate manager with empty memory,
 * so two pages in one test share only session storage and the server. One cloud serves the whole
 * file, so its settings and the storage are put back before each test.
 */
import { waitFor } from '@testing-library/react';
import { startCloud, type TestCloud } from '@/cloud/testing';

let cloud: TestCloud;
beforeAll(async () => {
  cloud = await startCloud();
});
afterAll(() => cloud.close());

/** Simulates a page load: only what is in session storage survives from an earlier session. */
function loadPage() {
  let loaded: typeof import('./authentication.web') | undefined;
  jest.isolateModules(() => {
    // The isolated registry creates a new `nativeConfiguration` for each page, so the origin has
    // to be set in here, on the same copy that the page's requests will read.
    require('@/platform/device/nativeConfiguration').nativeConfiguration.apiOrigin = cloud.origin;
    loaded = require('./authentication.web');
  });
  if (!loaded) throw new Error('Not loaded');
  return loaded.authManager;
}

/**
 * Signing in posts to another path, so this counts refreshes without the sign-in itself.
 */
const refreshes = () => cloud.requests('POST /v1/oauth/token').length;

beforeEach(() => {
  cloud.tokenLifetime(3600);
  cloud.refuseRefresh(false);
  cloud.mode('normal');
  cloud.clear();
  sessionStorage.clear();
});

test('a session lasts through reloads and ends when the user signs out', async () => {
  const { userId } = await loadPage().signIn(cloud.username, cloud.password);
  // The response to a refresh contains no refresh token, so the next reload needs the old one.
  await loadPage().isSignedIn();
  const reloaded = loadPage();
  expect(await reloaded.authStatus()).toEqual({ state: 'SignedIn', userId });
  expect(await reloaded.isSignedIn()).toMatchObject({ isSignedIn: true, token: expect.any(String) });
  await reloaded.signOut();
  expect(await reloaded.isSignedIn()).toEqual({ isSignedIn: false });
  // A new page has no memory of the sign-out, so this proves that the stored session is gone too.
  expect(await loadPage().authStatus()).toEqual({ state: 'SignedOut' });
});

test('session storage contains only what a reload needs', async () => {
  const authManager = loadPage();
  await authManager.signIn(cloud.username, cloud.password);
  const { token, idToken } = await authManager.isSignedIn();
  // Spreading a storage object copies its entries, so the text holds each stored key and value.
  const kept = JSON.stringify({ ...sessionStorage, ...localStorage });
  for (const secret of [token, idToken, cloud.password]) expect(kept).not.toContain(secret);
});

test('a sign-in error carries its code and no password', async () => {
  const refusal = await loadPage()
    .signIn(cloud.username, 'wrong-secret')
    .catch((failure) => failure);
  expect(refusal).toMatchObject({ code: 'NotAuthorizedException' });
  // `JSON.stringify` skips an error's message because it isn't enumerable, so the message is added
  // by hand. The spread covers fields such as the request that an axios error would carry.
  expect(JSON.stringify({ ...refusal, message: refusal.message })).not.toContain('wrong-secret');
});

test('concurrent callers share one refresh request', async () => {
  await loadPage().signIn(cloud.username, cloud.password);
  // The new page has a refresh token but no access token, so all three calls need the server at
  // the same moment.
  const authManager = loadPage();
  const sessions = await Promise.all([authManager.isSignedIn(), authManager.isSignedIn(), authManager.isSignedIn()]);
  expect(new Set(sessions.map(({ token }) => token)).size).toBe(1);
  // This fourth call finds the token in memory, so the count stays at 1.
  await authManager.isSignedIn();
  expect(refreshes()).toBe(1);
});

test('a token that the server rejects is replaced once', async () => {
  const authManager = loadPage();
  await authManager.signIn(cloud.username, cloud.password);
  const { token: refused = '' } = await authManager.isSignedIn();
  authManager.dropToken(refused);
  const { token } = await authManager.isSignedIn();
  expect(token).not.toBe(refused);
  // Several requests can fail with the same old token. A late report about it must leave the
  // replacement alone, or each report would cost another refresh.
  authManager.dropToken(refused);
  expect((await authManager.isSignedIn()).token).toBe(token);
});

test('a session ends when it can no longer be refreshed', async () => {
  const { userId } = await loadPage().signIn(cloud.username, cloud.password);
  cloud.refuseRefresh();
  const authManager = loadPage();
  // The expired user's id is reported once; the second call gets a plain signed-out answer.
  expect(await authManager.isSignedIn()).toEqual({ isSignedIn: false, expiredSessionUserId: userId });
  expect(await authManager.isSignedIn()).toEqual({ isSignedIn: false });
});

test('an unreachable server does not end the session', async () => {
  await loadPage().signIn(cloud.username, cloud.password);
  const authManager = loadPage();
  // Only one request fails, so the same manager can show that it kept the refresh token and
  // succeeds on its next try.
  cloud.mode('500', { match: 'oauth/token', times: 1 });
  expect(await authManager.isSignedIn()).toMatchObject({ isSignedIn: false, errorType: 'AxiosError' });
  expect(await authManager.isSignedIn()).toMatchObject({ isSignedIn: true });
});

test('tokens that arrive after signing out are dropped', async () => {
  await loadPage().signIn(cloud.username, cloud.password);
  const authManager = loadPage();
  // Not awaited, so the refresh is still under way when the sign-out begins.
  const asked = authManager.isSignedIn();
  await authManager.signOut();
  expect(await asked).toEqual({ isSignedIn: false });
  expect(await authManager.authStatus()).toEqual({ state: 'SignedOut' });
});

describe('a sign-in whose response comes late', () => {
  // What happens between the server accepting the sign-in of "tomas" and its response reaching the
  // page.
  const later: Record<string, (manager: ReturnType<typeof loadPage>) => unknown> = {
    'another person has signed in': (manager) => manager.signIn('jonas', cloud.password),
    'another person has signed in and out again': (manager) =>
      manager.signIn('jonas', cloud.password).then(manager.signOut),
    'the user has left the form': (manager) => manager.cancelSignIn(),
  };

  test.each(Object.entries(later))('is dropped when %s, and its tokens are revoked', async (_, decide) => {
    const authManager = loadPage();
    const respond = cloud.hold('idp/sign-in');
    // The `catch` is attached at once, because the promise may reject while the test is still
    // waiting for something else.
    const outcome = authManager.signIn('tomas', cloud.password).catch((failure) => failure);
    const sessions = () => cloud.data.sessions.where({ userId: cloud.data.people.where({ username: 'tomas' })[0]?.id });
    // Wait until the server has created the session. Otherwise the next step could overtake the
    // request, and there would be no tokens to revoke.
    await waitFor(() => expect(sessions()).toHaveLength(1));
    await decide(authManager);
    respond();
    // Taken before the outcome is awaited and compared afterwards: the late response must change
    // nothing for whoever is signed in now.
    const status = await authManager.authStatus();
    expect(await outcome).toMatchObject({ name: 'SessionEndedError' });
    expect(await authManager.authStatus()).toEqual(status);
    // The sign-in can reject before the revocation has reached the server, so poll for it.
    await waitFor(() => expect(sessions()).toEqual([]));
  });

  // The wrong password would normally give an `AuthenticationError`; after the cancellation the
  // caller gets `SessionEndedError` instead.
  test('does not show its refusal to the next person', async () => {
    const authManager = loadPage();
    const outcome = authManager.signIn(cloud.username, 'wrong-secret').catch((failure) => failure);
    authManager.cancelSignIn();
    expect(await outcome).toMatchObject({ name: 'SessionEndedError' });
  });
});

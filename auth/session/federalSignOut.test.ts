/*
 * Tests signing out in a federal environment, where the sessions on the server are ended before
 * the one on the device. Each test opens a session with openSession, replaces or watches
 * globalLogout, and compares the returned state with what the store says afterwards.
 */
import type { AxiosResponse } from 'axios';
import { nativeConfiguration } from '@/platform/device/nativeConfiguration.fake';
import { authManager, signInAs } from '@/platform/services/authentication.fake';

// Set before openSession imports the app's modules, which is why those imports are dynamic: code
// that runs on loading already finds this environment.
nativeConfiguration.environment = 'feddev';

async function openSession() {
  const { Authorizer } = await import('./authorizer');
  const { restApiClient } = await import('@/core/rest');
  const { store } = await import('@/core/store');
  signInAs('ana');
  const authorizer = new Authorizer();
  await authorizer.getSession();
  return { authorizer, restApiClient, state: () => store.getState().appState.authStatus.state };
}

// Only 200 counts as confirmation by the server. With 204 the result is Unknown, yet the device is
// signed out just the same.
test.each([
  [200, 'SignedOut'],
  [204, 'Unknown'],
])('the server responds with %i: the result is "%s", and the device is signed out too', async (status, state) => {
  const session = await openSession();
  jest.spyOn(session.restApiClient, 'globalLogout').mockResolvedValue({ status } as AxiosResponse);
  await expect(session.authorizer.signOut()).resolves.toEqual({ state });
  expect(session.state()).toBe('SignedOut');
  await expect(authManager.authStatus()).resolves.toEqual({ state: 'SignedOut' });
});

test('without a token, only the device is signed out', async () => {
  const session = await openSession();
  const globalLogout = jest.spyOn(session.restApiClient, 'globalLogout');
  // Forgets earlier calls, so that the check below covers this sign-out alone.
  globalLogout.mockClear();
  // Called without an argument, this removes the token, and signOut skips the request that would
  // wait for one.
  session.restApiClient._setAuthToken();
  await expect(session.authorizer.signOut()).resolves.toEqual({ state: 'Unknown' });
  expect(globalLogout).not.toHaveBeenCalled();
  expect(session.state()).toBe('SignedOut');
});

test('a session that the server has already ended does not block sign-out or end the next session', async () => {
  const session = await openSession();
  // A promise that never settles stands for the request that is waiting for a token.
  const globalLogout = jest.spyOn(session.restApiClient, 'globalLogout').mockReturnValue(new Promise(() => {}));
  const { authExpiredSession, store } = await import('@/core/store');
  const signedOut = session.authorizer.signOut();
  // The timer lets signOut reach its race first. The expired session then ends the race in place
  // of a response.
  setTimeout(() => store.dispatch(authExpiredSession({ userId: 'ana' })));
  await expect(signedOut).resolves.toEqual({ state: 'Unknown' });
  expect(globalLogout.mock.lastCall?.[0]?.aborted).toBe(true);
});

test('a server error changes nothing', async () => {
  const session = await openSession();
  // The rejection leaves signOut before the device's session and the store are touched, so the
  // user can try again.
  jest.spyOn(session.restApiClient, 'globalLogout').mockRejectedValue(new Error('500'));
  await expect(session.authorizer.signOut()).rejects.toThrow('500');
  expect(session.state()).toBe('SignedIn');
});

/*
 * Drives `getSession` and `resumeSession` with a fake sign-in service and checks what reaches the
 * store, the REST client, the analytics and the crash reporter. Fake timers let the retry tests
 * step to the last millisecond before a retry and then over it. The store and the REST client's
 * token are shared by the tests, so both are reset before each one.
 */
import { restApiClient } from '@/core/rest';
import { authSignIn, reset, store } from '@/core/store';
import { authManager, signInAs } from '@/platform/services/authentication.fake';
import type { CrashReport } from '@/platform/services/crashReporter';
import { callsTo } from '@/platform/services/serviceCalls';
import { getSession, resumeSession } from './session';

/**
 * Has an `errorType` but no `expiredSessionUserId`, which is the combination that `getSession`
 * retries.
 */
const failed = { isSignedIn: false, errorType: 'Timeout', errorMessage: 'no response' };

const authStatus = () => store.getState().appState.authStatus;
const eventsCalled = (name: string) => callsTo('productAnalytics', 'track').filter(([event]) => event === name);

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(reset());
  restApiClient._setAuthToken();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('a failed refresh is retried until it succeeds, and only then resolves', async () => {
  signInAs('ana');
  // After these two failures the spy falls through to the fake's own answer for ana, which makes
  // three reads.
  const read = jest.spyOn(authManager, 'isSignedIn').mockResolvedValueOnce(failed).mockResolvedValueOnce(failed);
  let isDone = false;
  const refresh = getSession().then(() => {
    isDone = true;
  });
  // The waits are 200 * 2 ** attempt, so 400 ms and then 800 ms. At 1199 ms the third read is
  // still 1 ms away.
  await jest.advanceTimersByTimeAsync(400 + 799);
  expect(isDone).toBe(false);
  await jest.advanceTimersByTimeAsync(1);
  await refresh;
  expect(read).toHaveBeenCalledTimes(3);
  expect(authStatus()).toMatchObject({ state: 'SignedIn', userId: 'ana', email: 'ana@example.org' });
  await expect(restApiClient._getAuthToken()).resolves.toEqual(expect.any(String));
});

test('a refresh that never succeeds ends after seven reads, with one report', async () => {
  const read = jest.spyOn(authManager, 'isSignedIn').mockResolvedValue(failed);
  const refresh = getSession();
  // The result of 200 * 2 ** attempt for attempts 1 to 6, together 25,200 ms.
  const waits = [400, 800, 1600, 3200, 6400, 12_800];
  for (const [index, wait] of waits.entries()) {
    await jest.advanceTimersByTimeAsync(wait - 1);
    // The first read happens without a wait, so just before the wait at index 0 ends there has
    // been one read, and before the one at index 5 there have been six.
    expect(read).toHaveBeenCalledTimes(index + 1);
    await jest.advanceTimersByTimeAsync(1);
  }
  await refresh;
  expect(read).toHaveBeenCalledTimes(7);
  // Each failed attempt is tracked, but only the last one is sent to the crash reporter.
  expect(eventsCalled('Session Refresh Failed')).toHaveLength(7);
  const reports = callsTo('crashReporter', 'notify');
  expect(reports).toHaveLength(1);
  const [report] = reports[0] as [CrashReport];
  expect(report).toMatchObject({
    context: 'UserAuthContext',
    failure: { message: 'Timeout' },
    metadata: { request: { attempt: 7, errorMessage: 'no response' } },
  });
  // A failed read says nothing about whether a session exists, so the state from the reset is kept
  // and the user is not signed out.
  expect(authStatus()).toEqual({ state: 'Unknown' });
});

test('an expired session is neither refreshed again nor forgotten', async () => {
  const read = jest.spyOn(authManager, 'isSignedIn');
  read.mockResolvedValue({ isSignedIn: false, expiredSessionUserId: 'ana' });
  await getSession();
  expect(read).toHaveBeenCalledTimes(1);
  expect(authStatus()).toEqual({ state: 'ExpiredSession', userId: 'ana' });
});

test('without a session on the device, the app is signed out', async () => {
  await authManager.signOut();
  // Makes the store claim a user whom the device no longer has a session for.
  store.dispatch(authSignIn({ userId: 'ana' }));
  // Signing out must also work when the public flags can't be fetched.
  jest.spyOn(restApiClient, 'getPublicFeatureFlags').mockRejectedValue(new Error('offline'));
  await resumeSession();
  expect(authStatus()).toEqual({ state: 'SignedOut' });
});

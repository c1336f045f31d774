/*
 * Runs the kit's sign-in against a simulated cloud, with fakes for the browser page and the app's
 * state. A test calls openKit, sets up the cloud or the config, and then calls start, which reads
 * the stored session. Each call of kit() gives the present values, while a value taken out of it
 * earlier stays as it was, which lets tests compare old and new tokens. Held responses put late
 * answers in a fixed order.
 */
import { waitFor } from '@testing-library/react';
import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { jonasId, mayaId } from '@/cloud/seeds/people';
import { goToBackground, returnToForeground } from '@/platform/device/appState.fake';
import { openedLinks, setAuthSession } from '@/platform/device/links.fake';
import { secureStorage } from '@/platform/device/secureStorage';
import { settled } from '@/testing/settled';
import { defaultHttpInstance } from '../api/useHttpClient';
import { openKit, signInAs, tokenRequest } from '../testing/openKit';
import { shouldAttemptTokenRefresh } from './authSession';

/**
 * Keeps expected warnings out of the output and returns the spy, so that a test can also check the
 * calls.
 */
const ignoreWarnings = () => jest.spyOn(console, 'warn').mockImplementation(() => {});

/**
 * The provider refreshes a due token in an effect that depends on the app's state. Settling in
 * between lets the background state take effect first, otherwise the effect might see no change.
 */
async function leaveAndReturn() {
  goToBackground();
  await settled();
  returnToForeground();
  await settled();
}

describe('sign-in', () => {
  // The second start shares no memory with the stopped first one, so its session can only come
  // from secure storage.
  test('lasts over a restart, and signing out ends it on the server too', async () => {
    const { start } = await openKit();
    const first = await start();
    await first.kit().login({});
    expect((await first.kit().httpClient.get('/v1/user')).data.id).toBe(mayaId);
    first.stop();

    const { kit } = await start();
    // Taken before the logout, which drops the tokens on the device. Sending the old token by hand
    // afterwards shows that the server refuses it as well.
    const { authResult, httpClient } = kit();
    expect(authResult?.accessToken).toBeTruthy();
    await kit().logout({});
    await waitFor(() => expect(kit().isLoggedIn).toBe(false));
    expect(await secureStorage.getItem('auth-hook')).toBeNull();
    const headers = { Authorization: `Bearer ${authResult?.accessToken}` };
    await expect(httpClient.get('/v1/user', { headers })).rejects.toThrow('401');
  });

  test('fails with its reason', async () => {
    const { start, cloud, authConfig } = await openKit();
    const { kit } = await start();
    // Gives the first argument of the last onFail call, or undefined if there was none, which the
    // expectations then reject. It also checks after each attempt that nobody is signed in and
    // nothing is still loading.
    const reasonOfFailure = async (onSuccess = () => {}) => {
      const onFail = jest.fn();
      await kit().login({ onSuccess, onFail });
      expect(kit()).toMatchObject({ isLoggedIn: false, loading: false });
      return onFail.mock.lastCall?.[0];
    };

    setAuthSession(() => ({ type: 'cancel' }));
    expect(await reasonOfFailure()).toMatchObject({ code: 'cancel' });
    // The page reports success, but with a state that this login didn't send, so its code must not
    // be accepted.
    setAuthSession(() => ({ type: 'success', url: `${authConfig.redirectUri}?code=1&state=of-another-request` }));
    expect(await reasonOfFailure()).toMatchObject({ code: 'state_mismatch' });
    signInAs(cloud);
    // Fails a single token request, so that the next attempt gets as far as onSuccess.
    cloud.mode('500', { match: tokenRequest, times: 1 });
    expect(String(await reasonOfFailure())).toContain('500');
    const ownFailure = new Error('The host has no room for this user');
    // An error thrown in the host's onSuccess reaches onFail as the same object, and the user
    // doesn't stay signed in.
    expect(
      await reasonOfFailure(() => {
        throw ownFailure;
      }),
    ).toBe(ownFailure);
  });

  test('always uses PKCE', async () => {
    const { start, authConfig } = await openKit();
    // Set before the start. The login still succeeds, and the same config object has the setting
    // turned on again by the end, with one warning.
    authConfig.usePKCE = false;
    const warn = ignoreWarnings();
    const { kit } = await start();
    await kit().login({});
    expect(kit().isLoggedIn).toBe(true);
    expect(authConfig.usePKCE).toBe(true);
    expect(warn).toHaveBeenCalledTimes(1);
  });

  test('ends on the device even if the server can not be reached', async () => {
    const { start, cloud } = await openKit({ session: {} });
    const { kit } = await start();
    // Goes offline only after the start, so the user is signed in when the logout begins. The
    // failure is reported, yet the tokens are gone.
    cloud.mode('offline');
    const onFail = jest.fn();
    await kit().logout({ onFail });
    expect(onFail).toHaveBeenCalledTimes(1);
    expect(kit().isLoggedIn).toBe(false);
  });

  test('outlasts a second tap on "Login" and on "Logout"', async () => {
    const { start, cloud } = await openKit({ session: {} });
    const { kit } = await start();
    const respond = cloud.hold('/oauth2/revoke');
    const slowLogout = kit().logout({});
    // The first logout must have reached its held request before the second one runs, or the two
    // wouldn't overlap.
    await waitFor(() => expect(cloud.requests('/oauth2/revoke')).toHaveLength(1));
    await kit().logout({});

    // Gets its real function when the login page opens, so the test waits for that page before it
    // goes on.
    let closeSecondPage = () => {};
    setAuthSession(
      () =>
        new Promise((resolve) => {
          closeSecondPage = () => resolve({ type: 'cancel' });
        }),
    );
    const secondLogin = kit().login({});
    await waitFor(() => expect(openedLinks).toHaveLength(1));
    // From here the page succeeds at once, so the next login overtakes the one still open. The
    // cancelled page and the answer to the first logout then arrive late, and neither may end the
    // new session.
    signInAs(cloud);
    await kit().login({});
    closeSecondPage();
    respond();
    await Promise.all([slowLogout, secondLogin]);
    expect(kit().isLoggedIn).toBe(true);
  });
});

// The first user's tokens arrive after the second user has signed in. The device must keep the
// second user, and the server must hold no session for the first, so dropping the late tokens on
// the device alone would not pass.
test('a sign-in that completes late does not replace whoever has signed in since', async () => {
  const { start, cloud } = await openKit();
  const { kit } = await start();
  const respond = cloud.hold(tokenRequest);
  const late = kit().login({});
  await waitFor(() => expect(cloud.requests(tokenRequest)).toHaveLength(1));
  signInAs(cloud, 'jonas');
  await kit().login({});
  respond();
  await late;
  expect((await kit().httpClient.get('/v1/user')).data.id).toBe(jonasId);
  expect(cloud.data.sessions.where({ userId: mayaId })).toEqual([]);
});

describe('the access token', () => {
  // With the clock at 12:00 and a margin of 15 minutes the limit is 12:15:00.000. The comparison
  // is strict, so 12:14:59.999 is due and the limit itself isn't. Text that is no date gives NaN,
  // which is never less than a number.
  test.each([
    ['no date', undefined, false],
    ['something else than a date', 'soon', false],
    ['a past date', '2030-01-01T11:00:00Z', true],
    ['a date less than 15 minutes away', '2030-01-01T12:14:59.999Z', true],
    ['a date 15 minutes away', '2030-01-01T12:15:00.000Z', false],
  ])('is due or not, with %s', (_, expiry, isDue) => {
    jest.useFakeTimers({ now: new Date('2030-01-01T12:00:00Z') });
    expect(shouldAttemptTokenRefresh(expiry)).toBe(isDue);
    jest.useRealTimers();
  });

  // The token ran out a minute ago, so load() refreshes it before any request is made.
  test('is refreshed at the start if it is due', async () => {
    const { start, refreshes } = await openKit({ session: { minutesLeft: -1 } });
    const { kit } = await start();
    expect(refreshes()).toBe(1);
    expect((await kit().httpClient.get('/v1/user')).status).toBe(200);
  });

  test('is refreshed on the return to the foreground once it is due, and keeps the refresh token', async () => {
    const { start, refreshes } = await openKit({ session: { minutesLeft: 20 } });
    const { kit } = await start();
    const { authResult } = kit();
    await leaveAndReturn();
    expect(refreshes()).toBe(0);
    // After 6 of the 20 minutes 14 are left, which is below the margin of 15. The time is computed
    // before Date.now is replaced, since a call inside the replacement would call itself.
    const later = Date.now() + 6 * 60_000;
    const clock = jest.spyOn(Date, 'now').mockImplementation(() => later);
    await leaveAndReturn();
    await waitFor(() => expect(kit().authResult?.accessToken).not.toBe(authResult?.accessToken));
    clock.mockRestore();
    expect(refreshes()).toBe(1);
    // store() falls back on the former refresh token when the answer brings none, otherwise the
    // next refresh would have nothing to use.
    expect(kit().authResult?.refreshToken).toBe(authResult?.refreshToken);
  });

  test('is refreshed once for many rejected requests, each of which fails with its own error', async () => {
    const { start, cloud, refreshes } = await openKit({ session: {} });
    const { httpClient } = (await start()).kit();
    // The server now rejects the token although its date on the device is still far enough away,
    // so only a 401 can lead to a refresh.
    cloud.expireTokens();
    const respond = cloud.hold('/v1/accounts');
    const requests = ['/v1/accounts', ...Array(9).fill('/v1/user')].map((path) => httpClient.get(path));
    // The first response arrives when the others have long caused a refresh.
    await Promise.allSettled(requests.slice(1));
    // The request for the accounts is still held, so waiting for all open work would not end here.
    await settled({ ignoreOpen: true });
    respond();
    const outcomes = await Promise.allSettled(requests);
    // A request that succeeded would give false here and fail the comparison, so this also proves
    // that none of the ten was repeated with the new token.
    const statuses = outcomes.map((outcome) => outcome.status === 'rejected' && outcome.reason.response.status);
    expect(statuses).toEqual(Array(10).fill(401));
    expect((await httpClient.get('/v1/user')).status).toBe(200);
    expect(refreshes()).toBe(1);
  });

  // Neither lifetime exceeds the margin of 15 minutes, so a refresh would bring another token that
  // is due at once. wasDueWhenStored stops that loop when the app returns to the foreground.
  test.each([5, 15])('is used until the server rejects it if it lives for %d minutes', async (minutes) => {
    const { start, cloud, refreshes } = await openKit();
    cloud.tokenLifetime(minutes * 60);
    const { kit } = await start();
    await kit().login({});
    cloud.clear();
    await leaveAndReturn();
    const { httpClient } = kit();
    await httpClient.get('/v1/user');
    expect(refreshes()).toBe(0);
    cloud.expireTokens();
    // The rejection gets past wasDueWhenStored and causes the refresh, but this request still
    // fails with its own 401. The later return to the foreground must not add a second refresh.
    await expect(httpClient.get('/v1/user')).rejects.toThrow('401');
    await leaveAndReturn();
    await httpClient.get('/v1/user');
    expect(refreshes()).toBe(1);
  });

  test('that can not be refreshed signs the user out', async () => {
    const { start, cloud } = await openKit({ session: { minutesLeft: 1 } });
    // Offline before the start, while one minute is left: the refresh is due, fails, and clears
    // the record in storage as well as in memory.
    cloud.mode('offline');
    const warn = ignoreWarnings();
    const { kit } = await start();
    expect(kit().isLoggedIn).toBe(false);
    expect(warn).toHaveBeenCalledWith('Error occurred refreshing access token', expect.any(Error));
    expect(await secureStorage.getItem('auth-hook')).toBeNull();
  });

  test.each([
    ['signs out', undefined],
    ['makes room for another one', jonasId],
  ])('is dropped if the user %s during the refresh', async (_, next) => {
    const { start, cloud } = await openKit({ session: {} });
    const { kit } = await start();
    const respond = cloud.hold(tokenRequest);
    // The session ignores the argument, so undefined will do. The call refreshes although the
    // token isn't due.
    const refresh = kit().refreshForAuthFailure(undefined);
    await waitFor(() => expect(cloud.requests(tokenRequest)).toHaveLength(1));
    // Signing out raises the session's revision while the refresh waits for its answer. When the
    // tokens arrive, isUnchanged() is false and they aren't stored.
    await kit().logout({});
    signInAs(cloud, next);
    if (next) await kit().login({});
    respond();
    await refresh;
    expect(kit()).toMatchObject({ isLoggedIn: !!next, loading: false });
    if (next) expect((await kit().httpClient.get('/v1/user')).data.id).toBe(next);
    else expect(await secureStorage.getItem('auth-hook')).toBeNull();
  });
});

// The former client must lose the kit's token when another takes its place, so a request through
// it is answered with 401, while the new client keeps the header that its own interceptor sets.
test("changing the HTTP client keeps its own interceptors, and leaves no token on the former one's requests", async () => {
  const { start, cloud } = await openKit({ session: {} });
  const { changeHttpClient, kit } = await start();
  const own = axios.create({ baseURL: cloud.origin });
  own.interceptors.request.use((config) => {
    config.headers.set('Accept-Language', 'pt');
    return config;
  });
  changeHttpClient(own);
  await kit().httpClient.get('/v1/user');
  expect(cloud.requests('/v1/user')[0]?.headers).toMatchObject({ 'accept-language': 'pt' });
  await expect(defaultHttpInstance.get('/v1/user')).rejects.toThrow('401');
});

/**
 * The remaining fields that an axios response needs, without content.
 */
const empty = { data: '', statusText: '', headers: {} };

test.each([
  ['/v1/user', true],
  ['https://elsewhere.example/v1/user', false],
])('a request of "%s" carries the token: %s', async (url, expected) => {
  const { start, refreshes } = await openKit({ session: {} });
  const { kit } = await start();
  const { httpClient } = kit();
  let token: unknown;
  // Stands in for the network. Axios calls it after the request interceptors, so it sees the final
  // headers. The response with status 401 makes the error look like a server's rejection.
  const adapter = async (config: InternalAxiosRequestConfig) => {
    token = config.headers.get('Authorization');
    throw new AxiosError('401', undefined, config, undefined, { ...empty, status: 401, config });
  };
  await expect(httpClient.get(url, { adapter })).rejects.toThrow('401');
  // Checks both at once: a request to another origin carries no token, and its 401 doesn't cause a
  // refresh either.
  expect([Boolean(token), refreshes() > 0]).toEqual([expected, expected]);
});

/*
 * Runs the REST client against a simulated cloud that records the requests it receives and can be
 * told to refuse, delay or lose them. The tests begin with no session and an unknown auth status,
 * so a test that needs a token opens a session itself. They then check what reached the cloud, how
 * the promise settled, and what was reported or stored about the failure. Where a session ends or
 * a call is cancelled midway, the test first waits until the cloud has the request, because
 * otherwise nothing would be in flight to interrupt.
 */
import { waitFor } from '@testing-library/react';
import { AxiosError, type AxiosRequestConfig } from 'axios';
import { isOutcomeUnknown } from '@/core/errors/isOutcomeUnknown';
import { SessionEndedError } from '@/core/errors/SessionEndedError';
import { reset, setNetworkConnected, store } from '@/core/store';
import { ConnectionError } from '@/platform/device/connectionError';
import type { CrashReport } from '@/platform/services/crashReporter';
import { keepAlive } from '@/platform/services/keepAlive';
import { callsTo } from '@/platform/services/serviceCalls';
import { type AppCloud, openCloud } from '@/testing/openCloud';
import { settled } from '@/testing/settled';
import { restApiClient } from '.';

let cloud: AppCloud;
beforeEach(async () => {
  cloud = await openCloud({ as: null });
  // Go back to the start-up state, where the auth status is unknown.
  store.dispatch(reset());
});

const reports = () => callsTo('crashReporter', 'notify').map(([report]) => report as CrashReport);

test('an authenticated request waits for sign-in, and a public one is sent immediately', async () => {
  // Deliberately not awaited: without a token this call stays at the gate, and awaiting it here
  // would hang the test.
  const accounts = restApiClient.getAccounts();
  await restApiClient.globalCircleStats();
  // The accounts call was made first, yet its path is missing here, which proves that it hasn't
  // left.
  expect(cloud.requests().map(({ path }) => path)).toEqual(['/v1/ovra-public/stats']);
  expect(cloud.requests()[0]?.headers).not.toHaveProperty('authorization');

  const { userId } = cloud.openSession();
  await expect(accounts).resolves.toMatchObject({ status: 200 });
  expect(cloud.requests('/accounts')[0]).toMatchObject({
    userId,
    headers: {
      'norvale-account': 'norvaleovra',
      'accept-language': 'en-US',
      'norvale-correlation-id': expect.stringMatching(/^[\da-f]{8}-[\da-f]{4}-1/),
      'norvale-device-system-time': expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}/),
    },
  });
});

test('an expired token is refreshed silently', async () => {
  cloud.openSession();
  cloud.expireTokens();
  // The 401 locks the gate and runs this handler. The retry waits for the next token, so the
  // handler has to open a session before the retry can leave.
  const refresh = jest.fn(() => cloud.openSession());
  restApiClient.setRefreshAuthHandler(refresh);
  // The retry must not replace the empty account with the default one.
  await expect(restApiClient.accountSetup()).resolves.toMatchObject({ status: 200 });
  // One refused attempt and one retry. A third request would mean that the fresh token wasn't used
  // or that the retry looped.
  const [first, second, ...others] = cloud.requests();
  expect(others).toEqual([]);
  expect(second?.headers['norvale-correlation-id']).not.toBe(first?.headers['norvale-correlation-id']);
  expect(second?.headers).not.toHaveProperty('norvale-account');
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(reports()).toEqual([]);
});

// A public request carries no Authorization header, so `waitForNewToken` returns at once. No
// session is opened here, so if the request did wait for a token, this test would time out.
test('a public request that is refused fails without waiting for a sign-in', async () => {
  cloud.mode('401');
  await expect(restApiClient.globalCircleStats()).rejects.toMatchObject({ response: { status: 401 } });
});

test('any other error is reported once, with the query values redacted', async () => {
  cloud.openSession();
  cloud.mode('500');
  // The path segment `maya` stays readable in the report, while both query values are replaced,
  // even the harmless `true`.
  const failure = restApiClient.client.get('/users/maya', { params: { projectId: 'secret', includeForm: true } });
  await expect(failure).rejects.toMatchObject({ response: { status: 500, data: { code: 'InternalError' } } });
  // A 500 is an answer from the server, so even a GET isn't sent again.
  expect(cloud.requests()).toHaveLength(1);
  expect(reports().map(({ metadata }) => metadata)).toEqual([
    {
      request: {
        method: 'get',
        path: '/v1/users/maya?projectId=redacted&includeForm=redacted',
        correnlationID: cloud.requests()[0]?.headers['norvale-correlation-id'],
        systemTimeOfRequest: cloud.requests()[0]?.headers['norvale-device-system-time'],
      },
      response: {
        name: 'AxiosError',
        message: 'Request failed with status code 500',
        code: 'ERR_BAD_RESPONSE',
        status: '500',
        headers: expect.objectContaining({ 'content-type': expect.any(String) }),
      },
    },
  ]);
});

test('an idempotent request without a response is retried, and the store records the failure', async () => {
  cloud.openSession();
  jest.spyOn(console, 'error').mockImplementation(); // jsdom logs a lost connection
  // Two attempts are lost and the third gets through, hence three equal bodies but only two
  // reports. Without a response there is no HTTP status, so the reports carry -1.
  cloud.mode('offline', { times: 2 });
  const request = restApiClient.client.post('/device-endpoints', { provider: 'GCM' }, { idempotent: true });
  await expect(request).resolves.toBeTruthy();
  expect(cloud.requests().map(({ body }) => body)).toEqual(Array(3).fill({ provider: 'GCM' }));
  expect(store.getState().appState.failedNetworkCall).toBe(true);
  expect(reports().map(({ metadata }) => metadata.response?.status)).toEqual(['-1', '-1']);
});

// After a lost connection or a 504 the server may have stored the POST already, and sending it
// again could store it twice. A 401 proves that it was refused, so repeating it is harmless.
test.each([
  ['lost', true],
  ['504', true],
  ['401', false],
] as const)('a POST is retried only after a 401: %s', async (mode, isUnknown) => {
  cloud.openSession();
  restApiClient.setRefreshAuthHandler(() => cloud.openSession());
  jest.spyOn(console, 'error').mockImplementation(); // jsdom logs a lost connection
  cloud.mode(mode);
  const request = restApiClient.client.post('/device-endpoints', { provider: 'GCM' });
  // The catch turns the error into the boolean that is compared. A request that succeeded would
  // yield a response object and fail the check.
  expect(await request.catch(isOutcomeUnknown)).toBe(isUnknown);
  // The mode stays in force, so each retry gets another 401: the first attempt and three retries
  // make four requests, after which the client gives up.
  expect(cloud.requests()).toHaveLength(isUnknown ? 1 : 4);
});

/** React Native has no other sign of a timeout on Android. */
const timeoutOnAndroid: AxiosRequestConfig = {
  adapter: async (config) => {
    // The error code is the same as for a lost connection, so the text `timeout` on the request is
    // the only thing that tells the two apart.
    const request = { responseType: '', responseText: 'timeout' };
    throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config, request);
  },
};

test.each([
  ['in a browser', { timeout: 100 }],
  ['on Android', timeoutOnAndroid],
])('a timeout %s fails like a lost connection, and is not retried', async (_, options) => {
  cloud.openSession();
  cloud.mode('slow', { delay: 1000 });
  await expect(restApiClient.client.get('/accounts', options)).rejects.toThrow(ConnectionError);
  // Counts reports instead of requests, because the Android adapter throws before anything reaches
  // the cloud. A retry would add a second report.
  expect(reports()).toHaveLength(1);
});

test.each([
  ['stored', '/device-endpoints'],
  ['refused', '/nowhere'],
])('a keepalive write that is %s after its user has left tells the next user nothing', async (_, path) => {
  cloud.openSession();
  cloud.mode('slow', { delay: 200 });
  const request = restApiClient.client.post(path, { provider: 'GCM' }, keepAlive);
  // Attached before the session closes, so that the rejection already has a handler when it comes.
  const outcome = expect(request).rejects.toThrow(SessionEndedError);
  await waitFor(() => expect(cloud.requests()).toHaveLength(1));
  cloud.closeSession();
  // Jonas signs in during the 200 ms delay, so the late answer arrives in his session. Neither a
  // success nor a refusal may surface there.
  cloud.openSession('jonas');
  await outcome;
  expect(reports()).toEqual([]);
});

// The columns are the method, the number of retries and the expected aborts. A lost first attempt
// is already over, so only the GET still in flight is aborted: 1, not 2. A PUT gets no abort
// signal, so it runs on and just its response is dropped.
test.each([
  ['get', 0, 1],
  ['get', 1, 1],
  ['put', 0, 0],
])('when its user leaves, a %s that was retried %i times is aborted %i times', async (method, retries, times) => {
  const abort = jest.spyOn(XMLHttpRequest.prototype, 'abort');
  cloud.openSession();
  jest.spyOn(console, 'error').mockImplementation(); // jsdom logs a lost connection
  cloud.mode('slow', { delay: 200 });
  // Takes effect ahead of the slow mode for the given number of requests, after which the slow
  // mode applies again.
  if (retries) cloud.mode('offline', { times: retries });
  const outcome = expect(restApiClient.client.request({ method, url: '/accounts' })).rejects.toThrow(SessionEndedError);
  await waitFor(() => expect(cloud.requests()).toHaveLength(1 + retries));
  cloud.closeSession();
  await outcome;
  // The abort happens in a separate catch handler on the adapter's promise, so let pending work
  // finish before counting.
  await settled();
  expect(abort).toHaveBeenCalledTimes(times);
});

test('a cancelled request is not reported as a failure', async () => {
  cloud.openSession();
  store.dispatch(setNetworkConnected());
  const controller = new AbortController();
  cloud.mode('slow', { delay: 200 });
  // The caller's own signal takes the place of the one that the client would create for a GET.
  const request = restApiClient.client.get('/accounts', { signal: controller.signal });
  const cancelled = expect(request).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  await waitFor(() => expect(cloud.requests()).toHaveLength(1));
  controller.abort();
  await cancelled;
  // A cancellation says nothing about the connection, so it must not mark the network as failing.
  expect(store.getState().appState.failedNetworkCall).toBe(false);
  expect(reports()).toEqual([]);
});

test('auth headers for images and videos go only to our own hosts', () => {
  const { accessToken } = cloud.openSession();
  const headers = { 'Norvale-Account': 'norvaleovra', Authorization: `Bearer ${accessToken}` };
  const { getComponentHeaders, getLesMillsVideoHeaders, _setAuthToken } = restApiClient;
  expect(getComponentHeaders(`${cloud.origin}/files/a.png`)).toEqual(headers);
  expect(getLesMillsVideoHeaders(`${cloud.origin}/videos/a`)).toEqual(headers);
  // Another host, a URL that doesn't parse, an empty one and a missing one: none may receive the
  // token.
  for (const elsewhere of ['https://example.org/v1/a.png', 'https://%', '', undefined])
    expect(getComponentHeaders(elsewhere)).toBeUndefined();
  // The headers get a second token immediately, although the gate keeps the first.
  _setAuthToken('second');
  expect(getComponentHeaders(cloud.origin)?.Authorization).toBe('Bearer second');
});

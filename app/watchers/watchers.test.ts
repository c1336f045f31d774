/*
 * Runs the watchers on the real store with a fake device and a server that answers only on
 * request. The tests cover the order and content of the settings uploads, the removal of toasts
 * when a session ends, and the breadcrumbs for network changes. `subscribeStore` is called once,
 * in the first test, and its subscriptions stay active for the later ones, so the order of the
 * tests matters.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { act, render } from '@testing-library/react';
import { createElement } from 'react';
import { savePreference } from '@/core/preferences';
import { authExpiredSession, authSignIn, authSignOut, store } from '@/core/store';
import { setApolloClient } from '@/graphql/client';
import { getTimeZone, setDeviceLocale } from '@/platform/device/locale.fake';
import { setNetwork } from '@/platform/device/network.fake';
import { callsTo } from '@/platform/services/serviceCalls';
import { ToastHost, toastHost } from '@/platform/views/toastHost';
import { settled } from '@/testing/settled';
import { subscribeStore } from '.';

// A sign-in triggers this check through `subscribeStore`, so it is replaced to keep it out of
// these tests.
jest.mock('@/auth', () => ({ checkForExpiredIdentities: jest.fn() }));

/** The uploads so far, each waiting for its response. */
const uploads: { variables: Record<string, unknown>; respond(): Promise<void> }[] = [];

/**
 * Each request is put into `uploads` and stays open until the test calls its `respond`. That makes
 * it visible whether a second upload starts too early.
 */
const server = new ApolloLink(
  ({ variables }) =>
    new Observable((observer) => {
      // Every response is an error, so the test also shows that a failed upload does not stop the
      // ones after it.
      const respond = () => {
        observer.error(new Error('No server'));
        return settled();
      };
      uploads.push({ variables, respond });
    }),
);

test('client settings go to the server one after the other, whenever they or the user change', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  subscribeStore(store);
  store.dispatch(authSignIn({ userId: 'ada' }));
  // The user is known, but there is no Apollo client yet, so the combined stream has not emitted.
  expect(uploads).toHaveLength(0);
  setApolloClient(new ApolloClient({ cache: new InMemoryCache(), link: server }));
  await settled();
  expect(uploads[0]?.variables).toEqual({
    userId: 'ada',
    app: 'Quorid',
    cache: {
      languageCodes: 'en-US',
      measurementPreferences: { system: 'imperial' },
      platform: 'android',
      timezone: getTimeZone(),
      version: '1.0.0',
    },
  });

  // The clock format is not among the uploaded settings, so this change must not add an upload.
  setDeviceLocale({ uses24HourClock: true });
  await store.dispatch(savePreference({ preference: 'preferredMeasurementSystem', value: 'metric' }));
  await store.dispatch(savePreference({ preference: 'preferredMeasurementSystem', value: 'imperial' }));
  // The two preference changes wait behind the first upload, which is still unanswered.
  expect(uploads).toHaveLength(1);
  await uploads[0]?.respond();
  expect(uploads).toHaveLength(2);
  await uploads[1]?.respond();
  await uploads[2]?.respond();
  // Waiting changes are neither merged nor dropped: the metric state is sent although imperial has
  // already replaced it.
  expect(uploads.map(({ variables }) => variables.cache)).toMatchObject([
    { measurementPreferences: { system: 'imperial' } },
    { measurementPreferences: { system: 'metric' } },
    { measurementPreferences: { system: 'imperial' } },
  ]);
  // One logged error for each of the three failed uploads.
  expect(error).toHaveBeenCalledTimes(3);
  error.mockRestore();

  // The time zone change after the sign-out still emits with ada's id. The upload is skipped
  // because that id is no longer the signed-in user's, so the count stays at three.
  store.dispatch(authSignOut());
  setDeviceLocale({ timeZone: 'Europe/Berlin' });
  await settled();
  expect(uploads).toHaveLength(3);
  // The new user id triggers the upload, which carries the time zone that was changed while nobody
  // was signed in.
  store.dispatch(authSignIn({ userId: 'ben' }));
  await settled();
  expect(uploads[3]?.variables).toMatchObject({ userId: 'ben', cache: { timezone: 'Europe/Berlin' } });
});

// An expired session must clear the toasts just as a sign-out does. The subscription that does it
// comes from the first test.
test('toasts go with the session of the user who saw them', () => {
  const { container } = render(createElement(ToastHost));
  store.dispatch(authSignIn({ userId: 'ada' }));
  act(() => void toastHost.add(createElement(() => 'Ben replied to you')));
  expect(container.textContent).toBe('Ben replied to you');
  act(() => void store.dispatch(authExpiredSession({ userId: 'ada' })));
  expect(container.textContent).toBe('');
});

test.each([
  ['cellular', { cellularGeneration: '5g' }, { isConnectionExpensive: true, cellularGeneration: '5g' }],
  ['wifi', { strength: 80 }, { isConnectionExpensive: true, strength: 80 }],
  ['none', {}, {}],
])('a change to %s leaves a breadcrumb', (type, details, expected) => {
  // The cost is set for every type, so the "none" case proves that details are left out without a
  // connection. The null reachability must appear as "N/A".
  setNetwork({ type, isInternetReachable: null, details: { isConnectionExpensive: true, ...details } });
  expect(callsTo('crashReporter', 'leaveBreadcrumb').at(-1)).toEqual([
    'Network State Change',
    { connectionType: type, isInternetReachable: 'N/A', isConnected: true, ...expected },
    'state',
  ]);
});

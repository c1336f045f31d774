/*
 * Checks that a request belongs to the user who was signed in when it was made: a sign-out or a
 * change of user makes it fail with `SessionEndedError`, so it never continues with the next
 * user's token. The write tests run once through the REST client and once through GraphQL, against
 * a cloud opened afresh for each test. They steer that cloud into expired tokens, refused
 * refreshes and 500 responses, then compare how the write ended with the users the cloud recorded
 * for it. The last tests cover a refresh that throws, an expiry that another caller received, and
 * the presentation of such an error.
 */
import { gql } from '@apollo/client';
import { waitFor } from '@testing-library/react';
import { currentApp } from '@/core/config';
import { ConnectionError, errors, presentKWError, SessionEndedError } from '@/core/errors';
import { restApiClient } from '@/core/rest';
import { isGateOpen } from '@/core/session';
import { store } from '@/core/store';
import { createClient } from '@/graphql/client';
import { authManager } from '@/platform/services/authentication';
import { callsTo } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, openCloud } from '@/testing/openCloud';
import { settled } from '@/testing/settled';
import { Authorizer } from './authorizer';
import { getSession, resumeSession } from './session';

const mutation = gql`
  mutation UpdateClientCache($app: ClientApp!) {
    updateClientValueCache(userId: "demo", app: $app, valueCache: { timezone: "UTC" }) { lastUpdated }
  }
`;

const writes = {
  REST: () => restApiClient.client.post('/device-endpoints', { provider: 'GCM' }),
  GraphQL: () => createClient().mutate({ mutation, variables: { app: currentApp() } }),
};

let cloud: AppCloud;
beforeEach(async () => {
  cloud = await openCloud();
  // Some tests replace this handler, so it is set again before each one.
  restApiClient.setRefreshAuthHandler(getSession);
});

/**
 * Turns a rejection into a value, so a test can start a write, carry on with other steps and look
 * at the result later without an unhandled rejection in between.
 */
const outcomeOf = (write: () => Promise<unknown>) =>
  write().then(
    () => 'stored',
    (failure: unknown) => failure,
  );
/**
 * Holds one user id for each recorded write, so an empty list means that none reached the cloud.
 */
const writers = () => cloud.requests(/device-endpoints|UpdateClientCache/).map(({ userId }) => userId);
const authState = () => store.getState().appState.authStatus.state;

async function signIn(name: string) {
  cloud.refuseRefresh(false);
  await authManager.signIn(name, cloud.password);
  // Gives the new user to the store. If the store still holds somebody else, `getSession` signs
  // that user out first, which fails their queued requests.
  await getSession();
}

describe.each(Object.entries(writes))('a %s write', (_, write) => {
  test('that is requested after a sign-out does not wait for the next user', async () => {
    await new Authorizer().signOut();
    // Awaited only after jonas has signed in, so a write that waited for the next token would show
    // up as stored.
    const outcome = outcomeOf(write);
    await signIn('jonas');
    expect(await outcome).toBeInstanceOf(SessionEndedError);
    expect(writers()).toEqual([]);
  });

  test("that is in flight at a sign-out fails at once, and its 401 leaves the next user's token alone", async () => {
    cloud.expireTokens();
    // Keeps the response back until `respond` is called, so that the session closes while the
    // write is in flight.
    const respond = cloud.hold(undefined);
    const outcome = outcomeOf(write);
    await waitFor(() => expect(writers()).toHaveLength(1), { interval: 5 });
    cloud.closeSession();
    expect(await outcome).toBeInstanceOf(SessionEndedError);
    expect(restApiClient.getComponentHeaders(cloud.origin)).not.toHaveProperty('Authorization');
    // Replaces the handler so that a refresh set off by the late 401 would be counted.
    const refresh = jest.fn();
    restApiClient.setRefreshAuthHandler(refresh);
    cloud.openSession('jonas');
    respond();
    await settled();
    expect(refresh).not.toHaveBeenCalled();
    // Still one: the write was not repeated with the token of jonas.
    expect(writers()).toHaveLength(1);
  });

  test.each([
    ['goes out when the same user signs in', 'demo', 'stored', ['demo', 'demo']],
    ['never goes out when another user signs in', 'jonas', new SessionEndedError(), []],
  ])(
    'that waits at an expired session, while the connection changes, and one queued behind it, %s',
    async (_, next, expected, users) => {
      cloud.mode('401', { times: 1 });
      cloud.refuseRefresh();
      // The second write starts only when the first has an outcome. With demo both are sent after
      // the sign-in, hence two entries; with jonas both fail and nothing is sent.
      const outcomes = outcomeOf(write).then(async (first) => [first, await outcomeOf(write)]);
      await waitFor(() => expect(authState()).toBe('ExpiredSession'));
      // Must leave the state at `ExpiredSession`, because a sign-out here would fail the waiting
      // write even for the same user.
      await resumeSession();
      // Forgets the attempt that got the 401, so `writers` lists only what was sent after the new
      // sign-in.
      cloud.clear();
      await signIn(next);
      expect(await outcomes).toEqual([expected, expected]);
      expect(writers()).toEqual(users);
    },
  );

  test('fails as a lost connection when the refresh gives up, and the next one refreshes again', async () => {
    // A delay factor of 0 removes the waits between the attempts, so the test can use real timers.
    restApiClient.setRefreshAuthHandler(() => getSession(1, 0));
    cloud.expireTokens();
    cloud.mode('500', { match: 'oauth/token' });
    expect(await outcomeOf(write)).toBeInstanceOf(ConnectionError);
    // Attempts 1 to 6 are each followed by a retry, and the seventh gives up.
    expect(cloud.requests('oauth/token')).toHaveLength(7);
    cloud.mode('normal');
    expect(await outcomeOf(write)).toBe('stored');
  });
});

test('a refresh that throws is reported, and the waiting request fails', async () => {
  restApiClient.setRefreshAuthHandler(() => Promise.reject(new Error('No keychain')));
  cloud.expireTokens();
  expect(await outcomeOf(writes.REST)).toBeInstanceOf(ConnectionError);
  expect(callsTo('crashReporter', 'notify')).toMatchObject([[{ failure: { message: 'No keychain' } }]]);
});

test('a session ends even if its expiry was reported to another caller', async () => {
  cloud.refuseRefresh();
  authManager.dropToken(await restApiClient._getAuthToken());
  // This call receives the only report of the expiry. The next read then has neither an expired
  // user nor an error, and `getSession` has to conclude the expiry from the store, which still
  // says signed in.
  await authManager.isSignedIn();
  await getSession();
  expect(authState()).toBe('ExpiredSession');
  expect(isGateOpen()).toBe(false);
});

test("another user's error is neither shown nor reported, even when a caller wraps it", async () => {
  await presentKWError(errors.CONSENT_ERROR(new SessionEndedError()));
  expect(shownDialogs).toEqual([]);
  expect(callsTo('crashReporter', 'notify')).toEqual([]);
});

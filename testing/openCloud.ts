import { setImmediate, setTimeout } from 'node:timers/promises';
import type { CloudOptions } from '@/cloud/start';
import { startCloud } from '@/cloud/testing';
import { restApiClient } from '@/core/rest';
import { authSignIn, authSignOut, store } from '@/core/store';
import { authManager } from '@/platform/services/authentication';
import { apiServer } from './jest/apiServer';

export type CloudSetup = Pick<CloudOptions, 'seed' | 'clientSecret'> & {
  /** The user name to sign in as. Defaults to the demo user; null starts signed out. */
  as?: string | null;
};

export type AppCloud = Awaited<ReturnType<typeof openCloud>>;

let running: Awaited<ReturnType<typeof startCloud>> | undefined;

/**
 * Starts a fresh local server that the app's real clients talk to, and a session on the device. When the test ends the
 * server is closed, and Jest's spies and timers are restored.
 */
export async function openCloud({ as, ...options }: CloudSetup = {}) {
  if (running) throw new Error('This test has a stand-in already: pass it on as `{ cloud }`');
  const cloud = await startCloud({ ...options, server: apiServer });
  running = cloud;

  /** Signs a user in without a request. */
  function openSession(name?: string) {
    const session = cloud.signIn(name);
    const { userId, accessToken, refreshToken, idToken } = session;
    void authManager.signInWithTokenServiceCredentials(userId, accessToken, refreshToken, idToken);
    store.dispatch(authSignIn({ userId, email: cloud.data.people.get(userId)?.email }));
    restApiClient._setAuthToken(accessToken);
    return session;
  }

  /** Signs out of the app without a request; the device keeps its session. */
  function closeSession() {
    store.dispatch(authSignOut());
  }

  if (as === null) closeSession();
  else openSession(as);
  return { ...cloud, openSession, closeSession };
}

/**
 * Resolves once no more requests arrive. Otherwise a late one, such as a save on unmount, would reach the next test's
 * server. Each request has a connection of its own, and so has the preflight that it may still be waiting for.
 */
async function quietServer() {
  let isBusy = true;
  const note = () => {
    isBusy = true;
  };
  apiServer.on('connection', note);
  while (isBusy) {
    isBusy = false;
    await setTimeout(20);
    // After a long render the timer fires before Node has accepted the connections that have arrived meanwhile.
    await setImmediate();
  }
  apiServer.off('connection', note);
}

afterEach(async () => {
  const cloud = running;
  if (!cloud) return;
  running = undefined;
  jest.useRealTimers();
  cloud.mode('normal');
  await quietServer();
  await cloud.close();
  store.dispatch(authSignOut());
  jest.clearAllMocks();
  jest.restoreAllMocks();
});

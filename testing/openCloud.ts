import type { CloudOptions } from '@/cloud/start';
import { startCloud } from '@/cloud/testing';
import { restApiClient } from '@/core/rest';
import { authSignIn, authSignOut, store } from '@/core/store';
import { authManager } from '@/platform/services/authentication';
import { apiServer } from './jest/apiServer';
import { settled } from './settled';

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

afterEach(async () => {
  const cloud = running;
  if (!cloud) return;
  running = undefined;
  jest.useRealTimers();
  cloud.mode('normal');
  // A late request, such as a save on unmount, would reach the next test's server.
  await settled({ ignoreOpen: true });
  await cloud.close();
  store.dispatch(authSignOut());
  jest.clearAllMocks();
  jest.restoreAllMocks();
});

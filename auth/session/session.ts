import { Analytics, Events } from '@/core/analytics';
import { syncFeatures } from '@/core/features';
import { errorClient } from '@/core/monitoring';
import { restApiClient } from '@/core/rest';
import {
  AuthState,
  appStateSelectors,
  authExpiredSession,
  authSignIn,
  authSignOut,
  getAuthUserId,
  store,
} from '@/core/store';
import { authManager } from '@/platform/services/authentication';
import type { CrashReport } from '@/platform/services/crashReporter';
import { getAccessTokenClaims, getIdTokenClaims } from './tokenClaims';

const authState = () => appStateSelectors.selectIsAuthorized(store.getState());

/** Once this is true the signed-out screens are unmounted, although account set-up may still be running. */
export const hasSession = () => authState() === AuthState.SignedIn;

const lastRetriedAttempt = 6;

class SessionRefreshError extends Error {
  name = 'SessionRefreshError';
}

/** Adds context and metadata to a crash report. */
export const attachMeta = (context: string, metadata: CrashReport['metadata']) => (report: CrashReport) => {
  report.context = context;
  report.metadata = metadata;
};

/**
 * Reads the device's session, then gives the user to the store and the token to the REST client, whose requests wait
 * for it. A failed refresh is retried for about 25 seconds, and the call resolves after the last attempt.
 */
export async function getSession(attempt = 1, delayFactor = 1): Promise<void> {
  const session = await authManager.isSignedIn();
  if (session.isSignedIn) {
    if (attempt > 1) void Analytics.track(Events.auth.sessionRefreshRetrySuccess, { attempt });
    if (session.token) {
      const { username } = getAccessTokenClaims(session.token);
      const previousUser = getAuthUserId();
      if (previousUser && previousUser !== username) {
        await signOutPreviousUser();
        return getSession(attempt, delayFactor);
      }
      const email = session.idToken && getIdTokenClaims(session.idToken).email;
      store.dispatch(authSignIn({ userId: username, email }));
    }
    restApiClient._setAuthToken(session.token);
  } else if (session.expiredSessionUserId) {
    store.dispatch(authExpiredSession({ userId: session.expiredSessionUserId }));
  } else if (session.errorType) {
    const { errorType, errorMessage } = session;
    const details = { attempt, errorType, errorMessage };
    void Analytics.track(Events.auth.sessionRefreshFailed, details);
    if (attempt > lastRetriedAttempt) {
      const request = { ...details, method: 'getSession' };
      errorClient.notify(new SessionRefreshError(errorType), attachMeta('UserAuthContext', { request }));
      return;
    }
    await new Promise((resolve) => setTimeout(resolve, 200 * 2 ** attempt * delayFactor));
    await getSession(attempt + 1, delayFactor);
  } else if (hasSession()) {
    // The authentication module reports an expiry only once, and another caller of `isSignedIn` has received it.
    store.dispatch(authExpiredSession({ userId: getAuthUserId() }));
  }
}

/**
 * Always sign out between two users. That unmounts the previous user's screens and fails their queued requests, which
 * would otherwise continue with the next user's token.
 */
function signOutPreviousUser() {
  store.dispatch(authSignOut());
  return new Promise((resolve) => setTimeout(resolve));
}

/** Checks whether a user is signed in, at start-up and whenever the connection changes. */
export async function resumeSession() {
  const status = await authManager.authStatus();
  if (status.state === AuthState.SignedIn) {
    await getSession();
    await syncFeatures({ waitForRemoteUpdates: false });
  } else {
    // What waits for an expired session is still sent if the same user signs in again.
    if (authState() !== AuthState.ExpiredSession) store.dispatch(authSignOut());
    await syncFeatures({ waitForRemoteUpdates: false, getPublicList: true });
  }
  return status;
}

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

/** From then on the signed-out screens are gone, though the account may still be in preparation. */
export const hasSession = () => appStateSelectors.selectIsAuthorized(store.getState()) === AuthState.SignedIn;

const lastRetriedAttempt = 6;

class SessionRefreshError extends Error {
  name = 'SessionRefreshError';
}

/** What a crash report is told besides the error. */
export const attachMeta = (context: string, metadata: CrashReport['metadata']) => (report: CrashReport) => {
  report.context = context;
  report.metadata = metadata;
};

/**
 * Reads the device's session and passes it on: the user to the store, the token to the REST client, whose requests
 * wait for it. A refresh that failed is tried again for about 25 seconds; the call resolves when all tries are over.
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
 * One user never follows another directly. In the signed-out moment between them the previous user's screens unmount
 * and their queued work fails request by request, instead of going on with the next user's token.
 */
function signOutPreviousUser() {
  store.dispatch(authSignOut());
  return new Promise((resolve) => setTimeout(resolve));
}

/** Finds out at start, and whenever the connection changes, whether somebody is signed in. */
export async function resumeSession() {
  const status = await authManager.authStatus();
  if (status.state === AuthState.SignedIn) {
    await getSession();
    await syncFeatures({ waitForRemoteUpdates: false });
  } else {
    store.dispatch(authSignOut());
    await syncFeatures({ waitForRemoteUpdates: false, getPublicList: true });
  }
  return status;
}

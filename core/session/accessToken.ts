import { merge } from 'rxjs';
import { CONSUMER_ACCOUNT_ID } from '@/core/config';
import { errorClient } from '@/core/monitoring';
import { isSignedIn, sessionEndedObservable$, store, userIdObservable$ } from '@/core/store';
import { onForeground } from '@/platform/device/appState';
import { ConnectionError } from '@/platform/device/connectionError';
import { authManager } from '@/platform/services/authentication';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import { requestOwner, whileSignedIn } from './requestOwner';
import { AuthTokenGate } from './tokenGate';

type ComponentHeaders = { 'Norvale-Account': string; Authorization?: string };

const gate = new AuthTokenGate();
const accountHeader: ComponentHeaders = { 'Norvale-Account': CONSUMER_ACCOUNT_ID };
let headers = accountHeader;
let refreshAuth: (() => unknown) | undefined;
/** The last refresh ended without a token although the user is still signed in, and none has started since. */
let hasRefreshFailed = false;

resetBeforeTest(() => {
  refreshAuth = undefined;
});

/** False while requests with a token wait for a session. */
export const isGateOpen = () => gate.state === 'unlocked';

export const componentHeaders = () => headers;

/** The handler's promise must settle once it has set a token or given up. */
export function setRefreshAuthHandler(handler: () => unknown) {
  refreshAuth = handler;
}

/** The token belongs to the store's signed-in user, so update the store before calling this. */
export function setAuthToken(token?: string | null) {
  hasRefreshFailed = false;
  if (token) {
    headers = { ...accountHeader, Authorization: `Bearer ${token}` };
    gate.unlock(token);
  } else {
    gate.lock();
    headers = accountHeader;
  }
}

/** Waits for the current user's token. It never yields the token of a user who signs in later. */
export const getAuthToken = () =>
  whileSignedIn(() => {
    retryFailedRefresh();
    return gate.promise;
  });

/** Closes the gate after a 401 and requests a new token, which reopens it. */
export function replaceToken(refusedAuthorization = '') {
  authManager.dropToken(refusedAuthorization.replace('Bearer ', ''));
  setAuthToken();
  return refresh();
}

async function refresh() {
  if (!refreshAuth) return;
  const owner = requestOwner();
  hasRefreshFailed = false;
  try {
    await refreshAuth();
  } catch (failure) {
    errorClient.notify(failure);
  }
  if (isGateOpen() || owner !== requestOwner() || !isSignedIn(store.getState().appState.authStatus)) return;
  hasRefreshFailed = true;
  gate.rejectWaiting(new ConnectionError());
}

function retryFailedRefresh() {
  if (hasRefreshFailed) void refresh();
}

// The gate follows the store, so no way of ending a session or changing the user can leave a token behind.
merge(sessionEndedObservable$, userIdObservable$).subscribe(() => setAuthToken());
onForeground(retryFailedRefresh);

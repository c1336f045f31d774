import { filter, firstValueFrom } from 'rxjs';
import { APIConfig, CONSUMER_ACCOUNT_ID } from '@/core/config';
import { ExtensionManager } from '@/core/extensions';
import { errorClient } from '@/core/monitoring';
import { pushNotificationService } from '@/core/push';
import { buildCommonHeaders, restApiClient } from '@/core/rest';
import { type Authorizer as AuthorizerInterface, isGateOpen } from '@/core/session';
import { AuthState, authSignOut, isAuthorizedObservable$, store } from '@/core/store';
import { device } from '@/platform/device/device';
import { authManager } from '@/platform/services/authentication';
import { socialSignIn } from '@/platform/services/socialSignIn';
import { getSession, resumeSession } from './session';
import { accountSetup, signIn } from './signIn';

/** Manages the signed-in user's session. The app creates one instance. */
export class Authorizer implements AuthorizerInterface {
  getAuthClientConfig = authManager.getAuthClientConfig;
  confirmSignUp = confirmSignUp;
  resendConfirmation = authManager.resendConfirmation;
  forgotPassword = authManager.forgotPassword;
  confirmPasswordReset = authManager.confirmPasswordReset;
  isSignedIn = authManager.isSignedIn;
  signUp = signUp;
  signOut = signOut;
  signIn = signIn;
  resumeSession = resumeSession;
  ssoAuth = async (accountName: string) => (await import('./singleSignOn')).ssoAuth(accountName);
  deleteUser = deleteUser;
  requestAuthHeaders = requestAuthHeaders;
  prepareAccount = accountSetup;
  accountSetup = accountSetup;
  getSession = getSession;
  authStatus = authManager.authStatus;
  bypassesSignIn = () => false;
}

/**
 * Confirms a new account. The user still has to sign in, so the response's tokens are revoked: a session that the app
 * doesn't show yet would open the account by itself later, for whoever uses the device by then.
 */
async function confirmSignUp(username: string, code: string) {
  const { refreshToken } = await authManager.attemptSignIn(() => restApiClient.confirmSignUp({ username, code }));
  if (refreshToken) void authManager.revoke(refreshToken);
}

async function signUp(firstName: string, lastName: string, username: string, email: string, password: string) {
  await restApiClient.signUp({ firstName, lastName, username, email, password });
}

async function signOut() {
  const status = APIConfig.isFederal ? await signOutEverywhere() : await signOutOfDevice();
  ExtensionManager.sendEvent({ type: 'AUTH_STATUS_CHANGED', status: 'SIGNED_OUT' });
  pushNotificationService.cancelAllLocalNotifications();
  // The token gate, the GraphQL cache and embedded pages follow the store.
  store.dispatch(authSignOut());
  return status;
}

async function signOutOfDevice() {
  const status = await authManager.signOut();
  socialSignIn.logOutOfFacebook();
  if (device.os === 'android') socialSignIn.signOutOfGoogle().catch(errorClient.notify);
  return status;
}

/** Ends the user's sessions on all devices, as the federal environments demand, and then the one on this device. */
async function signOutEverywhere() {
  const status = { state: await endSessionsOnServer() };
  await authManager.signOut().catch(errorClient.notify);
  return status;
}

async function endSessionsOnServer() {
  // Without a session, the request would wait forever for a token.
  if (!isGateOpen() || !(await authManager.isSignedIn()).isSignedIn) return AuthState.Unknown;
  // If the server has already ended this session, the request waits for the next sign-in, and would end that session
  // too. So abort it.
  const waiting = new AbortController();
  const sessionEnded = firstValueFrom(
    isAuthorizedObservable$.pipe(filter((isAuthorized): isAuthorized is false => !isAuthorized)),
  );
  const response = await Promise.race([restApiClient.globalLogout(waiting.signal), sessionEnded]);
  if (response) return response.status === 200 ? AuthState.SignedOut : AuthState.Unknown;
  waiting.abort();
  return AuthState.Unknown;
}

async function deleteUser() {
  await restApiClient.deleteUser();
  await signOut();
}

/** Headers for the few requests to the API that the REST client doesn't send. */
async function requestAuthHeaders(includeAccount = true) {
  await getSession();
  const token = await restApiClient._getAuthToken();
  return {
    Authorization: `Bearer ${token}`,
    ...(includeAccount && { 'Norvale-Account': CONSUMER_ACCOUNT_ID }),
    ...buildCommonHeaders(),
  };
}

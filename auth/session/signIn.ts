import {
  facebookPermissionsError,
  isInvalidCredentials,
  KWError,
  signInWithApplePermissionsError,
} from '@/core/errors';
import { ExtensionManager } from '@/core/extensions';
import { syncFeatures } from '@/core/features';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { restApiClient, type SignInTokens } from '@/core/rest';
import { AuthState } from '@/core/store';
import { authManager } from '@/platform/services/authentication';
import { getSession } from './session';
import { getIdTokenClaims } from './tokenClaims';

/** Used only to choose the error for a failed sign-in. */
export const IdentityProvider = {
  Facebook: 'Facebook',
  Apple: 'Apple',
  ThirdPartySSO: 'ThirdPartySSO',
  Google: 'Google',
} as const;
export type IdentityProvider = (typeof IdentityProvider)[keyof typeof IdentityProvider];

export const facebookPermissionsErrorMessage = t(
  'There was an error signing in with Facebook. Please make sure you have granted permission, including access to your email address.',
);
export const signInWithAppleGenericErrorMessage = t(
  'There was an error signing in with Apple. Please try again or, if this issue persists, tap the Help button to contact our support team.',
);
export const signInWithGoogleGenericErrorMessage = t(
  'There was an error signing in with Google. Please try again or, if this issue persists, tap the Help button to contact our support team.',
);

export const GOOGLE_PERMISSIONS_ERROR = 'GOOGLE_PERMISSIONS_ERROR';

export const signInWithGooglePermissionsError = (message: string) =>
  Object.assign(new Error(message), { name: GOOGLE_PERMISSIONS_ERROR });

export const tokenService = () => restApiClient.client;

/** Exchanges another provider's identity for our own tokens. */
export async function authenticateWithProvider(body: object) {
  const { data } = await tokenService().post<SignInTokens>('/tokens', body, { withCredentials: false });
  return data;
}

/** Sets up this user's account on the server. */
export async function accountSetup() {
  await restApiClient.accountSetup();
}

/** Runs after every successful sign-in. The signed-out screens unmount after the first step. */
async function completeSignIn() {
  await getSession();
  await accountSetup();
  await syncFeatures({ waitForRemoteUpdates: true });
  ExtensionManager.sendEvent({ type: 'AUTH_STATUS_CHANGED', status: 'SIGNED_IN' });
}

export async function signIn(username: string, password: string) {
  const status = await authManager.signIn(username, password);
  if (status.state === AuthState.SignedIn) await completeSignIn();
  return status;
}

/**
 * After a lost response, a repeated request is refused although the first one succeeded: its code is used up, or the
 * account exists. So before showing the refusal, find out whether what the user has just typed already signs in.
 */
export async function signInDespite(refusal: unknown, username: string, password: string) {
  try {
    return await signIn(username, password);
  } catch (failure) {
    throw isInvalidCredentials(failure) ? refusal : failure;
  }
}

/** Starts a session with tokens from another service. */
export async function signInWithTokenServiceCredentials(
  userId: string,
  accessToken?: string,
  refreshToken?: string,
  identityToken?: string,
  provider?: IdentityProvider,
) {
  const token = await holdTokens('Sign In Token Service', userId, { accessToken, refreshToken, identityToken });
  if (!token) throw new KWError(refusedBy(provider));
  return { isSignedIn: true, token };
}

export async function signInWithIdentityProvider(provider: IdentityProvider | undefined, tokens: SignInTokens) {
  const userId = userOf(tokens);
  const { accessToken, refreshToken, identityToken } = tokens;
  await signInWithTokenServiceCredentials(userId, accessToken, refreshToken, identityToken, provider);
  await completeSignIn();
  return { state: AuthState.SignedIn, userId };
}

/** Signs in with the tokens that an e-mailed passcode was exchanged for. */
export async function signInWithSessionCredentials(tokens: SignInTokens) {
  const userId = userOf(tokens);
  if (!(await holdTokens('Sign In Session Credentials', userId, tokens))) {
    throw new KWError(new Error('Sign in attempt failed'));
  }
  await completeSignIn();
  return { state: AuthState.SignedIn, userId };
}

const userOf = ({ identityToken }: SignInTokens) => (identityToken ? getIdTokenClaims(identityToken).username : '');

async function holdTokens(breadcrumb: string, userId: string, tokens: SignInTokens) {
  const { accessToken, refreshToken, identityToken } = tokens;
  errorClient.leaveBreadcrumb(breadcrumb, {
    userId,
    includedAccessToken: Boolean(accessToken),
    includedRefreshToken: Boolean(refreshToken),
    includedIdentityToken: Boolean(identityToken),
  });
  if (!accessToken || !refreshToken || !identityToken) return undefined;
  const session = await authManager.signInWithTokenServiceCredentials(userId, accessToken, refreshToken, identityToken);
  return session.isSignedIn ? session.token : undefined;
}

function refusedBy(provider: IdentityProvider | undefined) {
  switch (provider) {
    case IdentityProvider.Facebook:
      return facebookPermissionsError(facebookPermissionsErrorMessage);
    case IdentityProvider.Google:
      return signInWithGooglePermissionsError(signInWithGoogleGenericErrorMessage);
    default:
      return signInWithApplePermissionsError(signInWithAppleGenericErrorMessage);
  }
}

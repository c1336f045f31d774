/*
 * Signs a user in through the identity provider of their account, or links an identity there to
 * the user who is already signed in. Both run the same authorization code flow with PKCE: find the
 * account's client, find the login page, open it, and exchange the returned code for tokens. An
 * OIDC provider issues tokens of its own, which sign-in then exchanges for ours; a SAML account
 * goes through the hosted sign-in, whose tokens are used as they are. Cancelling, or an account
 * that can't be used, ends the flow with null. Other failures are thrown, and linking turns them
 * into a dialog and false.
 */
import { isAxiosError } from 'axios';
import { APIConfig, App, currentApp } from '@/core/config';
import { KWError, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { type CustomAuthClient, type IdentityLink, restApiClient, type SignInTokens } from '@/core/rest';
import { sha256, toBase64, uuidV4 } from '@/platform/device/crypto';
import { linkParameters } from '@/platform/device/linkParameters';
import { openAuthSession } from '@/platform/device/links';
import { authManager } from '@/platform/services/authentication';
import { showAlert } from '@/platform/views/dialogs';
import { authenticateWithProvider, IdentityProvider, signInWithIdentityProvider } from './signIn';

const schemes = { [App.Tarvel]: 'kw-ovra', [App.Solvane]: 'kw-zq', [App.Quorid]: 'kw-qd' };
/**
 * The login URL, the wait for the redirect and the code exchange must all use this same value,
 * since OAuth refuses a code whose exchange names a different redirect URI.
 */
const redirectURI = `${schemes[currentApp()]}://signin`;

/**
 * `openid` is what makes the provider return an ID token, which both signing in and linking need.
 */
const scope = 'openid email profile';

/**
 * `norvaleClientId` is the client found for the account, and `oidcClientId` the one registered at
 * its own provider. Only the OIDC variant has the second, so check `type` before linking or
 * exchanging.
 */
type CustomIdentity = { credentials: SignInTokens; norvaleClientId: string } & (
  | { type: 'OIDC'; oidcClientId: string }
  | { type: 'SAML' }
);

/** Signs in at the account's own identity provider. Null if the user cancels or the account isn't set up for it. */
export async function validateCustomAuthIdentity(accountName: string): Promise<CustomIdentity | null> {
  const client = await findAuthClient(accountName);
  if (!client) return null;
  // Each attempt gets a new pair. The challenge travels in the login URL, while the verifier stays
  // here until the code is exchanged.
  const { verifier, challenge } = createPkcePair();
  const provider = await findProvider(client, accountName, challenge);
  if (!provider) return null;

  const session = await openAuthSession(provider.loginPage, redirectURI);
  if (session.type !== 'success') return null;
  // The token endpoint and client id must be those the login page was built with, because a code
  // is valid only for the client and service that issued it. That is why both come from
  // `provider`.
  const credentials = await restApiClient.exchangeAuthCodeForCognitoCredentials({
    url: provider.tokenEndpoint,
    clientId: provider.clientId,
    code: linkParameters(session.url).get('code') ?? '',
    verifier,
    redirectURI,
  });
  const identity = { credentials, norvaleClientId: client.clientId };
  return provider.type === 'OIDC'
    ? { ...identity, type: 'OIDC', oidcClientId: provider.clientId }
    : { ...identity, type: 'SAML' };
}

async function findAuthClient(accountName: string) {
  try {
    // Lowercased here as well, because linking passes the account id on as it is.
    return (await restApiClient.getCustomAuthClient(accountName.toLowerCase())).data;
  } catch (failure) {
    // A 400 is taken to mean that the account is unknown. A lost connection or another status is
    // thrown, so the user isn't told that the name is wrong.
    if (!isAxiosError(failure) || failure.response?.status !== 400) throw failure;
    showAlert(
      t('sso-account-not-found-title', {
        defaultValue: 'Unable to find Single Sign-On option for account "{{account}}"',
        account: accountName,
      }),
      t('sso-account-not-found-body', {
        defaultValue: 'Either the account does not exist or it is not configured properly',
      }),
    );
    return undefined;
  }
}

type Provider = { type: 'OIDC' | 'SAML'; clientId: string; loginPage: string; tokenEndpoint: string };

async function findProvider(
  { clientId, customIdentityProvider }: CustomAuthClient,
  accountName: string,
  challenge: string,
): Promise<Provider | undefined> {
  // An account without a custom identity provider also takes the SAML path. There the account's
  // own client id is used for both the login page and the code exchange.
  if (customIdentityProvider?.type !== 'OIDC') {
    const loginPage = await findSamlLoginPage(clientId, accountName, challenge);
    const tokenEndpoint = `${APIConfig.oauthConfig.domain}/oauth2/token`;
    return loginPage ? { type: 'SAML', clientId, loginPage, tokenEndpoint } : undefined;
  }
  const { authorizationEndpoint, tokenEndpoint } = await restApiClient.getProviderConfiguration(
    customIdentityProvider.oidcIssuer,
  );
  // Stops before a page is opened, because without the token endpoint the user would sign in for
  // nothing.
  if (!authorizationEndpoint || !tokenEndpoint) throw new Error('The identity provider names no sign-in page');
  // `prompt: 'login'` asks the provider to authenticate the user again even if the browser still
  // has a session there. `S256` says that the challenge is a SHA-256 hash of the verifier.
  const query = new URLSearchParams({
    response_type: 'code',
    client_id: customIdentityProvider.clientId,
    redirect_uri: redirectURI,
    code_challenge_method: 'S256',
    code_challenge: challenge,
    prompt: 'login',
    scope,
  });
  const loginPage = `${authorizationEndpoint}?${query}`;
  return { type: 'OIDC', clientId: customIdentityProvider.clientId, loginPage, tokenEndpoint };
}

/** The hosted sign-in redirects to the provider's own page, which is where the user should start. */
async function findSamlLoginPage(clientId: string, accountName: string, challenge: string) {
  // `identity_provider` makes the hosted sign-in go straight to this provider, so the account name
  // must equal the name the provider is registered under.
  const query = new URLSearchParams({
    response_type: 'code',
    client_id: clientId,
    identity_provider: accountName,
    redirect_uri: redirectURI,
    code_challenge_method: 'S256',
    code_challenge: challenge,
    scope,
  });
  // `fetch` follows the redirects, so `url` is where the chain ended, normally the provider's own
  // page. The body is not read.
  const { ok, url } = await fetch(`${APIConfig.oauthConfig.domain}/oauth2/authorize?${query}`);
  // Look at the URL before the status: the error page can answer with 200, for example at
  // `/hosted/error?error=redirect_mismatch`. This one error gets an alert, and the others below
  // are thrown.
  if (url.includes('redirect_mismatch')) {
    showAlert(
      t('sso-misconfiguration-title', { defaultValue: "Unable to use account's single sign-on" }),
      t('sso-misconfiguration-body', {
        defaultValue: 'The account you attempted to signin with is not configured to use the mobile app',
      }),
    );
    return undefined;
  }
  if (!ok || url.includes('errormessage'))
    throw new Error(`Failed to get authorized provider url with clientId: "${clientId}". Error: ${url}`);
  return url;
}

/**
 * Resolves to null when the flow ended without tokens. Otherwise `signInWithIdentityProvider`
 * stores the tokens and completes the sign-in.
 */
export async function ssoAuth(accountName: string) {
  const tokens = await authManager.attemptSignIn(async () => {
    const identity = await validateCustomAuthIdentity(accountName.toLowerCase());
    return identity?.type === 'OIDC' ? exchangeIdentity(identity) : identity?.credentials;
  });
  return tokens ? signInWithIdentityProvider(IdentityProvider.ThirdPartySSO, tokens) : null;
}

type OidcIdentity = Extract<CustomIdentity, { type: 'OIDC' }>;

/**
 * Used for both signing in and linking, so the server gets the same description of the identity in
 * either case.
 */
const linkOf = ({ credentials, norvaleClientId, oidcClientId }: OidcIdentity): IdentityLink => ({
  identityToken: credentials.identityToken ?? '',
  norvaleClientId,
  oidcClientId,
});

async function exchangeIdentity(identity: OidcIdentity) {
  // This is the app's own client, sent as the target of the exchange, in contrast to the account's
  // client in `norvaleClientId`.
  const { clientId } = await authManager.getAuthClientConfig();
  return authenticateWithProvider({ providerName: 'custom', ...linkOf(identity), targetNorvaleClientId: clientId });
}

/** Links the identity at the account's provider to the signed-in user. Returns whether that succeeded. */
export async function attemptToLinkIdentity(accountId: string) {
  // Failures are presented here and become false, so a caller needs no error handling. A cancelled
  // page and a SAML account return false without an error dialog.
  try {
    const identity = await validateCustomAuthIdentity(accountId);
    if (identity?.type !== 'OIDC') return false;
    await restApiClient.linkIdentity(linkOf(identity));
    return true;
  } catch (failure) {
    await presentKWError(new KWError(failure));
    return false;
  }
}

/** Creates a PKCE verifier and its challenge, so that only this app can exchange the authorization code. */
function createPkcePair() {
  // Two UUIDs without their dashes are 64 hex digits, read in pairs as 32 bytes. In Base64 these
  // take 44 characters, one of them padding, so the verifier has 43, the shortest that PKCE
  // allows.
  const bytes = [uuidV4(), uuidV4()].join('').replaceAll('-', '').match(/../g) ?? [];
  const verifier = toBase64Url(Uint8Array.from(bytes, (byte) => Number.parseInt(byte, 16)));
  // The hash is taken over the verifier's text, not over the 32 bytes, because the provider sees
  // only the text when it repeats the calculation.
  return { verifier, challenge: toBase64Url(sha256(verifier)) };
}

/**
 * The URL-safe alphabet without padding is what PKCE prescribes. With plain Base64 the provider's
 * own result would not match the challenge.
 */
const toBase64Url = (bytes: Uint8Array) =>
  toBase64(bytes).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');

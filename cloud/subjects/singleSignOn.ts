/*
 * Plays both sides of single sign-on: the hosted sign-in that starts sessions here, and the
 * identity provider of an organisation, which issues signed identity tokens. Both lead to the same
 * form; a right password stores a grant and redirects to the app with its code, and the token
 * endpoint of either side redeems that code. An identity token can then be exchanged for a session
 * or linked to the signed-in person. The grants are shared by the whole module and are lost when
 * the process ends.
 */
import { createHash, randomBytes, randomUUID } from 'node:crypto';
import { escapeHtml } from '@/core/format/escapeHtml';
import type { Cloud } from '../cloud';
import { layout } from '../pages/layout';
import { isPassword } from '../passwords';
import { open, Refusal, type Route, redirect, signedIn, text } from '../routes';
import type { Account } from '../rows';
import { t } from '../texts';
import { day } from '../times';
import { holderOf, readClaims, signClaims, startSession } from '../tokens';
import { findPerson } from './signIn';

const scheme = /^kw-(qd|ovra|zq):\/\/signin$/;
/**
 * This string goes into the tokens as iss, and identityOf finds the account by comparing it
 * exactly. Changing its form makes tokens that are already issued unrecognisable.
 */
const issuerOf = ({ origin }: Cloud, { id }: Account) => `${origin}/hosted/oidc/${id}`;

/** The data behind an authorization code. Codes are valid for a minute and stay in memory. */
type Grant = {
  /**
   * In milliseconds since the epoch, like Date.now().
   */
  expires: number;
  userId: string;
  clientId: string;
  /**
   * The base64url SHA-256 hash of a verifier that the client keeps to itself until it redeems the
   * code.
   */
  challenge: string;
  /**
   * The token request must repeat this value exactly as redirect_uri.
   */
  returnUrl: string;
  /**
   * Tells the provider's token endpoint which account to name as the issuer.
   */
  accountId: string;
};
const grants = new Map<string, Grant>();

export function grant(details: Omit<Grant, 'expires'>): string {
  // 24 bytes become 32 base64url characters, none of which needs escaping in the redirect URL.
  const code = randomBytes(24).toString('base64url');
  grants.set(code, { ...details, expires: Date.now() + 60_000 });
  return code;
}

/** A code works once, and only for the client that it was issued for. */
export function takeGrant(code: string, clientId: unknown): Grant | undefined {
  const details = grants.get(code);
  // The code is removed before it is checked, so an attempt with the wrong client uses it up as
  // well.
  grants.delete(code);
  return details && details.expires >= Date.now() && details.clientId === clientId ? details : undefined;
}

/** The client must also have the PKCE verifier. */
export function redeem(fields: Record<string, unknown>): Grant {
  const details = takeGrant(text(fields, 'code'), fields.client_id);
  const challenge = createHash('sha256').update(text(fields, 'code_verifier')).digest('base64url');
  // Without a grant, details?.challenge is undefined and never equals the computed hash, so this
  // test also covers unknown, used and expired codes. All of them get the same error, and details
  // is certain to exist below.
  if (details?.challenge !== challenge || details.returnUrl !== fields.redirect_uri) {
    throw new Refusal(400, 'invalid_grant');
  }
  return details;
}

/**
 * Finds just the accounts that have an identity provider. The requested id is lowercased but the
 * stored one is not, so "ACME" finds the account "acme"; a missing id finds nothing.
 */
const findAccount = ({ store }: Cloud, id: string | null | undefined) =>
  store.accounts.all().find((account) => account.identityProvider && account.id === id?.toLowerCase());

/**
 * An account has two client ids, one for each side: "acme-sign-in" is accepted by the hosted
 * authorization endpoint and "acme-app" by the organisation's own provider.
 */
const clientOf = (account: Account) => `${account.id}-sign-in`;
const providerClientOf = (account: Account) => `${account.id}-app`;

/** `action` is the URL that the form is sent to. */
export const signInForm = (name: string, action: string, problem = '') =>
  layout(
    t('Sign in to {{name}}', { name }),
    `<form method="post" action="${escapeHtml(action)}">
<fieldset>${problem && `<p role="alert">${escapeHtml(problem)}</p>`}
<label>${t('Name or e-mail')} <input name="username" autocomplete="username" required></label>
<label>${t('Password')} <input name="password" type="password" autocomplete="current-password" required></label>
<button>${t('Continue')}</button></fieldset></form>`,
    'label { display: block; margin-bottom: 1rem } input { margin-top: .25rem }',
  );

/**
 * The form posts to an address with the same query, which is how redirect_uri, client_id and
 * code_challenge get from the authorization request to the handler that makes the grant. A failed
 * attempt shows the form again without losing them.
 */
const loginPage = ({ id, name }: Account, query: URLSearchParams, problem?: string) =>
  signInForm(name, `/hosted/login/${id}?${query}`, problem);

/** The person whom a sent form names, if the password is right. */
export function personOfForm(cloud: Cloud, fields: Record<string, unknown>) {
  // An unknown name, an unconfirmed account and a wrong password all give undefined, so the form
  // can show one message for the three.
  const person = findPerson(cloud, text(fields, 'username'));
  return person?.confirmed && isPassword(cloud, person.id, text(fields, 'password')) ? person : undefined;
}

export const wrongSignIn = () => t('Name or password is not right.');

const identityOf = (cloud: Cloud, identityToken: unknown) => {
  const claims = readClaims(cloud, String(identityToken));
  // The issuer decides which account the token belongs to. Unreadable claims have no iss, so they
  // match no account and are refused below.
  const account = cloud.store.accounts.all().find((candidate) => issuerOf(cloud, candidate) === claims?.iss);
  if (!claims || !account) throw new Refusal(400, 'NotAuthorizedException', 'The identity token is not valid');
  return { issuer: String(claims.iss), email: String(claims.email), account };
};

export const routes: Route[] = [
  open('GET /auth/v1/api/client-id', ({ cloud, query }) => {
    const account = findAccount(cloud, query.get('subDomain'));
    if (!account) throw new Refusal(400, 'InvalidParameterException', 'The account has no single sign-on');
    // Any provider other than OIDC is reported as SAML, without a client id or an issuer.
    const provider =
      account.identityProvider === 'OIDC'
        ? { type: 'OIDC', clientId: providerClientOf(account), oidcIssuer: issuerOf(cloud, account) }
        : { type: 'SAML' };
    return { clientId: clientOf(account), customIdentityProvider: provider };
  }),

  open('GET /hosted/oidc/:account/.well-known/openid-configuration', ({ cloud, params }) => {
    const account = findAccount(cloud, params.account);
    if (!account) throw new Refusal(404, 'NotFound');
    const issuer = issuerOf(cloud, account);
    return { issuer, authorization_endpoint: `${issuer}/authorize`, token_endpoint: `${issuer}/token` };
  }),

  open('GET /hosted/oidc/:account/authorize', ({ cloud, params, query }) => {
    const account = findAccount(cloud, params.account);
    if (!account || query.get('client_id') !== providerClientOf(account))
      return redirect('/hosted/error?errormessage=client');
    return loginPage(account, query);
  }),

  open('GET /hosted/oauth2/authorize', ({ cloud, query }) => {
    const account = findAccount(cloud, query.get('identity_provider'));
    if (!account || query.get('client_id') !== clientOf(account)) return redirect('/hosted/error?errormessage=client');
    // A mismatch leads to the error page of this server, because an address that fails the test
    // must not receive a redirect.
    if (!scheme.test(query.get('redirect_uri') ?? '')) return redirect('/hosted/error?error=redirect_mismatch');
    // The whole query goes along, since the login page needs it for the form.
    return redirect(`/hosted/login/${account.id}?${query}`);
  }),

  open('GET /hosted/error', ({ query }) =>
    layout(t('This sign-in is not available'), `<p>${escapeHtml(query.toString())}</p>`),
  ),

  open('GET /hosted/login/:account', ({ cloud, params, query }) => {
    const account = findAccount(cloud, params.account);
    return account ? loginPage(account, query) : redirect('/hosted/error?errormessage=account');
  }),

  open('POST /hosted/login/:account', ({ cloud, params, query, fields }) => {
    const account = findAccount(cloud, params.account);
    const returnUrl = query.get('redirect_uri') ?? '';
    // Tested here for both ways to the form, since the provider's authorization endpoint shows it
    // without looking at redirect_uri.
    if (!account || !scheme.test(returnUrl)) return redirect('/hosted/error?error=redirect_mismatch');
    const person = personOfForm(cloud, fields);
    if (!person) return loginPage(account, query, wrongSignIn());
    // Binds the code to what the client said when it asked for it; redeem compares these values
    // with those of the token request.
    const code = grant({
      userId: person.id,
      clientId: query.get('client_id') ?? '',
      challenge: query.get('code_challenge') ?? '',
      returnUrl,
      accountId: account.id,
    });
    return redirect(`${returnUrl}?code=${code}`);
  }),

  open('POST /hosted/oauth2/token', ({ cloud, fields }) => {
    const { userId, clientId } = redeem(fields);
    const person = cloud.store.people.get(userId);
    // The person can have been removed between the sign-in and this request.
    if (!person) throw new Refusal(400, 'invalid_grant');
    const { accessToken, idToken, refreshToken } = startSession(cloud, person, clientId);
    return { access_token: accessToken, id_token: idToken, refresh_token: refreshToken };
  }),

  // The organisation's own identity provider: it issues identity tokens, but starts no session on this server.
  open('POST /hosted/oidc/:account/token', ({ cloud, fields }) => {
    const { userId, accountId } = redeem(fields);
    const [person, account] = [cloud.store.people.get(userId), cloud.store.accounts.get(accountId)];
    if (!person || !account) throw new Refusal(400, 'invalid_grant');
    // The exp claim counts in seconds while Date.now() counts in milliseconds: at 1,000,000 ms it
    // is 1000 + 300 = 1300, five minutes later.
    const claims = { iss: issuerOf(cloud, account), sub: userId, email: person.email, exp: Date.now() / 1000 + 300 };
    const token = signClaims(cloud, claims);
    return { access_token: token, id_token: token, refresh_token: randomUUID() };
  }),

  open('POST /v1/tokens', ({ cloud, fields }) => {
    // The e-mail address in the token links it to a person here; the sub claim is not used.
    const person = findPerson(cloud, identityOf(cloud, fields.identityToken).email);
    if (!person) throw new Refusal(400, 'UserNotFoundException', 'User does not exist.');
    const tokens = startSession(cloud, person, text(fields, 'targetNorvaleClientId'));
    return { accessToken: tokens.accessToken, refreshToken: tokens.refreshToken, identityToken: tokens.idToken };
  }),

  signedIn('GET /v1/identities', ({ cloud, person }) => ({
    items: cloud.store.identities.where({ userId: person.id }).map(({ issuer, expiresAt }) => ({
      issuer: new URL(issuer, cloud.origin).href,
      expiresAt,
    })),
  })),

  signedIn('POST /v1/identities', ({ cloud, person, fields }) => {
    const { issuer } = identityOf(cloud, fields.identityToken);
    const expiresAt = new Date(Date.now() + 90 * day).toISOString();
    // Only the path is kept, such as /hosted/oidc/acme, and the list above puts the current origin
    // in front of it again. As the path is also part of the id, linking the same provider again
    // renews the 90 days instead of adding an entry.
    const path = new URL(issuer).pathname;
    cloud.store.identities.put({ id: `${person.id} ${path}`, userId: person.id, issuer: path, expiresAt });
  }),

  /** For web pages that have sessions of their own. */
  signedIn('POST /v1/client-tokens', ({ cloud, fields }) => {
    // The code is for the holder of the token in the body, who is looked up separately from the
    // person who signed the request.
    const person = holderOf(cloud, text(fields, 'accessToken'));
    if (!person) throw new Refusal(400, 'NotAuthorizedException', 'The access token is not valid');
    const clientId = text(fields, 'targetClientId');
    // The code is returned in the body instead of by a redirect, and takeGrant gives it up only to
    // the target client named here.
    return { code: grant({ userId: person.id, clientId, challenge: '', returnUrl: '', accountId: '' }) };
  }),
];

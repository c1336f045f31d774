/*
 * Signs users in with the OAuth authorization code flow. The sign-in page posts its form back to
 * the same path, a successful sign-in redirects with a one-time grant's code, and the token
 * endpoint exchanges that code for a session. The same endpoint renews a session from a refresh
 * token. Client and return address must match exactly before a code is issued.
 */
import type { Cloud } from '../cloud';
import { layout } from '../pages/layout';
import { open, type Route, redirect, text } from '../routes';
import { t } from '../texts';
import { refreshSession, startSession, type TokenSet } from '../tokens';
import { refuse } from './signIn';
import { grant, personOfForm, redeem, signInForm, wrongSignIn } from './singleSignOn';

/** The authorization server for apps that are built from the starter kit, with a page for them to return to. */

const clientId = 'starter-kit';
const signInPath = '/hosted/starter-kit/authorize';
const returnPath = '/hosted/starter-kit/signed-in';

/**
 * A token that is missing from the set is undefined, which JSON leaves out of the response.
 */
const tokenResponse = ({ control }: Cloud, tokens: Partial<TokenSet>) => ({
  access_token: tokens.accessToken,
  id_token: tokens.idToken,
  refresh_token: tokens.refreshToken,
  token_type: 'Bearer',
  expires_in: control.tokenLifetime,
});

/** Anything else must not get an authorization code, so the user stays on this server. */
const isKnown = ({ origin }: Cloud, query: URLSearchParams) =>
  query.get('client_id') === clientId && query.get('redirect_uri') === origin + returnPath;

/**
 * The form's target repeats the whole query, so client, challenge and state are still there when
 * the password is posted.
 */
const signInPage = (query: URLSearchParams, problem?: string) =>
  signInForm('Norvale', `${signInPath}?${query}`, problem);

export const routes: Route[] = [
  open(`GET ${signInPath}`, ({ cloud, query }) =>
    isKnown(cloud, query) ? signInPage(query) : redirect('/hosted/error?error=redirect_mismatch'),
  ),

  open(`POST ${signInPath}`, ({ cloud, query, fields }) => {
    // Checked again, as a form can be posted without the page having been opened.
    if (!isKnown(cloud, query)) return redirect('/hosted/error?error=redirect_mismatch');
    const person = personOfForm(cloud, fields);
    if (!person) return signInPage(query, wrongSignIn());
    const returnUrl = cloud.origin + returnPath;
    // The code is bound to this challenge, while `state` goes back unchanged for the client to
    // compare with its own.
    const challenge = query.get('code_challenge') ?? '';
    const code = grant({ userId: person.id, clientId, challenge, returnUrl, accountId: '' });
    return redirect(`${returnUrl}?${new URLSearchParams({ code, state: query.get('state') ?? '' })}`);
  }),

  open(`GET ${returnPath}`, () => layout(t('You are signed in'), `<p>${t('You can close this window.')}</p>`)),

  open('POST /hosted/starter-kit/token', ({ cloud, fields }) => {
    if (fields.grant_type === 'refresh_token') {
      const tokens = cloud.control.refusesRefresh ? undefined : refreshSession(cloud, text(fields, 'refresh_token'));
      return tokens ? tokenResponse(cloud, tokens) : refuse('invalid_grant');
    }
    // The user may have been removed since the code was issued; then no session starts.
    const person = cloud.store.people.get(redeem(fields).userId);
    return person ? tokenResponse(cloud, startSession(cloud, person, clientId)) : refuse('invalid_grant');
  }),
];

/*
 * Collects a set of tokens for the signed-in user, preferring newly issued ones. It brings the
 * session up to date, reads its tokens, and trades the refresh token for new ones at the OAuth
 * endpoint. The whole sequence runs under `whileSignedIn`, so tokens of a user who leaves
 * meanwhile are never handed over.
 */
import axios from 'axios';
import { APIConfig } from '@/core/config';
import { timeLimit } from '@/core/rest/timeLimit';
import { AuthState } from '@/core/store';
import { toBase64 } from '@/platform/device/crypto';
import type { Authorizer } from './authorizer';
import { whileSignedIn } from './requestOwner';

type Session = Pick<Authorizer, 'getSession' | 'authStatus' | 'getAuthClientConfig' | 'isSignedIn'>;

/** Refreshes the user's tokens for a web page, falling back to the session's current tokens. */
export const getRefreshedAccessToken = (authorizer: Session) => whileSignedIn(() => newestTokens(authorizer));

async function newestTokens(authorizer: Session) {
  await authorizer.getSession();
  if ((await authorizer.authStatus()).state !== AuthState.SignedIn) throw new Error('User is not signed in');
  const [client, { token, idToken, refreshToken }] = await Promise.all([
    authorizer.getAuthClientConfig(),
    authorizer.isSignedIn(),
  ]);
  const fresh = refreshToken ? await refresh(client, refreshToken) : undefined;
  // The spread comes last so that fresh tokens win. After a failed refresh `fresh` is undefined,
  // which spreads to nothing and leaves the session's tokens.
  const tokens = { accessToken: token, idToken, ...fresh };
  if (!tokens.accessToken || !tokens.idToken || !refreshToken) throw new Error('Failed to retrieve an access token');
  return { accessToken: tokens.accessToken, idToken: tokens.idToken, refreshToken };
}

async function refresh({ clientId, clientSecret }: { clientId: string; clientSecret?: string }, refreshToken: string) {
  try {
    const form = new URLSearchParams({ grant_type: 'refresh_token', client_id: clientId, refresh_token: refreshToken });
    // Uses plain axios, not the REST client, so this call neither waits at the token gate nor
    // starts another refresh after a 401.
    const { data } = await axios.post<{ access_token?: string; id_token?: string }>(
      `${APIConfig.apiBaseURL}/oauth/token`,
      form.toString(),
      {
        ...timeLimit,
        headers: {
          'Content-Type': 'application/x-www-form-urlencoded',
          ...(clientSecret && { Authorization: `Basic ${toBase64(`${clientId}:${clientSecret}`)}` }),
        },
      },
    );
    return { accessToken: data.access_token, idToken: data.id_token };
  } catch {
    return undefined; // The caller falls back to the session's tokens.
  }
}

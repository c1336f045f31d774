/*
 * Issues and verifies the tokens of sessions. A session's row has the hash of its refresh token as
 * its id, and the access token carries that id, which leads `holderOf` from the token to the row
 * and on to the person. Refreshing issues new access and ID tokens for the same row. Removing the
 * row therefore ends the access tokens too, while marking it as ended only stops refreshing.
 */
import { createHash, createHmac, randomBytes, randomUUID, timingSafeEqual } from 'node:crypto';
import type { Cloud } from './cloud';
import type { Person } from './rows';

export type TokenSet = { accessToken: string; idToken: string; refreshToken: string };

/**
 * Base64url contains no dots, so `readClaims` can split a token at them.
 */
const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
/**
 * Unsalted, so that hashing a presented refresh token gives the id of its row.
 */
export const digest = (text: string) => createHash('sha256').update(text).digest('base64url');

const signature = (cloud: Cloud, text: string) => createHmac('sha256', signingKey(cloud)).update(text).digest();

/** Generated at the first start and saved, so that tokens survive a restart. */
function signingKey({ store }: Cloud): string {
  const kept = store.settings.get('signingKey');
  return (kept ?? store.settings.put({ id: 'signingKey', value: randomBytes(32).toString('base64url') })).value;
}

/** Signs a JWT with arbitrary claims, such as an identity provider's token. */
export function signClaims(cloud: Cloud, claims: Record<string, unknown>): string {
  // The signature covers the encoded text, not the objects, so `readClaims` can check the received
  // parts without serialising anything again.
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${text}.${signature(cloud, text).toString('base64url')}`;
}

/**
 * Returns undefined for a malformed, altered or expired token. The header's `alg` isn't consulted:
 * the signature is always computed as HS256.
 */
export function readClaims(cloud: Cloud, token: string): Record<string, unknown> | undefined {
  const [header, payload, signed] = token.split('.');
  if (!header || !payload || !signed) return undefined;
  const given = Buffer.from(signed, 'base64url');
  const expected = signature(cloud, `${header}.${payload}`);
  // `timingSafeEqual` throws if the lengths differ, so they are compared first.
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  // Parsed only after the signature matched, so this is text that `signClaims` encoded.
  const claims = JSON.parse(Buffer.from(payload, 'base64url').toString());
  // `exp` is in seconds. A token without it fails the comparison and counts as expired.
  return claims.exp > Date.now() / 1000 ? claims : undefined;
}

/** Starts a session. Only a hash of the refresh token is stored. */
export function startSession(cloud: Cloud, person: Person, clientId: string): TokenSet {
  const refreshToken = randomBytes(32).toString('base64url');
  cloud.store.sessions.put({ id: digest(refreshToken), userId: person.id, clientId });
  return { ...accessTokens(cloud, person, clientId, digest(refreshToken)), refreshToken };
}

/**
 * Gives no new refresh token, so the caller keeps using the old one. The result is undefined if
 * the session is unknown or ended, or if its person no longer exists.
 */
export function refreshSession(cloud: Cloud, refreshToken: string): Omit<TokenSet, 'refreshToken'> | undefined {
  const session = cloud.store.sessions.get(digest(refreshToken));
  if (session?.refreshTokenEnded) return undefined;
  const person = cloud.store.people.get(session?.userId);
  return session && person && accessTokens(cloud, person, session.clientId, session.id);
}

/** Simulates an expired refresh token: its access tokens stay valid until they expire. */
export function endRefreshToken(cloud: Cloud, refreshToken: string) {
  // The row has to stay, because `holderOf` looks it up for access tokens that are still valid.
  const session = cloud.store.sessions.get(digest(refreshToken));
  if (session) cloud.store.sessions.put({ ...session, refreshTokenEnded: true });
}

/** Revokes a refresh token together with its access tokens. */
export function endSession(cloud: Cloud, refreshToken: string) {
  cloud.store.sessions.remove(digest(refreshToken));
}

/**
 * Ends the user's sessions for all clients, along with their access tokens.
 */
export function endSessions(cloud: Cloud, userId: string) {
  for (const session of cloud.store.sessions.where({ userId })) cloud.store.sessions.remove(session.id);
}

/** The person whose session the access token belongs to. */
export function holderOf(cloud: Cloud, accessToken: string): Person | undefined {
  const claims = readClaims(cloud, accessToken);
  // ID tokens have the same signature, so `token_use` must tell them apart. Raising `tokenEpoch`
  // rejects every access token issued before, even if it hasn't expired.
  if (claims?.token_use !== 'access' || claims.epoch !== cloud.control.tokenEpoch) return undefined;
  const session = cloud.store.sessions.get(String(claims.session));
  return cloud.store.people.get(session?.userId);
}

function accessTokens(cloud: Cloud, person: Person, clientId: string, session: string) {
  const now = Date.now() / 1000;
  const { tokenLifetime, tokenEpoch } = cloud.control;
  // Rounding outwards never shortens the lifetime: at 100.4 with a lifetime of 1 second, `iat` is
  // 100 and `exp` is 102. The random `jti` makes tokens differ even when issued within the same
  // second.
  const common = { sub: person.id, iat: Math.floor(now), exp: Math.ceil(now + tokenLifetime), jti: randomUUID() };
  const accessToken = signClaims(cloud, {
    ...common,
    token_use: 'access',
    username: person.id,
    client_id: clientId,
    session,
    epoch: tokenEpoch,
  });
  const idToken = signClaims(cloud, {
    ...common,
    token_use: 'id',
    aud: clientId,
    'cognito:username': person.id,
    email: person.email,
    email_verified: person.confirmed,
    given_name: person.givenName,
    family_name: person.familyName,
    picture: person.picture,
  });
  return { accessToken, idToken };
}

/*
 * Reads the claims that sign-in needs from access and ID tokens, and decides when an access token
 * is due for renewal. Claims are untyped, so one that is missing or not a string becomes
 * undefined, or an empty string for a username.
 */
import { tokenClaims } from '@/platform/device/crypto';

const text = (claim: unknown) => (typeof claim === 'string' ? claim : undefined);

// The tokens come straight from the sign-in service, so their signature isn't checked.

export function getAccessTokenClaims(accessToken: string) {
  const claims = tokenClaims(accessToken);
  // `exp` counts seconds, whereas `Date.now()` counts milliseconds.
  return { username: text(claims.username) ?? '', expiresAt: Number(claims.exp) * 1000 };
}

export function getIdTokenClaims(idToken: string) {
  const claims = tokenClaims(idToken);
  return {
    username: text(claims['cognito:username']) ?? '',
    emailVerified: claims.email_verified === true,
    givenName: text(claims.given_name),
    familyName: text(claims.family_name),
    picture: text(claims.picture),
    email: text(claims.email),
  };
}

const fourMinutes = 4 * 60 * 1000;

/**
 * Counts a token as expired early, so that it doesn't run out during a request. With the default
 * margin, 240,000 ms left is expired and 240,001 ms is not.
 */
export const isAccessTokenExpired = (expiresAt: number, margin = fourMinutes) => expiresAt - Date.now() <= margin;

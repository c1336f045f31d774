import { getAuthUserId } from '@/core/store';

/**
 * The user to whom a request belongs. A request that waits for a token must not leave with the token of
 * whoever signs in next, so this throws when somebody else is signed in by now.
 */
export function requestOwner(knownOwner?: string): string {
  const user = getAuthUserId();
  if (knownOwner && user && knownOwner !== user) throw new Error('Not sent: another user has signed in');
  return knownOwner || user;
}

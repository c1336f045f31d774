/*
 * Turns a user ID into an account type label, with 'Email' for an ID that no check recognises.
 */
import { isAppleUser, isFacebookUser, isGoogleUser, isTestUser } from '@/core/shared/accounts';

export function getAccountType(userId: string) {
  if (isFacebookUser(userId)) return 'Facebook';
  if (isAppleUser(userId)) return 'Apple';
  if (isGoogleUser(userId)) return 'Google';
  return isTestUser(userId) ? 'Test' : 'Email';
}

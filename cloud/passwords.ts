/*
 * Stores salted scrypt hashes of passwords, checks a password against them, and generates or
 * validates new ones. `setPassword` does not apply the rules itself, so a caller that wants them
 * enforced calls `requireGoodPassword` first.
 */
import { randomBytes, randomInt, scryptSync, timingSafeEqual } from 'node:crypto';
import type { Cloud } from './cloud';
import { Refusal } from './routes';

/**
 * Only salt and hash are stored, so changing the length or `N` makes existing passwords fail.
 */
const hashOf = (password: string, salt: string) => scryptSync(password, salt, 32, { N: 4096 }).toString('base64url');

export function setPassword({ store }: Cloud, password: string, ...userIds: string[]) {
  const salt = randomBytes(16).toString('base64url');
  const hash = hashOf(password, salt);
  for (const id of userIds) store.passwords.put({ id, salt, hash });
}

export function isPassword({ store }: Cloud, userId: string, password: string): boolean {
  const kept = store.passwords.get(userId);
  // An unknown user gives false before any hashing. `timingSafeEqual` throws on unequal lengths,
  // but 32 bytes always become 43 base64url characters.
  return kept !== undefined && timingSafeEqual(Buffer.from(kept.hash), Buffer.from(hashOf(password, kept.salt)));
}

const rules = [/^.{8,}$/s, /[a-z]/, /[A-Z]/, /\d/, /[\^$*.[\]{}()?\-"!@#%&/\\,><':;|_~`]/, /^\S.*\S$/s];

export function requireGoodPassword(password: string) {
  if (!rules.every((rule) => rule.test(password))) {
    throw new Refusal(400, 'InvalidPasswordException', 'Password did not conform with policy');
  }
}

const words = ['amber', 'birch', 'cedar', 'clover', 'coral', 'ember', 'fern', 'harbor', 'juniper', 'lagoon', 'maple'];
const moreWords = ['meadow', 'ocean', 'orchid', 'pebble', 'prairie', 'river', 'saffron', 'summit', 'thistle', 'willow'];

/** Generates a password that satisfies the rules above and is easy to type from a terminal. */
export function makePassword(): string {
  const pick = (list: string[]) => list[randomInt(list.length)] ?? '';
  const first = pick(words);
  // For example `Fern-river-482913`: the capital, the digits and the hyphen each meet a rule.
  return `${first.charAt(0).toUpperCase()}${first.slice(1)}-${pick(moreWords)}-${randomInt(100000, 999999)}`;
}

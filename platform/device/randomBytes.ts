/*
 * Fills a new array with `count` cryptographically strong random bytes.
 */
import { getRandomValues } from 'expo-crypto';

export const randomBytes = (count: number): Uint8Array => getRandomValues(new Uint8Array(count));

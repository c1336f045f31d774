/*
 * Copies through Expo's clipboard module; a failure there rejects the returned promise.
 */
import { setStringAsync } from 'expo-clipboard';

export async function copy(text: string) {
  await setStringAsync(text);
}

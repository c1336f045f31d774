import * as SecureStore from 'expo-secure-store';
import { restart } from '@/platform/startup/restart';
import { otherEnvironment, startEnvironment } from './environments';

const chosenEnvironment = 'environment';

/** Which servers this build talks to. It is read at start, and only a new start changes it. */
export const nativeConfiguration = {
  // The start needs the name at once: this store, unlike the ordinary one, can be read without waiting.
  environment: startEnvironment(SecureStore.getItem(chosenEnvironment)),
  /** Where the API and its pages are, without a slash at the end. */
  apiOrigin: process.env.EXPO_PUBLIC_API_ORIGIN ?? 'http://localhost:4000',
  /** Changes between development and production, and starts the app anew. */
  async toggleEnvironment() {
    SecureStore.setItem(chosenEnvironment, otherEnvironment(nativeConfiguration.environment));
    await restart();
  },
};

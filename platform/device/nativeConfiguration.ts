import * as SecureStore from 'expo-secure-store';
import { restart } from '@/platform/startup/restart';
import { otherEnvironment, startEnvironment } from './environments';

const chosenEnvironment = 'environment';

/** Which servers this build talks to. It is read at start-up, so a change needs a restart. */
export const nativeConfiguration = {
  // Start-up needs this synchronously, which SecureStore supports and AsyncStorage doesn't.
  environment: startEnvironment(SecureStore.getItem(chosenEnvironment)),
  /** The origin of the API and its web pages, without a trailing slash. */
  apiOrigin: process.env.EXPO_PUBLIC_API_ORIGIN ?? 'http://localhost:4000',
  /** Switches between development and production, and restarts the app. */
  async toggleEnvironment() {
    SecureStore.setItem(chosenEnvironment, otherEnvironment(nativeConfiguration.environment));
    await restart();
  },
};

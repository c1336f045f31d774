/*
 * Reads the chosen environment from local storage once, while the module loads, so a toggle stores
 * the other one and restarts the app to apply it.
 */
import { restart } from '@/platform/startup/restart';
import { safeLocalStorage } from './browserStorage';
import { otherEnvironment, startEnvironment } from './environments';

const chosenEnvironment = 'environment';

export const nativeConfiguration = {
  environment: startEnvironment(safeLocalStorage.getItem(chosenEnvironment)),
  apiOrigin: process.env.EXPO_PUBLIC_API_ORIGIN ?? window.location.origin,
  async toggleEnvironment() {
    safeLocalStorage.setItem(chosenEnvironment, otherEnvironment(nativeConfiguration.environment));
    await restart();
  },
};

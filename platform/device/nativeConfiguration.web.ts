import { restart } from '@/platform/startup/restart';
import { otherEnvironment } from './otherEnvironment';

const chosenEnvironment = 'environment';

export const nativeConfiguration = {
  environment: localStorage.getItem(chosenEnvironment) ?? process.env.EXPO_PUBLIC_ENVIRONMENT ?? 'dev',
  apiOrigin: process.env.EXPO_PUBLIC_API_ORIGIN ?? window.location.origin,
  async toggleEnvironment() {
    localStorage.setItem(chosenEnvironment, otherEnvironment(nativeConfiguration.environment));
    await restart();
  },
};

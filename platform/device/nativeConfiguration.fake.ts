import { otherEnvironment } from './environments';

/** Writable: set `environment` before the modules under test load. */
export const nativeConfiguration = {
  environment: 'dev',
  apiOrigin: process.env.TEST_API_ORIGIN ?? '',
  async toggleEnvironment() {
    nativeConfiguration.environment = otherEnvironment(nativeConfiguration.environment);
  },
};

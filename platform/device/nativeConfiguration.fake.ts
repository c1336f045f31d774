import { otherEnvironment } from './environments';

/** Writable: set `environment` before the modules under test load. */
export const nativeConfiguration = {
  environment: 'dev',
  apiOrigin: 'http://localhost',
  async toggleEnvironment() {
    nativeConfiguration.environment = otherEnvironment(nativeConfiguration.environment);
  },
};

import { recordCall } from './serviceCalls';

type MarketingOptions = {
  allowedSchemes: string[];
  /** Returns whether the app handles a link in a marketing message. */
  onLink(url: string): boolean;
};

/** The service that sends users marketing messages based on their activity in the app. */
export const marketing = {
  start: async (key: string, { allowedSchemes }: MarketingOptions) =>
    recordCall('marketing', 'start', key, allowedSchemes),
  setEmail: (email: string | undefined) => recordCall('marketing', 'setEmail', email),
  setUserId: (userId: string | undefined) => recordCall('marketing', 'setUserId', userId),
  updateProfile: (fields: Record<string, string>) => recordCall('marketing', 'updateProfile', fields),
  track: (event: string, properties?: Record<string, unknown>) => recordCall('marketing', 'track', event, properties),
};

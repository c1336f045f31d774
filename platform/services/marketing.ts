import { recordCall } from './serviceCalls';

type MarketingOptions = {
  allowedSchemes: string[];
  /** Tells whether the app takes a link of a message. */
  onLink(address: string): boolean;
};

/** Sends messages to people by what they did in the app. */
export const marketing = {
  start: async (key: string, { allowedSchemes }: MarketingOptions) =>
    recordCall('marketing', 'start', key, allowedSchemes),
  setEmail: (email: string | undefined) => recordCall('marketing', 'setEmail', email),
  setUserId: (userId: string | undefined) => recordCall('marketing', 'setUserId', userId),
  updateProfile: (fields: Record<string, string>) => recordCall('marketing', 'updateProfile', fields),
  track: (event: string, properties?: Record<string, unknown>) => recordCall('marketing', 'track', event, properties),
};

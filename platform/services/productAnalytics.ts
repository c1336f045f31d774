import { uuidV4 } from '@/platform/device/crypto';
import { recordCall } from './serviceCalls';

let distinctId = uuidV4();

/** The service that tracks events and maintains user profiles. */
export const productAnalytics = {
  start: async (token: string) => recordCall('productAnalytics', 'start', token),
  /** The id that events are attributed to: the user's, or an anonymous one. */
  getDistinctId: async () => distinctId,
  identify(userId: string) {
    distinctId = userId;
    recordCall('productAnalytics', 'identify', userId);
  },
  alias: (userId: string, previousId: string) => recordCall('productAnalytics', 'alias', userId, previousId),
  setProfile: (property: string, value: string) => recordCall('productAnalytics', 'setProfile', property, value),
  track: (event: string, properties?: Record<string, unknown>) =>
    recordCall('productAnalytics', 'track', event, properties),
  reset() {
    distinctId = uuidV4();
    recordCall('productAnalytics', 'reset');
  },
};

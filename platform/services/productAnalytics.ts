import { uuidV4 } from '@/platform/device/crypto';
import { recordCall } from './serviceCalls';

let distinctId = uuidV4();

/** Counts events and keeps a profile of each person. */
export const productAnalytics = {
  start: async (token: string) => recordCall('productAnalytics', 'start', token),
  /** Who the events belong to: the user, or somebody unknown. */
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

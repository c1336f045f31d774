/*
 * Samples of the panel, one for each pair of texts that its flags can produce.
 */
import { CircleEmptyState } from './CircleEmptyState';

export default {
  restricted: <CircleEmptyState hasRestrictions />,
  'subscription, requirements not met': <CircleEmptyState isSubscription hasRestrictions />,
  'subscription, requirements met': <CircleEmptyState isSubscription hasRestrictions userMeetsRestrictions />,
  'subscription only': <CircleEmptyState isSubscription />,
};

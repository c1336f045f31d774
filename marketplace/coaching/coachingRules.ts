import { CONSUMER_ACCOUNT_ID } from '@/core/config';
import { Features } from '@/graphql/schemaTypes.generated';

type Account = { id: string; features: readonly Features[] | null };

/** Coaching is off only if every organisation of the user has asked for that. */
export function coachingOfAccounts(accounts: readonly Account[]) {
  const organizations = accounts.filter(({ id }) => id !== CONSUMER_ACCOUNT_ID);
  const minimizing = organizations.filter(({ features }) => features?.includes(Features.minimizeCoachingFeatures));
  const hasAccountWithFeature = minimizing.length > 0;
  return { hasAccountWithFeature, isEnabled: !hasAccountWithFeature || minimizing.length < organizations.length };
}

export type UpcomingSessions = { isLoading: boolean; count: number };

export function coachingBannerState(sessions: UpcomingSessions, areSessionsDiscoverable: boolean) {
  if (sessions.isLoading) return 'loading';
  return sessions.count > 0 && areSessionsDiscoverable ? 'group-sessions' : 'coaching';
}

/** `costPerMinute` is in cents. */
type ExpertSource = { image?: { url: string | null } | null; costPerMinute?: number | null };

/** What the expert widget reports once it has initialised. */
export type ExpertsLoaded = {
  availableSources?: ExpertSource[];
  availableLaterSources?: ExpertSource[];
};

export type AdviceOffer = { largePicture?: string; smallPicture?: string; lowestCostPerMinute?: number };

/** Two different experts' pictures, picked at random, and the lowest price that isn't free. */
export function adviceOffer(experts: ExpertsLoaded, random = Math.random): AdviceOffer {
  const sources = [...(experts.availableSources ?? []), ...(experts.availableLaterSources ?? [])];
  const pictures = sources.flatMap(({ image }) => image?.url ?? []);
  const takePicture = () => pictures.splice(Math.floor(random() * pictures.length), 1)[0];
  const costs = sources.flatMap(({ costPerMinute }) => costPerMinute || []);
  return {
    largePicture: takePicture(),
    smallPicture: takePicture(),
    lowestCostPerMinute: costs.length > 0 ? Math.min(...costs) : undefined,
  };
}

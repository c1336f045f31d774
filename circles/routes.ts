import type { NoParams } from '@/common/navigation';
import type { CirclePurpose } from '@/graphql/schemaTypes.generated';
import type { CircleDetailTabs } from './circleDetailTabs';

export const dashboardRouteName = 'circles/dashboard';
export const circlesDashboardRoute = () => [dashboardRouteName] as const;

export const circleDetailsRouteName = 'social/CircleDetails';
export type CircleDetailsParams = {
  circleId: string;
  circleName?: string;
  /** The tab to show first. */
  circleDetailTab?: CircleDetailTabs;
  circlePurpose?: CirclePurpose;
  disableCircleMembersTab?: boolean;
};
export const circleDetailsRoute = (params: CircleDetailsParams) => [circleDetailsRouteName, params] as const;

export const circleAboutRouteName = 'circles/circle/about';
export type CircleAboutParams = { circleId: string; circleName: string };

export const circleSubscriptionOptionRouteName = 'circles/createCircleSubscriptionOption';
export type CreateCircleParams = { onCircleCreated?: (circle: { id: string; name: string }) => void };

export const createOrEditCircleRouteName = 'circles/createOrEdit';
/** Without a `circleId` the screen creates a circle. */
export type CreateOrEditCircleParams = CreateCircleParams & { circleId?: string; onDeleteCircle?: () => void };

export const circleListRouteName = 'circles/list';
/** "public" and "featured" are the same list under two titles. */
export type CircleListType = 'public' | 'featured' | 'user' | 'recommended';
export type CircleListParams = {
  circleListType: CircleListType;
  /** The screen was opened to search. */
  autoFocus?: boolean;
  referrer?: string;
};
export const circlesListRoute = (params: CircleListParams) => [circleListRouteName, params] as const;

export const subscribeToCircleRouteName = 'circle/CheckoutSubscriptionCircle';

export const circleCoachingRouteName = 'social/CircleCoaching';
export type CircleCoachingParams = {
  circle: {
    owner: { userId: string; profile?: { picture?: string | null } | null };
    tovrikConfig: { account: string; expertId: string };
  };
  onUnmount?: () => void;
};
export const circleCoachingRoute = (params: CircleCoachingParams) => [circleCoachingRouteName, params] as const;

export const challengesRouteName = 'challenges/ChallengesScreen';
export const challengesScreenRoute = () => [challengesRouteName] as const;

export const organizationProgressRouteName = 'tiles/OrganizationProgress';
export type OrganizationProgressParams = { accountId?: string };
export const organizationProgressScreenRoute = (params: OrganizationProgressParams) =>
  [organizationProgressRouteName, params.accountId ? params : {}] as const;

type CircleRoutes = {
  [dashboardRouteName]: NoParams;
  [circleDetailsRouteName]: CircleDetailsParams;
  [circleAboutRouteName]: CircleAboutParams;
  [circleSubscriptionOptionRouteName]: CreateCircleParams;
  [createOrEditCircleRouteName]: CreateOrEditCircleParams;
  [circleListRouteName]: CircleListParams;
  [subscribeToCircleRouteName]: { circleId: string };
  [circleCoachingRouteName]: CircleCoachingParams;
  [challengesRouteName]: NoParams;
  [organizationProgressRouteName]: OrganizationProgressParams;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends CircleRoutes {}
  }
}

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

export const createOrEditCircleRouteName = 'circles/createOrEdit';
export const circleSubscriptionOptionRouteName = 'circles/createCircleSubscriptionOption';
export const circleListRouteName = 'circles/list';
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

export const organizationProgressRouteName = 'tiles/OrganizationProgress';
export type OrganizationProgressParams = { accountId?: string };
export const organizationProgressScreenRoute = (params: OrganizationProgressParams) =>
  [organizationProgressRouteName, params.accountId ? params : {}] as const;

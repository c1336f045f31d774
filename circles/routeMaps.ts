import { defaultHeaderOptions } from '@/common/headers';
import { lazyScreen, type RouteMap, type ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import { circleAboutOptions, circleDescriptionOptions } from './about/circleAboutOptions';
import { circleAdminsOptions, createOrEditOptions } from './admin/create/createOrEditOptions';
import { CircleInputNavigationOptions } from './admin/inputs/CircleInputNavigationOptions';
import { subscriptionFeeOptions, subscriptionOptionOptions } from './admin/payments/paymentsOptions';
import { restrictedConditionsOptions, restrictedListOptions } from './admin/requirements/requirementOptions';
import { circleCoachingScreenNavigationOptions } from './coaching/circleCoachingOptions';
import {
  type CircleListParams,
  type CircleListType,
  challengesRouteName,
  circleAboutRouteName,
  circleAdminsRouteName,
  circleAdminsSuccessRouteName,
  circleCoachingRouteName,
  circleConditionsRouteName,
  circleDescriptionRouteName,
  circleListRouteName,
  circleSettingsRangeRouteName,
  circleSettingsRouteName,
  circleSettingsTextRouteName,
  circleSubscriptionFeeRouteName,
  circleSubscriptionOptionRouteName,
  createOrEditCircleRouteName,
  dashboardRouteName,
  onboardWithStripeRouteName,
  prepublishedCircleAdminsRouteName,
  RestrictedCircleConditionsAgeRangeRoute,
  RestrictedCircleConditionsRoute,
  RestrictedCircleConditionsWeightRangeRoute,
  restrictedListRouteNames,
} from './routes';

const header = (title = '') => ({ ...defaultHeaderOptions, headerShown: true, title });

export const CircleAboutPreviewRouteMap = {
  [circleAboutRouteName]: {
    screen: lazyScreen(() => import('./about/CircleAboutPreviewScreen')),
    navigationOptions: () => header(t('8f7f4c1ce7a4f933663d10543562b096', { defaultValue: 'About' })),
  },
} satisfies RouteMap;

/** The full page, which is also the preview of a circle that is being created. */
export const CircleAboutStackMap = {
  [circleAboutRouteName]: {
    screen: lazyScreen(() => import('./about/CircleAboutScreen')),
    navigationOptions: circleAboutOptions,
  },
} satisfies RouteMap;

export const CircleDescriptionRouteMap = {
  [circleDescriptionRouteName]: {
    screen: lazyScreen(() => import('./about/CircleDescriptionScreen')),
    navigationOptions: circleDescriptionOptions,
  },
} satisfies RouteMap;

export const CircleSubscriptionFeeRouteMap = {
  [circleSubscriptionFeeRouteName]: {
    screen: lazyScreen(() => import('./admin/payments/CircleSubscriptionFeeScreen')),
    navigationOptions: subscriptionFeeOptions,
  },
} satisfies RouteMap;

export const CreateOrEditCircleRouteMap = {
  [createOrEditCircleRouteName]: {
    screen: lazyScreen(() => import('./admin/create/CreateOrEditCircleScreen')),
    navigationOptions: createOrEditOptions,
  },
} satisfies RouteMap;

export const CircleSettingsRouteMap = {
  [circleSettingsRouteName]: {
    screen: lazyScreen(() => import('./admin/settings/CircleSettingsScreen')),
    navigationOptions: () => header(t('circle-settings-header-title', { defaultValue: 'Circle Settings' })),
  },
  [circleSettingsRangeRouteName]: {
    screen: lazyScreen(() => import('./admin/settings/FastDurationRangeScreen')),
    navigationOptions: CircleInputNavigationOptions,
  },
  [circleSettingsTextRouteName]: {
    screen: lazyScreen(() => import('./admin/settings/LocationInputScreen')),
    navigationOptions: CircleInputNavigationOptions,
  },
} satisfies RouteMap;

const restrictedList = () => ({
  screen: lazyScreen(() => import('./admin/requirements/RestrictedListLoader')),
  navigationOptions: restrictedListOptions,
});

export const RestrictedCircleConditionsRouteMap = {
  [RestrictedCircleConditionsRoute]: {
    screen: lazyScreen(() => import('./admin/requirements/RestrictedCircleConditionsScreen')),
    navigationOptions: restrictedConditionsOptions,
  },
  [RestrictedCircleConditionsAgeRangeRoute]: {
    screen: lazyScreen(() => import('./admin/requirements/AgeRangeEditor')),
    navigationOptions: CircleInputNavigationOptions,
  },
  [RestrictedCircleConditionsWeightRangeRoute]: {
    screen: lazyScreen(() => import('./admin/requirements/WeightRangeEditor')),
    navigationOptions: CircleInputNavigationOptions,
  },
  [restrictedListRouteNames.DiagnosedConditions]: restrictedList(),
  [restrictedListRouteNames.Race]: restrictedList(),
  [restrictedListRouteNames.ExercisePattern]: restrictedList(),
  [restrictedListRouteNames.Occupation]: restrictedList(),
  [restrictedListRouteNames.DietaryPattern]: restrictedList(),
  [restrictedListRouteNames.PrimaryHealthConcern]: restrictedList(),
  [restrictedListRouteNames.FamilyConditions]: restrictedList(),
} satisfies RouteMap;

export const CircleAdminsRouteMap = {
  [circleAdminsRouteName]: {
    screen: lazyScreen(() => import('./admin/admins/CircleAdminsScreen')),
    navigationOptions: circleAdminsOptions,
  },
  [circleAdminsSuccessRouteName]: {
    screen: lazyScreen(() => import('./admin/admins/CircleAdminsAddedSuccessScreen')),
    navigationOptions: () => header(t('invite-sent', { defaultValue: 'Invite Sent' })),
  },
  [prepublishedCircleAdminsRouteName]: {
    screen: lazyScreen(() => import('./admin/admins/PrepublishedCircleAdminsScreen')),
    navigationOptions: () => header(t('2318386913869ab07a841890a49920a6', { defaultValue: 'Add Circle Admins' })),
  },
} satisfies RouteMap;

export const OnboardWithStripeRouteMap = {
  [onboardWithStripeRouteName]: {
    screen: lazyScreen(() => import('./admin/payments/OnboardWithStripeScreen')),
    navigationOptions: () => header(t('connect-with-stripe', { defaultValue: 'Connect with Stripe' })),
  },
} satisfies RouteMap;

export const CircleConditionsRouteMap = {
  [circleConditionsRouteName]: {
    screen: lazyScreen(() => import('./admin/payments/CircleConditionsScreen')),
    navigationOptions: () =>
      header(t('850fffb76076a55b037032bf5005b3d9', { defaultValue: 'Subscription Circle Terms' })),
  },
} satisfies RouteMap;

export const CreateCircleSubscriptionOptionRouteMap = {
  [circleSubscriptionOptionRouteName]: {
    screen: lazyScreen(() => import('./admin/payments/CreateCircleSubscriptionOptionScreen')),
    navigationOptions: subscriptionOptionOptions,
  },
} satisfies RouteMap;

const listTitles = (): Record<CircleListType, string> => ({
  featured: t('15460f19d6002d3509958bb06505195e', { defaultValue: 'Featured Circles' }),
  public: t('05befa7c5d5fe2f42311885b49f799f3', { defaultValue: 'Search Public Circles' }),
  user: t('c64359c2013a93505eeed1cc52c78710', { defaultValue: 'My Circles' }),
  recommended: t('0ef8b0fb9fd6979ad6864eb927d3efd0', { defaultValue: 'Recommended Circles' }),
});

export const CirclesListStackMap = {
  [circleListRouteName]: {
    screen: lazyScreen(() => import('./lists/CirclesListScreen')),
    navigationOptions: ({ route: { params } }: ScreenProps<CircleListParams>) =>
      header(params?.circleListType && listTitles()[params.circleListType]),
  },
} satisfies RouteMap;

export const CirclesDashboardRouteMap = {
  [dashboardRouteName]: {
    screen: lazyScreen(() => import('./lists/dashboard/CirclesDashboardScreen')),
    navigationOptions: () => header(t('0b746483cd6f7830702edd6ee7d8d4b9', { defaultValue: 'Circles' })),
  },
  ...CirclesListStackMap,
} satisfies RouteMap;

export const CircleCoachingRouteMap = {
  [circleCoachingRouteName]: {
    screen: lazyScreen(() => import('./coaching/CircleCoachingScreen')),
    navigationOptions: circleCoachingScreenNavigationOptions,
  },
} satisfies RouteMap;

export const ChallengesScreenRouteMap = {
  [challengesRouteName]: {
    screen: lazyScreen(() => import('./challenges/ChallengesScreen')),
    navigationOptions: () => header(t('Challenges', { defaultValue: 'Challenges' })),
  },
} satisfies RouteMap;

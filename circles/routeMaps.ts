/*
 * Connects the names of the circle screens to the components that draw them and to their headers.
 * Each map covers one group of screens, so a navigator can take just the groups it needs. The
 * imports are wrapped in functions and handed to `lazyScreen`, so loading this module doesn't load
 * the screens themselves. Titles are translated inside functions as well, when a header is built.
 * `satisfies RouteMap` checks each map without widening it, so its exact route names remain
 * visible to the type checker.
 */
import { defaultHeaderOptions } from '@/common/headers';
import { lazyScreen, type RouteMap, type ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import { circleAboutOptions } from './about/circleAboutOptions';
import { cancelHeader } from './cancelHeader';
import { circleCoachingScreenNavigationOptions } from './coaching/circleCoachingOptions';
import { CircleInputNavigationOptions } from './inputs/CircleInputNavigationOptions';
import {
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
  type RestrictedListParams,
  restrictedListRouteNames,
} from './routes';

/**
 * The defaults are spread first so that the two settings after them win. Without a title the
 * header shows an empty one.
 */
const header = (title = '') => ({ ...defaultHeaderOptions, headerShown: true, title });

/**
 * Uses the same route name as `CircleAboutStackMap`. If both were spread into one object, the
 * later one would replace the other.
 */
export const CircleAboutPreviewRouteMap = {
  [circleAboutRouteName]: {
    screen: lazyScreen(() => import('./about/CircleAboutPreviewScreen')),
    // A function even though it ignores the screen, because the title would otherwise be
    // translated when the module loads.
    navigationOptions: () => header(t('About')),
  },
} satisfies RouteMap;

/** The full page, which is also the preview of a circle that is being created. */
export const CircleAboutStackMap = {
  [circleAboutRouteName]: {
    screen: lazyScreen(() => import('./about/CircleAboutScreen')),
    navigationOptions: circleAboutOptions,
  },
} satisfies RouteMap;

/**
 * Editing screens like this one use `cancelHeader`, which is given the screen besides the title.
 * Screens that just show something use the plain `header`.
 */
export const CircleDescriptionRouteMap = {
  [circleDescriptionRouteName]: {
    screen: lazyScreen(() => import('./admin/form/CircleDescriptionScreen')),
    navigationOptions: (screen) => cancelHeader(screen, t('description-title', { defaultValue: 'Description' })),
  },
} satisfies RouteMap;

export const CircleSubscriptionFeeRouteMap = {
  [circleSubscriptionFeeRouteName]: {
    screen: lazyScreen(() => import('./admin/payments/CircleSubscriptionFeeScreen')),
    // The first argument of `t` is a key here, and `defaultValue` holds the English text.
    // Elsewhere in these maps the English text is itself the key.
    navigationOptions: (screen) =>
      cancelHeader(screen, t('subscription-fee-header-title', { defaultValue: 'Subscription Fee' })),
  },
} satisfies RouteMap;

export const CreateOrEditCircleRouteMap = {
  [createOrEditCircleRouteName]: {
    screen: lazyScreen(() => import('./admin/create/CreateOrEditCircleScreen')),
    // One screen serves both tasks, and the title follows the same rule as the parameters: with a
    // `circleId` it edits that circle, without one it creates a circle. The parameters may be
    // absent altogether, which also counts as creating.
    navigationOptions: (screen) =>
      cancelHeader(
        screen,
        screen.route.params?.circleId
          ? t('edit-circle', { defaultValue: 'Edit Circle' })
          : t('create-circle', { defaultValue: 'Create Circle' }),
        'cancelButton',
      ),
  },
} satisfies RouteMap;

/**
 * The settings screen comes with the two editors that it can open for a single value. Both editors
 * take `CircleInputParams`, so they can share one function for their header options.
 */
export const CircleSettingsRouteMap = {
  [circleSettingsRouteName]: {
    screen: lazyScreen(() => import('./settings/CircleSettingsScreen')),
    navigationOptions: () => header(t('circle-settings-header-title', { defaultValue: 'Circle Settings' })),
  },
  [circleSettingsRangeRouteName]: {
    screen: lazyScreen(() => import('./settings/FastDurationRangeScreen')),
    navigationOptions: CircleInputNavigationOptions,
  },
  [circleSettingsTextRouteName]: {
    screen: lazyScreen(() => import('./settings/LocationInputScreen')),
    navigationOptions: CircleInputNavigationOptions,
  },
} satisfies RouteMap;

/**
 * Builds the entry for one list requirement. The routes differ in name but load the same
 * component, which learns from the `field` in its parameters which requirement it is editing.
 */
const restrictedList = () => ({
  screen: lazyScreen(() => import('./requirements/RestrictedListLoader')),
  // The type is written out because this function stands outside a `satisfies` map, which gives
  // the other callbacks the type of their screen. The title is the requirement's own, taken from
  // the field.
  navigationOptions: (screen: ScreenProps<RestrictedListParams>) =>
    cancelHeader(screen, screen.route.params?.field?.title),
});

/**
 * Holds the list of requirements and the editors that its rows open. Biological sex has no entry
 * because its row opens the general field modal. A new list requirement needs a line here as well
 * as a name in `restrictedListRouteNames`, or its row would lead to a route that this map doesn't
 * know.
 */
export const RestrictedCircleConditionsRouteMap = {
  [RestrictedCircleConditionsRoute]: {
    screen: lazyScreen(() => import('./requirements/RestrictedCircleConditionsScreen')),
    navigationOptions: (screen) => cancelHeader(screen, t('Create a Circle'), 'cancelButton'),
  },
  [RestrictedCircleConditionsAgeRangeRoute]: {
    screen: lazyScreen(() => import('./requirements/AgeRangeEditor')),
    navigationOptions: CircleInputNavigationOptions,
  },
  [RestrictedCircleConditionsWeightRangeRoute]: {
    screen: lazyScreen(() => import('./requirements/WeightRangeEditor')),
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

/**
 * Covers inviting an admin, the confirmation afterwards, and the page shown while the circle
 * doesn't exist yet. Only the first one takes input, so only that one has a cancel header.
 */
export const CircleAdminsRouteMap = {
  [circleAdminsRouteName]: {
    screen: lazyScreen(() => import('./admin/admins/CircleAdminsScreen')),
    navigationOptions: (screen) =>
      cancelHeader(screen, t('invite-circle-admins', { defaultValue: 'Invite Circle Admins' })),
  },
  [circleAdminsSuccessRouteName]: {
    screen: lazyScreen(() => import('./admin/admins/CircleAdminsAddedSuccessScreen')),
    navigationOptions: () => header(t('invite-sent', { defaultValue: 'Invite Sent' })),
  },
  [prepublishedCircleAdminsRouteName]: {
    screen: lazyScreen(() => import('./admin/admins/PrepublishedCircleAdminsScreen')),
    navigationOptions: () => header(t('Add Circle Admins')),
  },
} satisfies RouteMap;

/**
 * Kept in a map of its own, separate from the terms below, although the terms screen can lead on
 * to the payments provider.
 */
export const OnboardWithStripeRouteMap = {
  [onboardWithStripeRouteName]: {
    screen: lazyScreen(() => import('./admin/payments/OnboardWithStripeScreen')),
    navigationOptions: () => header(t('connect-with-stripe', { defaultValue: 'Connect with Stripe' })),
  },
} satisfies RouteMap;

export const CircleConditionsRouteMap = {
  [circleConditionsRouteName]: {
    screen: lazyScreen(() => import('./admin/payments/CircleConditionsScreen')),
    navigationOptions: () => header(t('Subscription Circle Terms')),
  },
} satisfies RouteMap;

/**
 * Shares its title and cancel header with the requirements screen, so both read as steps of
 * creating a circle.
 */
export const CreateCircleSubscriptionOptionRouteMap = {
  [circleSubscriptionOptionRouteName]: {
    screen: lazyScreen(() => import('./admin/payments/CreateCircleSubscriptionOptionScreen')),
    navigationOptions: (screen) => cancelHeader(screen, t('Create a Circle'), 'cancelButton'),
  },
} satisfies RouteMap;

/**
 * A function, so the titles are translated when a header is built. The record type demands a title
 * for each kind of list.
 */
const listTitles = (): Record<CircleListType, string> => ({
  featured: t('Featured Circles'),
  public: t('Search Public Circles'),
  user: t('My Circles'),
  recommended: t('Recommended Circles'),
});

export const CirclesListStackMap = {
  [circleListRouteName]: {
    screen: lazyScreen(() => import('./lists/CirclesListScreen')),
    // If the screen was opened without parameters, `header` receives undefined and falls back to
    // its empty title.
    navigationOptions: ({ route: { params } }) => header(params?.circleListType && listTitles()[params.circleListType]),
  },
} satisfies RouteMap;

/**
 * Includes the map of the lists, so a navigator that registers the dashboard can open a list from
 * it without adding that map separately.
 */
export const CirclesDashboardRouteMap = {
  [dashboardRouteName]: {
    screen: lazyScreen(() => import('./lists/dashboard/CirclesDashboardScreen')),
    navigationOptions: () => header(t('Circles')),
  },
  ...CirclesListStackMap,
} satisfies RouteMap;

export const CircleCoachingRouteMap = {
  [circleCoachingRouteName]: {
    screen: lazyScreen(() => import('./coaching/CircleCoachingScreen')),
    navigationOptions: circleCoachingScreenNavigationOptions,
  },
} satisfies RouteMap;

/**
 * The key and the default text are the same word, so the title reads "Challenges" even without a
 * translation.
 */
export const ChallengesScreenRouteMap = {
  [challengesRouteName]: {
    screen: lazyScreen(() => import('./challenges/ChallengesScreen')),
    navigationOptions: () => header(t('Challenges', { defaultValue: 'Challenges' })),
  },
} satisfies RouteMap;

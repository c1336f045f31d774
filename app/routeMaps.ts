/*
 * Assigns screens and header options to route names, in one map for each group of routes. Screens
 * imported at the top load with this module, while those in `lazyScreen` have a dynamic import of
 * their own. `satisfies` checks each map but keeps its exact route names in the type.
 */
import { enrollmentRouteName } from '@/auth/routes';
import { lazyScreen, type RouteMap } from '@/common/navigation';
import { t } from '@/core/i18n';
import { whatIsThisRouteName } from './routes';
import { HomeScreen } from './screens/home/HomeScreen';
import { AccountSelection } from './screens/settings/AccountSelection';
import { ProfileScreen } from './screens/settings/ProfileScreen';
import { SettingsScreen } from './screens/settings/SettingsScreen';
import { whatIsThisNavigationOptions } from './social/whatIsThisOptions';

/**
 * `Profile` is also in the settings map, where it has a title.
 */
export const HomeRouteMap = {
  Home: { screen: HomeScreen },
  Profile: { screen: ProfileScreen },
} satisfies RouteMap;

export const NotificationsRouteMap = {
  Notifications: { screen: lazyScreen(() => import('./notifications/NotificationsScreen')) },
} satisfies RouteMap;

export const SettingsRouteMap = {
  Settings: { screen: SettingsScreen },
  Profile: {
    screen: ProfileScreen,
    // As a function, it translates the title when the options are requested, not when the module
    // loads.
    navigationOptions: () => ({ title: t('Profile') }),
  },
  AccountSelection: {
    screen: AccountSelection,
    navigationOptions: () => ({ title: t('Account') }),
  },
} satisfies RouteMap;

export const EnrollmentRouteMap = {
  [enrollmentRouteName]: { screen: lazyScreen(() => import('./screens/enrollment/EnrollmentScreen')) },
} satisfies RouteMap;

export const WhatIsThisScreenRouteMap = {
  [whatIsThisRouteName]: {
    screen: lazyScreen(() => import('./social/WhatIsThisScreen')),
    navigationOptions: whatIsThisNavigationOptions,
  },
} satisfies RouteMap;

/*
 * Lists samples of the app's main screens, each under a readable name. An entry joins the route
 * maps in which its screen is registered, the route with its parameters, and in most cases the
 * header options. `satisfies` checks the shape but keeps the exact names in the exported type.
 */
import { enrollmentRoute } from '@/auth/routes';
import { defaultNavOptions, type ScreenSamples } from '@/common/navigation';
import { defaultBrandConfig } from './branding';
import {
  EnrollmentRouteMap,
  HomeRouteMap,
  NotificationsRouteMap,
  SettingsRouteMap,
  WhatIsThisScreenRouteMap,
} from './routeMaps';
import { whatIsThisScreenRoute } from './routes';

const noHeader = { headerShown: false };
/**
 * `defaultNavOptions` returns a function, hence the second call. It runs once, with an empty
 * title, and both entries that use the result share it.
 */
const brandHeader = defaultNavOptions('', defaultBrandConfig.brand)();
const invitation = {
  id: 'sample',
  email: 'maya.lindqvist@example.org',
  account: 'harbor',
  accountName: 'Harbor Sleep Lab',
};

export default {
  Home: { routeMaps: [HomeRouteMap], route: ['Home'], screenOptions: noHeader },
  Notifications: { routeMaps: [NotificationsRouteMap], route: ['Notifications'], screenOptions: noHeader },
  Settings: { routeMaps: [SettingsRouteMap], route: ['Settings'], screenOptions: noHeader },
  Profile: { routeMaps: [SettingsRouteMap], route: ['Profile'], screenOptions: brandHeader },
  'Account selection': { routeMaps: [SettingsRouteMap], route: ['AccountSelection'], screenOptions: brandHeader },
  Enrollment: {
    routeMaps: [EnrollmentRouteMap],
    route: enrollmentRoute({ pendingInvitation: invitation }),
    screenOptions: noHeader,
  },
  'What is this': {
    routeMaps: [WhatIsThisScreenRouteMap],
    route: whatIsThisScreenRoute({
      topic: 'Challenges',
      explanation: 'In a challenge the members of a circle work towards one goal for a few weeks.',
    }),
  },
} satisfies ScreenSamples;

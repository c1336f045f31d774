/*
 * Gives sample screens for the app's own routes: the home, notification and settings screens,
 * enrollment, a survey, a document and an explanation. Each entry joins a route with the maps that
 * its stack must register, and some add the header options that the app's navigators would
 * otherwise supply. The data is fixed, so nothing here depends on a signed-in user's brand or
 * invitations.
 */
import { RequireConsentRouteMap } from '@/auth/routeMaps';
import { enrollmentRoute } from '@/auth/routes';
import { defaultNavOptions, type ScreenSamples } from '@/common/navigation';
import { settings } from '@/core/config';
import { surveyScreenRoute } from '@/marketplace/routes';
import { documentViewRoute } from '@/social/routes';
import { defaultBrandConfig } from './branding';
import {
  DocumentViewRouteMap,
  EnrollmentRouteMap,
  HomeRouteMap,
  NotificationsRouteMap,
  SettingsRouteMap,
  SurveyScreenRouteMap,
  WhatIsThisScreenRouteMap,
} from './routeMaps';
import { whatIsThisScreenRoute } from './routes';

const noHeader = { headerShown: false };
/**
 * `defaultNavOptions` returns a function, hence the second call. This runs once while the module
 * loads, with the built-in brand, so a brand from the app's configuration does not change this
 * header.
 */
const brandHeader = defaultNavOptions('', defaultBrandConfig.brand)();
const invitation = {
  id: 'sample',
  email: 'maya.lindqvist@example.org',
  account: 'harbor',
  accountName: 'Harbor Sleep Lab',
};

/**
 * A plain route is a list of arguments: `['Home']` is spread into `navigation.navigate('Home')`.
 * Entries without `screenOptions` get the stack's defaults.
 */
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
  Survey: {
    routeMaps: [SurveyScreenRouteMap, RequireConsentRouteMap],
    route: surveyScreenRoute({
      questionnaire: 'response-weekly',
      surveyName: 'Weekly Check-in',
      account: 'lakeside',
      projectId: '3f8a6c1d-90b2-4e57-a1c4-7d2e5b9f6a01',
    }),
  },
  Document: {
    routeMaps: [DocumentViewRouteMap],
    route: documentViewRoute({ documentURL: settings.urls.privacy, fileName: 'Privacy Policy' }),
  },
  'What is this': {
    routeMaps: [WhatIsThisScreenRouteMap],
    route: whatIsThisScreenRoute({
      topic: 'Challenges',
      explanation: 'In a challenge the members of a circle work towards one goal for a few weeks.',
    }),
  },
} satisfies ScreenSamples;

/*
 * Lists sample screens for setting up and managing circles. They share one set of route maps, so a
 * sample can move on to the screens that follow it, such as from the dashboard to a circle's
 * details.
 */
import { CirclesDashboardRouteMap } from '@/circles/routeMaps';
import {
  circleAdminsRoute,
  circlesDashboardRoute,
  createCircleSubscriptionOptionRoute,
  createOrEditCircleRoute,
} from '@/circles/routes';
import type { ScreenSamples } from '@/common/navigation';
import { overrideFeature } from '@/core/features';
import { CircleDetailsRouteMap } from '@/social/routeMaps';
import { CreateCircleSubscriptionOptionCircleStackMap } from './circleStackMaps';

const routeMaps = [CirclesDashboardRouteMap, CircleDetailsRouteMap, CreateCircleSubscriptionOptionCircleStackMap];

export default {
  'From the dashboard': { routeMaps, route: circlesDashboardRoute() },
  'Free or paid': {
    routeMaps,
    // A function instead of a ready route, because the feature has to be switched on, and awaited,
    // before the screen opens.
    async route() {
      // The app switches paid circles off at every start, and a fee would then be ignored.
      await overrideFeature('subscriptionCircles', true);
      return createCircleSubscriptionOptionRoute({});
    },
  },
  'Create a circle': { routeMaps, route: createOrEditCircleRoute({}) },
  'Edit a circle': { routeMaps, route: createOrEditCircleRoute({ circleId: 'circle-early' }) },
  'Invite an admin': {
    routeMaps,
    route: circleAdminsRoute({ onSavePressed: async () => true, hasSubscription: true, hasRestrictions: true }),
  },
} satisfies ScreenSamples;

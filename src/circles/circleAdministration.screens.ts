/*
 * Gives sample screens for choosing a circle's type and for creating or editing one, all sharing
 * the same route maps.
 */
import { CirclesDashboardRouteMap } from '@/circles/routeMaps';
import { createCircleSubscriptionOptionRoute, createOrEditCircleRoute } from '@/circles/routes';
import type { ScreenSamples } from '@/common/navigation';
import { CreateCircleSubscriptionOptionCircleStackMap } from './circleStackMaps';

const routeMaps = [CirclesDashboardRouteMap, CreateCircleSubscriptionOptionCircleStackMap];

/**
 * Creating and editing use the same route; only the presence of `circleId` tells them apart.
 */
export default {
  'Free or paid': { routeMaps, route: createCircleSubscriptionOptionRoute({}) },
  'Create a circle': { routeMaps, route: createOrEditCircleRoute({}) },
  'Edit a circle': { routeMaps, route: createOrEditCircleRoute({ circleId: 'circle-early' }) },
} satisfies ScreenSamples;

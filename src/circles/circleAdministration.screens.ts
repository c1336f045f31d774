import { CirclesDashboardRouteMap } from '@/circles/routeMaps';
import { createOrEditCircleRoute } from '@/circles/routes';
import type { ScreenSamples } from '@/common/navigation';
import { CreateOrEditCircleStackMap } from './circleStackMaps';

const routeMaps = [CirclesDashboardRouteMap, CreateOrEditCircleStackMap];

export default {
  'Create a circle': { routeMaps, route: createOrEditCircleRoute({}) },
  'Edit a circle': { routeMaps, route: createOrEditCircleRoute({ circleId: 'circle-early' }) },
} satisfies ScreenSamples;

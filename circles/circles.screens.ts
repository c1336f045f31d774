import type { ScreenSamples } from '@/common/navigation';
import { CircleAboutPreviewRouteMap, CirclesListStackMap } from './routeMaps';
import { circleAboutRouteName, circlesListRoute } from './routes';

const routeMaps = [CirclesListStackMap, CircleAboutPreviewRouteMap];

export default {
  About: { routeMaps, route: [circleAboutRouteName, { circleId: 'circle-habits', circleName: 'Everyday Habits' }] },
  'Featured circles': { routeMaps, route: circlesListRoute({ circleListType: 'featured' }) },
  Search: { routeMaps, route: circlesListRoute({ circleListType: 'public', autoFocus: true }) },
  'My circles': { routeMaps, route: circlesListRoute({ circleListType: 'user' }) },
  'Recommended circles': { routeMaps, route: circlesListRoute({ circleListType: 'recommended' }) },
} satisfies ScreenSamples;

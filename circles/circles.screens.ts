import type { ScreenSamples } from '@/common/navigation';
import { ChallengesScreenRouteMap, CircleAboutPreviewRouteMap, CirclesListStackMap } from './routeMaps';
import { challengesScreenRoute, circleAboutRouteName, circlesListRoute } from './routes';

const routeMaps = [CirclesListStackMap, CircleAboutPreviewRouteMap];

export default {
  About: { routeMaps, route: [circleAboutRouteName, { circleId: 'circle-habits', circleName: 'Everyday Habits' }] },
  Challenges: { routeMaps: [ChallengesScreenRouteMap], route: challengesScreenRoute() },
  'Featured circles': { routeMaps, route: circlesListRoute({ circleListType: 'featured' }) },
  Search: { routeMaps, route: circlesListRoute({ circleListType: 'public', autoFocus: true }) },
  'My circles': { routeMaps, route: circlesListRoute({ circleListType: 'user' }) },
  'Recommended circles': { routeMaps, route: circlesListRoute({ circleListType: 'recommended' }) },
} satisfies ScreenSamples;

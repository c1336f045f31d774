import type { ScreenSamples } from '@/common/navigation';
import { expertAccounts } from '@/core/config';
import { CircleAboutPreviewRouteMap, CircleCoachingRouteMap, CirclesListStackMap } from './routeMaps';
import { circleAboutRouteName, circleCoachingRoute, circlesListRoute } from './routes';

const routeMaps = [CirclesListStackMap, CircleAboutPreviewRouteMap];

export default {
  About: { routeMaps, route: [circleAboutRouteName, { circleId: 'circle-habits', circleName: 'Everyday Habits' }] },
  Coaching: {
    routeMaps: [CircleCoachingRouteMap],
    route: circleCoachingRoute({
      circle: {
        owner: { userId: 'priya', profile: { picture: '/pictures/people/priya' } },
        tovrikConfig: { account: expertAccounts.nutrition, expertId: 'expert-priya' },
      },
    }),
  },
  'Featured circles': { routeMaps, route: circlesListRoute({ circleListType: 'featured' }) },
  Search: { routeMaps, route: circlesListRoute({ circleListType: 'public', autoFocus: true }) },
  'My circles': { routeMaps, route: circlesListRoute({ circleListType: 'user' }) },
  'Recommended circles': { routeMaps, route: circlesListRoute({ circleListType: 'recommended' }) },
} satisfies ScreenSamples;

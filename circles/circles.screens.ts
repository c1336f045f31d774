import type { ScreenSamples } from '@/common/navigation';
import { expertAccounts } from '@/core/config';
import {
  CircleAboutPreviewRouteMap,
  CircleAboutStackMap,
  CircleCoachingRouteMap,
  CircleDescriptionRouteMap,
  CircleSubscriptionFeeRouteMap,
  CirclesListStackMap,
} from './routeMaps';
import {
  circleCoachingRoute,
  circleDescriptionRoute,
  circleSubscriptionFeeRoute,
  circlesAboutRoute,
  circlesListRoute,
} from './routes';

const routeMaps = [CirclesListStackMap, CircleAboutPreviewRouteMap];

const everydayHabits = { circleId: 'circle-habits', circleName: 'Everyday Habits' };

export default {
  About: { routeMaps, route: circlesAboutRoute(everydayHabits) },
  'About, in full': { routeMaps: [CircleAboutStackMap], route: circlesAboutRoute(everydayHabits) },
  Description: {
    routeMaps: [CircleDescriptionRouteMap],
    route: circleDescriptionRoute({ description: 'Recipes and small wins.', onSave() {} }),
  },
  'Monthly fee': {
    routeMaps: [CircleSubscriptionFeeRouteMap],
    route: circleSubscriptionFeeRoute({ onSave() {} }),
  },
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

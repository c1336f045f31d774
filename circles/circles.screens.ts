import { FieldSelectRouteMap } from '@/common/fields';
import type { ScreenSamples } from '@/common/navigation';
import { expertAccounts } from '@/core/config';
import { defaultValues } from './model/forumSettings';
import {
  CircleAboutPreviewRouteMap,
  CircleAboutStackMap,
  CircleCoachingRouteMap,
  CircleDescriptionRouteMap,
  CircleSettingsRouteMap,
  CircleSubscriptionFeeRouteMap,
  CirclesListStackMap,
  RestrictedCircleConditionsRouteMap,
} from './routeMaps';
import {
  circleCoachingRoute,
  circleDescriptionRoute,
  circleSettingsRoute,
  circleSubscriptionFeeRoute,
  circlesAboutRoute,
  circlesListRoute,
  restrictedCircleConditionsRoute,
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
  Settings: {
    routeMaps: [CircleSettingsRouteMap, FieldSelectRouteMap],
    route: circleSettingsRoute({ initState: defaultValues, setState() {} }),
  },
  Requirements: {
    routeMaps: [RestrictedCircleConditionsRouteMap, FieldSelectRouteMap],
    route: restrictedCircleConditionsRoute({
      currentValues: {
        AgeRange: { min: 18 },
        WeightRange: { min: 60, max: 90, unit: 'kg' },
        DietaryPattern: ['vegan', 'mostly_plants'],
      },
      showWarningMessage: false,
      onSave() {},
    }),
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

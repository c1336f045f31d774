import { lazyScreen, type RouteMap } from '@/common/navigation';
import { guideNavigationOptions } from './guide/guideOptions';
import { onboardingGuideRouteName } from './routes';

export const OnboardingGuideRouteMap = {
  [onboardingGuideRouteName]: {
    screen: lazyScreen(() => import('./guide/OnboardingGuideScreen')),
    navigationOptions: guideNavigationOptions,
  },
} satisfies RouteMap;

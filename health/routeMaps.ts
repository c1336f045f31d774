import { lazyScreen, type RouteMap } from '@/common/navigation';
import { navigationOptions } from './fullscreen-image/navigationOptions';
import { profileImageRouteName } from './routes';

export const ZoomableFullscreenImageRouteMap = {
  [profileImageRouteName]: {
    screen: lazyScreen(() => import('./fullscreen-image/ZoomableFullscreenImageScreen')),
    navigationOptions,
  },
} satisfies RouteMap;

import { lazyScreen, type RouteMap } from '@/common/navigation';
import { FieldNavigationOptions } from './FieldNavigationOptions';
import { fieldSelectRouteName } from './routes';

export const FieldSelectRouteMap = {
  [fieldSelectRouteName]: {
    screen: lazyScreen(() => import('./FieldSelectScreen')),
    navigationOptions: FieldNavigationOptions,
  },
} satisfies RouteMap;

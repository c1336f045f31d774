/*
 * Connects the select editor's route name with its header and its screen, whose module is loaded
 * by a dynamic import.
 */
import { lazyScreen, type RouteMap } from '@/common/navigation';
import { FieldNavigationOptions } from './FieldNavigationOptions';
import { FieldModalRoute } from './routes';

export const FieldSelectRouteMap = {
  [FieldModalRoute.Select]: {
    screen: lazyScreen(() => import('./FieldSelectScreen')),
    navigationOptions: FieldNavigationOptions,
  },
} satisfies RouteMap;

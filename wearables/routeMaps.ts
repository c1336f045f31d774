/*
 * Maps the route to its screen, which is imported on demand, with a title translated when
 * requested.
 */
import { lazyScreen, type RouteMap } from '@/common/navigation';
import { t } from '@/core/i18n';
import { syncDataRouteName } from './routes';

export const WearablesRouteMap = {
  [syncDataRouteName]: {
    screen: lazyScreen(() => import('./sync-data/SyncDataScreen')),
    navigationOptions: () => ({ title: t('Sync Data') }),
  },
} satisfies RouteMap;

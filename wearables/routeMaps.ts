import { lazyScreen, type RouteMap } from '@/common/navigation';
import { t } from '@/core/i18n';
import { syncDataRouteName } from './routes';

export const WearablesRouteMap = {
  [syncDataRouteName]: {
    screen: lazyScreen(() => import('./sync-data/SyncDataScreen')),
    navigationOptions: () => ({ title: t('cecf5a648830294a9e56aa8b81379ba3', { defaultValue: 'Sync Data' }) }),
  },
} satisfies RouteMap;

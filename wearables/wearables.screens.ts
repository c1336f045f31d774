import type { ScreenSamples } from '@/common/navigation';
import { WearablesRouteMap } from './routeMaps';
import { syncDataRoute } from './routes';

export default {
  'Sync data': { routeMaps: [WearablesRouteMap], route: syncDataRoute() },
} satisfies ScreenSamples;

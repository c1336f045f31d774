import type { ScreenSamples } from '@/common/navigation';
import { WearablesRouteMap } from './routeMaps';
import { wearablesRoute } from './routes';

export default {
  'Sync data': { routeMaps: [WearablesRouteMap], route: wearablesRoute() },
} satisfies ScreenSamples;

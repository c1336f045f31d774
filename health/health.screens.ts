import type { ScreenSamples } from '@/common/navigation';
import { scene } from '@/common/social-ui/kitSamples';
import { ZoomableFullscreenImageRouteMap } from './routeMaps';
import { zoomableFullscreenImageRoute } from './routes';

export default {
  'Full-screen image': {
    routeMaps: [ZoomableFullscreenImageRouteMap],
    route: zoomableFullscreenImageRoute({ source: { uri: scene }, authorName: 'Maya Lindqvist' }),
  },
} satisfies ScreenSamples;

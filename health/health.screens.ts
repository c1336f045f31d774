/*
 * Lists the sample screens of health, each with a route to open and the route maps to open it
 * with; `satisfies` checks their shape without widening the type.
 */
import type { ScreenSamples } from '@/common/navigation';
import { scene } from '@/common/social-ui/kitSamples';
import { EditProfileRouteMap, ZoomableFullscreenImageRouteMap } from './routeMaps';
import { editProfileRoute, zoomableFullscreenImageRoute } from './routes';

export default {
  'Edit profile': { routeMaps: [EditProfileRouteMap, ZoomableFullscreenImageRouteMap], route: editProfileRoute() },
  'Full-screen image': {
    routeMaps: [ZoomableFullscreenImageRouteMap],
    route: zoomableFullscreenImageRoute({ source: { uri: scene }, authorName: 'Maya Lindqvist' }),
  },
} satisfies ScreenSamples;

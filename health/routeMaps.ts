/*
 * Ties two route names to their screens and navigation options. Each screen module sits behind a
 * dynamic import, so loading these maps doesn't evaluate the screen; that waits until `lazyScreen`
 * calls its loader.
 */
import { lazyScreen, type RouteMap } from '@/common/navigation';
import { navigationOptions } from './fullscreen-image/navigationOptions';
import { navigationOptions as editProfileOptions } from './profile/navigationOptions';
import { editProfileRouteName, profileImageRouteName } from './routes';

export const EditProfileRouteMap = {
  [editProfileRouteName]: {
    screen: lazyScreen(() => import('./profile/EditProfileScreen')),
    navigationOptions: editProfileOptions,
  },
} satisfies RouteMap;

export const ZoomableFullscreenImageRouteMap = {
  [profileImageRouteName]: {
    screen: lazyScreen(() => import('./fullscreen-image/ZoomableFullscreenImageScreen')),
    navigationOptions,
  },
} satisfies RouteMap;

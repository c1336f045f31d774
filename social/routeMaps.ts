import { lazyScreen, type RouteMap } from '@/common/navigation';
import { createPostScreenNavigationOptions } from './composer/createPostOptions';
import { createPostRouteName } from './routes';

export const CreatePostRouteMap = {
  [createPostRouteName]: {
    screen: lazyScreen(() => import('./composer/CreatePostScreen')),
    navigationOptions: createPostScreenNavigationOptions,
  },
} satisfies RouteMap;

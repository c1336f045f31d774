/*
 * Maps route names to screens and their header options, in separate maps so that a navigator can
 * take just the ones it needs. Each screen sits behind a dynamic `import()`, so its module loads
 * only once that function is called. The options are imported directly, so they are available
 * without the screen's module. `satisfies` checks each map against `RouteMap` but keeps its exact
 * keys in the type.
 */
import { type CircleDetailsParams, circleDetailsRouteName } from '@/circles/routes';
import { defaultHeaderOptions } from '@/common/headers';
import { lazyScreen, type RouteMap, type ScreenProps } from '@/common/navigation';
import { documentViewNavigationOptions } from './attachments/documentViewOptions';
import { createPostScreenNavigationOptions } from './composer/createPostOptions';
import { postDetailsNavigationOptions } from './details/postDetailsOptions';
import { createPostRouteName, documentViewRouteName, postDetailsRouteName, privateMessageRouteName } from './routes';

export const CreatePostRouteMap = {
  [createPostRouteName]: {
    screen: lazyScreen(() => import('./composer/CreatePostScreen')),
    navigationOptions: createPostScreenNavigationOptions,
  },
} satisfies RouteMap;

/**
 * Shared by both circle maps below, which differ only in the screen they load.
 */
const circleDetails = {
  // Each circle has a screen of its own, because its header isn't right for another one.
  getId: ({ params }: { params?: Partial<CircleDetailsParams> }) => params?.circleId,
  // The title comes from the route's parameters, so it can show before the circle has loaded. It
  // is blank if the link carried no name.
  navigationOptions: ({ route }: ScreenProps<CircleDetailsParams>) => ({
    ...defaultHeaderOptions,
    headerShown: true,
    title: route.params?.circleName ?? '',
  }),
};

/**
 * Uses the same route name as `CircleDetailsRouteMap`. If both were spread into one object, the
 * later one would replace the other.
 */
export const HomeCircleDetailsRouteMap = {
  [circleDetailsRouteName]: {
    ...circleDetails,
    screen: lazyScreen(() => import('./circle/HomeCircleDetailsScreen')),
  },
} satisfies RouteMap;

/** For a stack in which a circle can also be left and edited. */
export const CircleDetailsRouteMap = {
  [circleDetailsRouteName]: {
    ...circleDetails,
    screen: lazyScreen(() => import('./circle/CircleDetailsHostScreen')),
  },
} satisfies RouteMap;

export const PostDetailsRouteMap = {
  [postDetailsRouteName]: {
    screen: lazyScreen(() => import('./details/PostDetailsScreen')),
    navigationOptions: postDetailsNavigationOptions,
  },
} satisfies RouteMap;

export const DocumentViewRouteMap = {
  [documentViewRouteName]: {
    screen: lazyScreen(() => import('./attachments/DocumentViewScreen')),
    navigationOptions: documentViewNavigationOptions,
  },
} satisfies RouteMap;

/** No navigator of this app has this screen. */
export const PrivateMessageRouteMap = {
  [privateMessageRouteName]: {
    screen: lazyScreen(() => import('./messages/PrivateMessageScreen')),
    // The title is set to an empty string because, without one, the navigator would normally show
    // the route name.
    navigationOptions: () => ({ ...defaultHeaderOptions, headerShown: true, title: '' }),
  },
} satisfies RouteMap;

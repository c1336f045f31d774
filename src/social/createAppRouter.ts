/*
 * Turns the requests of the social screens into actions on the navigation object of the calling
 * screen. Most entries push a route: they either name it with its params or spread the tuple that
 * a route helper returns. The exceptions open web addresses or a profile, and deleting a circle
 * pops back to the dashboard.
 */
import {
  type CircleListParams,
  circleAboutRouteName,
  circleCoachingRoute,
  circleDetailsRoute,
  circleListRouteName,
  circleSubscriptionOptionRouteName,
  circlesDashboardRoute,
  createOrEditCircleRouteName,
  getOnCircleCreated,
  type SocialRouter,
  subscribeToCircleRouteName,
} from '@/circles';
import { openProfileFrom, popToAction, pushAction, type RouteTuple, type ScreenNavigation } from '@/common/navigation';
import { openURL, openURLExternal } from '@/core/links';
import { editProfileRoute, zoomableFullscreenImageRoute } from '@/health/routes';
import { authSource, createPostRoute, documentViewRoute, postDetailsRoute, privateMessageRoute } from '@/social';
import { whatIsThisScreenRoute } from '@/src/routes';

/** The part of the `navigation` prop that the router needs. */
type Navigation = Pick<ScreenNavigation, 'dispatch' | 'getState' | 'getParent'>;

/** Implements navigation for the social screens. A route that this build doesn't register is ignored. */
export function createAppRouter(navigation: Navigation): SocialRouter {
  // A push gives every call a screen of its own, even for a route that is already on top. Opening
  // post 2 from post 1 leaves post 1 beneath it to go back to.
  const push = (...route: RouteTuple) => navigation.dispatch(pushAction(...route));
  // This can be missing, and routeToUser is then no function either, so callers have to allow for
  // that.
  const openProfile = openProfileFrom(navigation);
  // Returns a handler instead of navigating at once, because the three entries that use it differ
  // only in the type of list.
  const showCircles = (circleListType: CircleListParams['circleListType']) => () =>
    push(circleListRouteName, { circleListType, referrer: 'next-gen' });

  return {
    routeToCreatePost: (params) => push(...createPostRoute(params)),
    routeToCircleAbout: (params) => push(circleAboutRouteName, params),
    routeToCircleEdit: (params) =>
      push(createOrEditCircleRouteName, {
        ...params,
        // Set after the caller's params, so it replaces an onDeleteCircle among them. It returns
        // to the dashboard because a single step back could end on a screen of the deleted circle.
        onDeleteCircle: () => navigation.dispatch(popToAction(...circlesDashboardRoute())),
      }),
    routeToCreateCircle: () => push(createOrEditCircleRouteName, { onCircleCreated: getOnCircleCreated(navigation) }),
    routeToCreateCircleSubscriptionOption: () =>
      push(circleSubscriptionOptionRouteName, { onCircleCreated: getOnCircleCreated(navigation) }),
    routeToMyCircles: showCircles('user'),
    routeToSearchCircles: showCircles('public'),
    routeToCircleRecommendations: showCircles('recommended'),
    routeToPostDetails: (params) => push(...postDetailsRoute(params)),
    routeToCircleDetails: (params) => push(...circleDetailsRoute(params)),
    routeToPrivateMessage: (params) => push(...privateMessageRoute(params)),
    routeToUser:
      openProfile &&
      (({ user: { userId, profile } }) => openProfile(userId, { userName: profile?.displayName ?? undefined })),
    routeToEditProfile: (params) => push(...editProfileRoute(params)),
    routeToURL: openURL,
    routeToExternalURL: openURLExternal,
    // The address goes through authSource, which adds the authorization header for the app's own
    // API and not for other hosts.
    routeToZoomableFullscreenImage: ({ authorName, imageUrl }) =>
      push(...zoomableFullscreenImageRoute({ authorName, source: authSource(imageUrl) })),
    routeToSubscribeToCircle: (params) => push(subscribeToCircleRouteName, params),
    routeToWhatIsThis: (params) => push(...whatIsThisScreenRoute(params)),
    routeToCircleCoaching: (params) => push(...circleCoachingRoute(params)),
    routeToDocumentView: (params) => push(...documentViewRoute(params)),
  };
}

/*
 * Translates the routing calls of the social library into actions dispatched on the calling
 * screen's navigation object. Most entries push a route; a few first look at which routes the
 * navigators have. The entries for opening a person and for subscribing are settled when the
 * router is created and can be undefined, so callers have to check for them.
 */
import { whatIsThisScreenRoute } from '@/app/routes';
import { signedInRouteName } from '@/auth/routes';
import {
  type CircleListParams,
  circleAboutRouteName,
  circleCoachingRoute,
  circleDetailsRoute,
  circleListRouteName,
  circleSubscriptionOptionRouteName,
  circlesDashboardRoute,
  createOrEditCircleRouteName,
  dashboardRouteName,
  getOnCircleCreated,
  type SocialRouter,
  subscribeToCircleRouteName,
} from '@/circles';
import {
  hasRoute,
  jumpToAction,
  openProfileFrom,
  popToAction,
  pushAction,
  type RouteTuple,
  type ScreenNavigation,
} from '@/common/navigation';
import { openURL, openURLExternal } from '@/core/links';
import { editProfileRoute, zoomableFullscreenImageRoute } from '@/health/routes';
import { authSource, createPostRoute, documentViewRoute, postDetailsRoute, privateMessageRoute } from '@/social';

/** The part of the `navigation` prop that the router needs. */
type Navigation = Pick<ScreenNavigation, 'dispatch' | 'getState' | 'getParent'>;

/** Implements navigation for the social screens. A route that this build doesn't register is ignored. */
export function createAppRouter(navigation: Navigation): SocialRouter {
  // A push adds a screen even if the same route is already on top, so one post can open another
  // and going back returns to the first.
  const push = (...route: RouteTuple) => navigation.dispatch(pushAction(...route));
  const openProfile = openProfileFrom(navigation);
  // The outer call fixes the type of list while the router is being built; the function it returns
  // does the push when it is called.
  const showCircles = (circleListType: CircleListParams['circleListType']) => () =>
    push(circleListRouteName, { circleListType, referrer: 'next-gen' });

  return {
    routeToCreatePost: (params) => push(...createPostRoute(params)),
    routeToCircleAbout: (params) => push(circleAboutRouteName, params),
    routeToCircleEdit: (params) =>
      push(createOrEditCircleRouteName, {
        ...params,
        // The dashboard is looked up when the circle is deleted, not when the editor opens.
        // Popping back, to `Home` if there is no dashboard, avoids returning to the screens of a
        // circle that is gone.
        onDeleteCircle: () =>
          navigation.dispatch(
            hasRoute(navigation, dashboardRouteName) ? popToAction(...circlesDashboardRoute()) : popToAction('Home'),
          ),
      }),
    routeToCreateCircle: () => push(createOrEditCircleRouteName, { onCircleCreated: getOnCircleCreated(navigation) }),
    routeToCreateCircleSubscriptionOption: () =>
      push(circleSubscriptionOptionRouteName, { onCircleCreated: getOnCircleCreated(navigation) }),
    routeToMyCircles: showCircles('user'),
    routeToSearchCircles: showCircles('public'),
    routeToCircleRecommendations: showCircles('recommended'),
    routeToPostDetails: (params) => push(...postDetailsRoute(params)),
    // A `Circles` tab takes precedence. The plain push comes next and is limited to a calling
    // navigator that has the screen among its own `routeNames`.
    routeToCircleDetails(params) {
      const [screen] = circleDetailsRoute(params);
      // `initial: false` makes React Navigation keep the tab's initial screen beneath the circle,
      // so that going back leads there.
      const inTab = { screen, params, initial: false };
      if (hasRoute(navigation, 'Circles')) navigation.dispatch(jumpToAction('Circles', inTab));
      else if (navigation.getState().routeNames.includes(screen)) push(screen, params);
      // The circle's screen is in the home tab, which the calling modal screen covers.
      else navigation.dispatch(popToAction(signedInRouteName, { screen: 'HomeTab', params: inTab }));
    },
    routeToPrivateMessage: (params) => push(...privateMessageRoute(params)),
    routeToUser:
      openProfile &&
      (({ user: { userId, profile } }) => openProfile(userId, { userName: profile?.displayName ?? undefined })),
    routeToEditProfile: (params) => push(...editProfileRoute(params)),
    routeToURL: openURL,
    routeToExternalURL: openURLExternal,
    // The address becomes an image source here because images on the app's own server need auth
    // headers, which must not go to other hosts.
    routeToZoomableFullscreenImage: ({ authorName, imageUrl }) =>
      push(...zoomableFullscreenImageRoute({ authorName, source: authSource(imageUrl) })),
    routeToSubscribeToCircle: hasRoute(navigation, subscribeToCircleRouteName)
      ? (params) => push(subscribeToCircleRouteName, params)
      : undefined,
    routeToWhatIsThis: (params) => push(...whatIsThisScreenRoute(params)),
    routeToCircleCoaching: (params) => push(...circleCoachingRoute(params)),
    routeToDocumentView: (params) => push(...documentViewRoute(params)),
  };
}

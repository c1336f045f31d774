/*
 * Maps the marketplace's route names to their screens and header options. The screens are grouped
 * in several maps, so an app can register just the groups it has. Each screen is given as an
 * import function, so its module isn't loaded along with this one. `satisfies` checks a map's
 * shape while keeping its exact route names in the type.
 */
import { lazyScreen, type RouteMap, type ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import { getWebViewHeader } from './applets/webViewHeader';
import { guideNavigationOptions } from './guide/guideOptions';
import { contentTitle } from './learning/contentTitle';
import {
  appTileRouteName,
  educationalVideoRouteName,
  educationContentRouteName,
  learnRouteName,
  onboardingGuideRouteName,
  supportRouteName,
  surveyRouteName,
  type TodayParams,
  todayScreenRouteName,
  todayTileRouteName,
  videoDetailsRouteName,
} from './routes';
import { surveyNavigationOptions } from './survey/surveyOptions';
import { educationalVideoOptions, videoDetailsOptions } from './video/videoOptions';

/**
 * The swipe back is on unless the web page has blocked leaving: missing params or an unset flag
 * give true. The gesture setting comes after the spread and so wins over one from the web view
 * header.
 */
const todayOptions = (props: ScreenProps<TodayParams>) => ({
  ...getWebViewHeader(props),
  gestureEnabled: !props.route.params?.blockBackNavigation,
});

/** The screens behind the Today, app and support tiles. */
export const TileRouteMap = {
  [appTileRouteName]: {
    screen: lazyScreen(() => import('./app-tile/AppTileWebViewScreen')),
    // Falls back to an empty title when the route was opened without a tile.
    navigationOptions: ({ route }) => ({ title: route.params?.appTile?.title ?? '' }),
  },
  [todayTileRouteName]: { screen: lazyScreen(() => import('./today/TodayScreen')), navigationOptions: todayOptions },
  [supportRouteName]: { screen: lazyScreen(() => import('./support/SupportChatbotScreen')) },
} satisfies RouteMap;

/**
 * Uses the same options as the Today tile but another component, under a route name of its own, so
 * both can be registered together.
 */
export const TodayScreenRouteMap = {
  [todayScreenRouteName]: {
    screen: lazyScreen(() => import('./today/TodayAppletView')),
    navigationOptions: todayOptions,
  },
} satisfies RouteMap;

export const SurveyScreenRouteMap = {
  [surveyRouteName]: {
    screen: lazyScreen(() => import('./survey/SurveyScreen')),
    navigationOptions: surveyNavigationOptions,
  },
} satisfies RouteMap;

/**
 * Holds the library and its article or video content. The partner video's details aren't included,
 * so an app that opens them from the library must also register
 * `LesMillsVideoDetailsScreenRouteMap`, as the tests do.
 */
export const LearningRouteMap = {
  [learnRouteName]: {
    screen: lazyScreen(() => import('./learning/LearningLibraryScreen')),
    // As a function, this translates the title when the options are evaluated, not when the module
    // loads.
    navigationOptions: () => ({ title: t('Learn') }),
  },
  [educationContentRouteName]: {
    screen: lazyScreen(() => import('./learning/EducationContentScreen')),
    initialParams: { type: 'article' },
    // The initial params supply 'article' when a caller gives no type, so the title then follows
    // the article case. The check skips `contentTitle` if there is still no type.
    navigationOptions: ({ route }) => ({ title: route.params?.type && contentTitle(route.params.type) }),
  },
} satisfies RouteMap;

export const EducationalVideoScreenRouteMap = {
  [educationalVideoRouteName]: {
    screen: lazyScreen(() => import('./video/EducationalVideoScreen')),
    navigationOptions: educationalVideoOptions,
  },
} satisfies RouteMap;

/**
 * The key must be the name that `lesMillsVideoDetailsScreenRoute` pushes, since
 * `redirectToVideoDetailsPage` reaches the screen through it.
 */
export const LesMillsVideoDetailsScreenRouteMap = {
  [videoDetailsRouteName]: {
    screen: lazyScreen(() => import('./partner-videos/LesMillsVideosDetails')),
    navigationOptions: videoDetailsOptions,
  },
} satisfies RouteMap;

export const OnboardingGuideRouteMap = {
  [onboardingGuideRouteName]: {
    screen: lazyScreen(() => import('./guide/OnboardingGuideScreen')),
    navigationOptions: guideNavigationOptions,
  },
} satisfies RouteMap;

/*
 * Lists sample screens of the marketplace by name. Each entry joins the route maps that a
 * navigator needs with the route to open first, built by the same helpers that the app navigates
 * with. Most entries spread a shared stack, while the survey and the onboarding guide bring their
 * own route maps.
 */
import { RequireConsentRouteMap } from '@/auth/routeMaps';
import { defaultHeaderOptions } from '@/common/headers';
import type { ScreenSamples } from '@/common/navigation';
import { APIConfig } from '@/core/config';
import { sampleVideo } from './partner-videos/sampleVideo';
import {
  EducationalVideoScreenRouteMap,
  LearningRouteMap,
  LesMillsVideoDetailsScreenRouteMap,
  OnboardingGuideRouteMap,
  SurveyScreenRouteMap,
  TileRouteMap,
  TodayScreenRouteMap,
} from './routeMaps';
import {
  appTileRoute,
  educationalVideoScreenRoute,
  educationContentRoute,
  learnRoute,
  lesMillsVideoDetailsScreenRoute,
  onboardingGuideRoute,
  supportRoute,
  surveyScreenRoute,
  todayScreenRoute,
  todayTileRoute,
} from './routes';

/**
 * Holds more routes than any one sample opens, so that a screen can go on to others, such as from
 * the library to the video player. The empty title is set after the default header options and so
 * wins over a title there.
 */
const stack = {
  routeMaps: [
    TileRouteMap,
    TodayScreenRouteMap,
    LearningRouteMap,
    EducationalVideoScreenRouteMap,
    LesMillsVideoDetailsScreenRouteMap,
  ],
  screenOptions: { ...defaultHeaderOptions, title: '' },
};

/**
 * The address is put together once, when the module loads, from the base URL configured at that
 * time.
 */
const appTile = { id: 'trails', title: 'Lakeside Trails', source: { url: `${APIConfig.appsBaseUrl}/tiles/trails` } };

/**
 * `satisfies` checks the entries against `ScreenSamples` but keeps their exact names in the
 * exported type. In the spread entries, `route` adds to the shared stack without changing it. The
 * survey also registers the consent routes, and gets none of the stack's header options.
 */
export default {
  Today: { ...stack, route: todayTileRoute({ app: 'HVTile' }) },
  'Today without the leave guard': { ...stack, route: todayScreenRoute({ activitySlug: 'wind-down' }) },
  Survey: {
    routeMaps: [SurveyScreenRouteMap, RequireConsentRouteMap],
    route: surveyScreenRoute({
      questionnaire: 'response-weekly',
      surveyName: 'Weekly Check-in',
      account: 'lakeside',
      projectId: '3f8a6c1d-90b2-4e57-a1c4-7d2e5b9f6a01',
    }),
  },
  'App tile': { ...stack, route: appTileRoute({ appTile }) },
  'Support chat': { ...stack, route: supportRoute() },
  'Learning library with coaching': { ...stack, route: learnRoute({}) },
  'All articles': { ...stack, route: educationContentRoute({ type: 'article' }) },
  'Educational video': {
    ...stack,
    route: educationalVideoScreenRoute({ youtubeVideoId: 'wind-down__', videoName: 'Wind down with us' }),
  },
  'Partner video': { ...stack, route: lesMillsVideoDetailsScreenRoute({ item: sampleVideo }) },
  'Onboarding guide': { routeMaps: [OnboardingGuideRouteMap], route: onboardingGuideRoute() },
} satisfies ScreenSamples;

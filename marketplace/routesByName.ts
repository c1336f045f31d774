import { useCallback } from 'react';
import { CircleDetailTabs } from '@/circles';
import { type CircleDetailsParams, circleDetailsRouteName } from '@/circles/routes';
import {
  profileRoute,
  profileRouteName,
  type RouteName,
  uncheckedPushAction,
  useScreenNavigation,
} from '@/common/navigation';
import { asBoolean, asString, objectOf, oneOf, type Reader } from '@/core/validation/untrustedData';
import { CirclePurpose } from '@/graphql/schemaTypes.generated';
import { editProfileRouteName } from '@/health/routes';
import {
  activityPillarRouteName,
  fastingPillarRouteName,
  mindfulPillarRouteName,
  nutritionPillarRouteName,
  sleepPillarRouteName,
} from '@/pillars/routes';
import { type PostDetailsParams, postDetailsRouteName } from '@/social/routes';
import {
  appletConfigurationRouteName,
  appletRouteName,
  type EducationalVideoParams,
  educationalVideoRouteName,
  marketplaceRouteName,
  organizationDetailsRouteName,
  ovraDataRouteName,
  programDetailsRouteName,
  resourceListRouteName,
  type SurveyParams,
  surveyRouteName,
  zrtMeRouteName,
} from './routes';

/** Unlike a `RouteTuple`, it has whatever parameters a web page sent. */
type LinkedRoute = readonly [name: RouteName, params: object];
type MakeRoute = (params?: object) => LinkedRoute;

const routeTo =
  (name: RouteName): MakeRoute =>
  (params = {}) => [name, params];

const byOwnName = (...names: RouteName[]) => names.map((name) => [name, routeTo(name)] as const);

/** Only the app itself sets this parameter. */
const notFromPages: Reader<never> = () => undefined;

// The type arguments demand a reader for each parameter, the optional ones included.
const surveyParams = objectOf<Required<SurveyParams>>({
  questionnaire: asString,
  surveyName: asString,
  account: asString,
  projectId: asString,
  onDidCompleteSurvey: notFromPages,
  disableDismiss: notFromPages,
});
const circleParams = objectOf<Required<CircleDetailsParams>>({
  circleId: asString,
  circleName: asString,
  circleDetailTab: oneOf(Object.values(CircleDetailTabs)),
  circlePurpose: oneOf(Object.values(CirclePurpose)),
  disableCircleMembersTab: asBoolean,
});
const postParams = objectOf<Required<PostDetailsParams>>({
  postId: asString,
  focusCommentWithId: asString,
  beginReply: asBoolean,
  comesFromCircleDetails: notFromPages,
  isComment: asBoolean,
});
const videoParams = objectOf<Required<EducationalVideoParams>>({ youtubeVideoId: asString, videoName: asString });

/**
 * Screens by the names that links and web pages use for them. These never change.
 * A page can send anything, so a screen that reads its params needs a reader here.
 */
const routes = new Map<string, MakeRoute>([
  ['marketplace/applet/AppletScreen', routeTo(appletRouteName)],
  ['marketplace/applet/AppletConfigurationScreen', routeTo(appletConfigurationRouteName)],
  ['marketplace/resourceList/ResourceListScreen', routeTo(resourceListRouteName)],
  ['marketplace/program/programDetailsScreen', routeTo(programDetailsRouteName)],
  ['marketplace/marketplace/MarketplaceScreen', () => [marketplaceRouteName, {}]],
  [surveyRouteName, (params) => [surveyRouteName, surveyParams(params) ?? {}]],
  [educationalVideoRouteName, (params) => [educationalVideoRouteName, videoParams(params) ?? {}]],
  [circleDetailsRouteName, (params) => [circleDetailsRouteName, circleParams(params) ?? {}]],
  [postDetailsRouteName, (params) => [postDetailsRouteName, postParams(params) ?? {}]],
  [profileRouteName, (params = {}) => profileRoute(params)],
  ...byOwnName(
    fastingPillarRouteName,
    sleepPillarRouteName,
    nutritionPillarRouteName,
    mindfulPillarRouteName,
    activityPillarRouteName,
    zrtMeRouteName,
    organizationDetailsRouteName,
    editProfileRouteName,
    ovraDataRouteName,
  ),
]);

export const getRouteByName = (name: string) => routes.get(name);

const tabRoutes = ['Home', 'Feed', 'Notifications', 'Learn', 'Profile'];

/** Pushes a route over the calling screen. For the first screen of a tab, it pops to the top of the stack first. */
export function useDeepLinkRouteHandler() {
  const navigation = useScreenNavigation();
  return useCallback(
    ([name, params]: LinkedRoute) => {
      if (tabRoutes.includes(name)) navigation.popToTop();
      navigation.dispatch(uncheckedPushAction(name, params));
    },
    [navigation],
  );
}

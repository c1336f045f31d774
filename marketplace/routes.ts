import type { AppTile } from '@/common/contexts';
import type { NoParams } from '@/common/navigation';
import type { LesMillsVideoFragment } from './partnerVideos.generated';

// Not every build of the app has all of these screens: ask `useHasRoute` before showing a control that opens one.

export const appletRouteName = 'Applet';
export const appletConfigurationRouteName = 'AppletConfiguration';
export const resourceListRouteName = 'ResourceList';
export const programDetailsRouteName = 'ProgramDetails';
export const marketplaceRouteName = 'Marketplace';

/** What a web view tells its screen's header and leave guard about the page's history. */
export type WebViewParams = { blockBackNavigation?: boolean; webViewRefGoBack?: () => void };

export type TodayParams = WebViewParams & {
  /** The app that the applet shows its tasks for. */
  app?: string;
  program?: string;
  activitySlug?: string;
  toLateActivitiesScreen?: string | boolean;
};
export const todayTileRouteName = 'tiles/Today';
export const todayTileRoute = (params: TodayParams) => [todayTileRouteName, params] as const;

/** The same applet without the leave guard, and without a refresh when the app returns to the foreground. */
export const todayScreenRouteName = 'tiles/Today2';
export const todayScreenRoute = (params: TodayParams = {}) => [todayScreenRouteName, params] as const;

export const appTileRouteName = 'tiles/AppTile';
export type AppTileParams = { appTile: AppTile };
export const appTileRoute = (params: AppTileParams) => [appTileRouteName, params] as const;

export const supportRouteName = 'tiles/Support';
export const supportRoute = () => [supportRouteName] as const;

export const learnRouteName = 'Learn';
export type LearnParams = {
  /** Opens this item as soon as the lists have loaded. */
  selectedEducationContentId?: string;
  disableGroupCoaching?: boolean;
};
export const learnRoute = (params: LearnParams) => [learnRouteName, params] as const;

/** For an app in which "Learn" is a navigator, with the library as one of its screens. */
export const learningLibraryRouteName = 'contentLibrary';
export const learningLibraryRoute = (params: LearnParams) =>
  [learnRouteName, { screen: learningLibraryRouteName, params }] as const;

export const educationContentRouteName = 'educationContent';
export type EducationContentParams = { type: 'article' | 'video' };
export const educationContentRoute = (params: EducationContentParams) => [educationContentRouteName, params] as const;

export const lesMillsContentRouteName = 'lesMillsContent';
export type LesMillsContentParams = { userHasAccess: boolean; availableTags?: readonly string[]; selectedTag?: string };
export const lesMillsContentRoute = (params: LesMillsContentParams) => [lesMillsContentRouteName, params] as const;

export const videoDetailsRouteName = 'lesMillsVideoDetails';
export type VideoDetailsParams = { item: LesMillsVideoFragment };
export const lesMillsVideoDetailsScreenRoute = (params: VideoDetailsParams) => [videoDetailsRouteName, params] as const;

export const expertAccessRouteName = 'experts/ExpertAccessScreen';
export const expertAccessRoute = (params: object = {}) => [expertAccessRouteName, params] as const;

export const personalizedAdviceRouteName = 'experts/PersonalizedAdviceScreen';
export const personalizedAdviceRoute = (params: object = {}) => [personalizedAdviceRouteName, params] as const;

export const groupSessionsRouteName = 'experts/GroupSessionsScreen';
export const groupSessionsRoute = (params: object = {}) => [groupSessionsRouteName, params] as const;

export const surveyRouteName = 'tiles/Today/Survey';
export type SurveyParams = {
  /** The ID of the questionnaire response for this assignment. */
  questionnaire: string;
  surveyName: string;
  account: string;
  projectId: string;
  onDidCompleteSurvey?: () => void;
  /** Set while the survey's page doesn't allow the user to leave. */
  disableDismiss?: boolean;
};
export const surveyScreenRoute = (params: SurveyParams) => [surveyRouteName, params] as const;

export const educationalVideoRouteName = 'educationalVideoScreen';
export type EducationalVideoParams = { youtubeVideoId: string; videoName: string };
export const educationalVideoScreenRoute = (params: EducationalVideoParams) =>
  [educationalVideoRouteName, params] as const;

export const zrtMeRouteName = 'zrt-me';
export const zrtMeScreenRoute = (params: object) => [zrtMeRouteName, params] as const;

export const organizationDetailsRouteName = 'tiles/OrganizationDetails';
export const organizationDetailsScreenRoute = (params: object) => [organizationDetailsRouteName, params] as const;

export const ovraDataRouteName = '/solvane/ovraDataScreen';
export const ovraDataScreenRoute = (params: object) => [ovraDataRouteName, params] as const;

export const onboardingGuideRouteName = 'OnboardingGuide';
export const onboardingGuideRoute = () => [onboardingGuideRouteName, {}] as const;

type MarketplaceRoutes = {
  [surveyRouteName]: SurveyParams;
  [educationalVideoRouteName]: EducationalVideoParams;
  [onboardingGuideRouteName]: NoParams;
  [todayTileRouteName]: TodayParams;
  [todayScreenRouteName]: TodayParams;
  [appTileRouteName]: AppTileParams;
  [supportRouteName]: NoParams;
  [learnRouteName]: LearnParams;
  [educationContentRouteName]: EducationContentParams;
  [lesMillsContentRouteName]: LesMillsContentParams;
  [videoDetailsRouteName]: VideoDetailsParams;
  [expertAccessRouteName]: object;
  [personalizedAdviceRouteName]: object;
  [groupSessionsRouteName]: object;
  [marketplaceRouteName]: NoParams;
  // Only web pages open these, and their params are passed through unchecked.
  [appletRouteName]: object;
  [appletConfigurationRouteName]: object;
  [resourceListRouteName]: object;
  [programDetailsRouteName]: object;
  [zrtMeRouteName]: object;
  [organizationDetailsRouteName]: object;
  [ovraDataRouteName]: object;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends MarketplaceRoutes {}
  }
}

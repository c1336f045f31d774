import type { NoParams } from '@/common/navigation';

// Not every build of the app has all of these screens. A push to one that isn't there does nothing.

export const appletRouteName = 'Applet';
export const appletConfigurationRouteName = 'AppletConfiguration';
export const resourceListRouteName = 'ResourceList';
export const programDetailsRouteName = 'ProgramDetails';
export const marketplaceRouteName = 'Marketplace';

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
export const organizationDetailsRouteName = 'tiles/OrganizationDetails';
export const ovraDataRouteName = '/solvane/ovraDataScreen';

export const onboardingGuideRouteName = 'OnboardingGuide';
export const onboardingGuideRoute = () => [onboardingGuideRouteName, {}] as const;

type MarketplaceRoutes = {
  [surveyRouteName]: SurveyParams;
  [educationalVideoRouteName]: EducationalVideoParams;
  [onboardingGuideRouteName]: NoParams;
  'tiles/Today': { app: string };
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

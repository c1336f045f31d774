// Not every build of the app has all of these screens. A push to one that isn't there does nothing.

export const appletRouteName = 'Applet';
export const appletConfigurationRouteName = 'AppletConfiguration';
export const resourceListRouteName = 'ResourceList';
export const programDetailsRouteName = 'ProgramDetails';
export const marketplaceRouteName = 'Marketplace';

export const surveyRouteName = 'tiles/Today/Survey';
export type SurveyParams = {
  /** The answer sheet of this assignment. */
  questionnaire: string;
  surveyName: string;
  account: string;
  projectId: string;
  onDidCompleteSurvey?: () => void;
  /** Set while the survey's page forbids to leave it. */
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

/*
 * Holds everything a signed-in user can reach: the tabs at the bottom of a stack, and above them
 * the screens that open as modals over the tab bar. The providers wrap the navigator, so the tabs
 * and the modals share them.
 */
import { SignedInProviders } from '@/app/providers/SignedInProviders';
import { EnrollmentRouteMap, WhatIsThisScreenRouteMap } from '@/app/routeMaps';
import { RequireConsentRouteMap } from '@/auth/routeMaps';
import { signedInRouteName } from '@/auth/routes';
import { CircleCoachingRouteMap } from '@/circles/routeMaps';
import { modal, Stack, stackScreens } from '@/common/navigation';
import { EditProfileRouteMap, ZoomableFullscreenImageRouteMap } from '@/health/routeMaps';
import { OnboardingGuideRouteMap, SurveyScreenRouteMap } from '@/marketplace/routeMaps';
import { CreatePostRouteMap, DocumentViewRouteMap, PostDetailsRouteMap } from '@/social/routeMaps';
import { AppTabs } from './AppTabs';

/**
 * RootNavigator loads this module with a dynamic import through lazyScreen.
 */
export default function SignedInApp() {
  // The stack names no initial route, so it starts at the first screen registered. The tabs
  // therefore have to stay ahead of the modal group.
  return (
    <SignedInProviders>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {stackScreens({ [signedInRouteName]: { screen: AppTabs } })}
        <Stack.Group screenOptions={modal}>
          {stackScreens(RequireConsentRouteMap)}
          {stackScreens(SurveyScreenRouteMap)}
          {stackScreens(EnrollmentRouteMap)}
          {stackScreens(PostDetailsRouteMap)}
          {stackScreens(CreatePostRouteMap)}
          {stackScreens(CircleCoachingRouteMap)}
          {stackScreens(DocumentViewRouteMap)}
          {stackScreens(ZoomableFullscreenImageRouteMap)}
          {stackScreens(EditProfileRouteMap)}
          {stackScreens(WhatIsThisScreenRouteMap)}
          {stackScreens(OnboardingGuideRouteMap)}
        </Stack.Group>
      </Stack.Navigator>
    </SignedInProviders>
  );
}

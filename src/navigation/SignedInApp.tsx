/*
 * Puts the signed-in part of the app together: the tabs are the base screen, and consent, survey,
 * enrollment, document and guide screens are presented over them as modals. SignedInProviders
 * wraps the whole navigator, so tabs and modals share the same contexts. Every screen passes
 * through loadingLayout, which shows a loading view while a lazy screen's module is still on its
 * way.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { lazy } from 'react';
import { RequireConsentRouteMap } from '@/auth/routeMaps';
import { enrollmentRouteName, requireConsentRouteName } from '@/auth/routes';
import { guideNavigationOptions } from '@/marketplace/guide/guideOptions';
import { onboardingGuideRouteName, surveyRouteName } from '@/marketplace/routes';
import { documentViewRouteName } from '@/social/routes';
import { SignedInProviders } from '@/src/providers/SignedInProviders';
import { documentViewNavigationOptions } from '@/src/screens/document/documentViewOptions';
import { SurveyScreenRouteMap } from '@/src/screens/survey/routeMap';
import { AppTabs } from './AppTabs';
import { loadingLayout } from './loadingLayout';

const Stack = createStackNavigator();

/**
 * lazy needs a module with a default export and suspends on first render until the import
 * resolves. The Suspense boundary in loadingLayout catches that for each screen by itself.
 */
const EnrollmentScreen = lazy(() => import('@/src/screens/enrollment/EnrollmentScreen'));
const OnboardingGuideScreen = lazy(() => import('@/marketplace/guide/OnboardingGuideScreen'));
const DocumentViewScreen = lazy(() => import('@/src/screens/document/DocumentViewScreen'));

/**
 * Looked up once, when the module loads. The key has to exist in its map, as .screen is read from
 * the entry without a check.
 */
const consent = RequireConsentRouteMap[requireConsentRouteName];
const survey = SurveyScreenRouteMap[surveyRouteName];

export default function SignedInApp() {
  return (
    <SignedInProviders>
      <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={loadingLayout}>
        <Stack.Screen name="app" component={AppTabs} />
        <Stack.Group screenOptions={{ presentation: 'modal' }}>
          <Stack.Screen name={requireConsentRouteName} component={consent.screen} options={consent.navigationOptions} />
          <Stack.Screen name={surveyRouteName} component={survey.screen} options={survey.navigationOptions} />
          <Stack.Screen name={enrollmentRouteName} component={EnrollmentScreen} />
          <Stack.Screen
            name={documentViewRouteName}
            component={DocumentViewScreen}
            options={documentViewNavigationOptions}
          />
          <Stack.Screen
            name={onboardingGuideRouteName}
            component={OnboardingGuideScreen}
            options={guideNavigationOptions}
          />
        </Stack.Group>
      </Stack.Navigator>
    </SignedInProviders>
  );
}

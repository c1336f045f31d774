/*
 * Holds the screens for a user without a session, from landing through login, sign-up and password
 * reset to the chatbot. Landing comes first and is therefore where the stack opens. Most entries
 * take component and options together from the auth route maps, while landing and the invite code
 * screen are wired by hand. Landing and consent form a modal group without headers; the others use
 * the stack's usual presentation.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { lazy } from 'react';
import { ChatbotRouteMap, ConfirmSignUpRouteMap, RequireConsentRouteMap } from '@/auth/routeMaps';
import {
  ConfirmSignUpRoute,
  chatbotRouteName,
  forgotPasswordRouteName,
  inviteCodeSignUpRouteName,
  landingRouteName,
  loginRouteName,
  passwordResetRouteName,
  requireConsentRouteName,
} from '@/auth/routes';
import { LandingScreen } from '@/auth/screens/LandingScreen';
import { useAppConfig } from '@/common/contexts';
import { defaultNavOptions } from '@/common/navigation';
import { t } from '@/core/i18n';
import { loadingLayout } from './loadingLayout';

const Stack = createStackNavigator();
/**
 * Loaded on first opening; until then the Suspense fallback from loadingLayout stands in for the
 * screen.
 */
const InviteCodeSignUpScreen = lazy(() => import('@/auth/screens/InviteCodeSignUpScreen'));

/**
 * These entries are read at module load, so the route maps must be complete by the time this
 * module is evaluated. Screen and options come from the same entry, which keeps a header from
 * being paired with another route's component.
 */
const consent = RequireConsentRouteMap[requireConsentRouteName];
const chatbot = ChatbotRouteMap[chatbotRouteName];
const login = ConfirmSignUpRouteMap[loginRouteName];
const confirmSignUp = ConfirmSignUpRouteMap[ConfirmSignUpRoute];
const forgotPassword = ConfirmSignUpRouteMap[forgotPasswordRouteName];
const passwordReset = ConfirmSignUpRouteMap[passwordResetRouteName];

export function SignedOutStack() {
  const { brand } = useAppConfig();
  // Translated during render and not at module load, so each render asks for the title again.
  const completeSignUp = t('1a3401472591afe7936e8bd562dcd306', { defaultValue: 'Complete Sign Up' });
  return (
    <Stack.Navigator screenLayout={loadingLayout}>
      <Stack.Group screenOptions={{ presentation: 'modal', headerShown: false }}>
        <Stack.Screen name={landingRouteName} component={LandingScreen} />
        <Stack.Screen name={requireConsentRouteName} component={consent.screen} options={consent.navigationOptions} />
      </Stack.Group>
      <Stack.Screen name={loginRouteName} component={login.screen} options={login.navigationOptions} />
      <Stack.Screen
        name={inviteCodeSignUpRouteName}
        component={InviteCodeSignUpScreen}
        options={defaultNavOptions(completeSignUp, brand)}
      />
      <Stack.Screen
        name={ConfirmSignUpRoute}
        component={confirmSignUp.screen}
        options={confirmSignUp.navigationOptions}
      />
      <Stack.Screen
        name={forgotPasswordRouteName}
        component={forgotPassword.screen}
        options={forgotPassword.navigationOptions}
      />
      <Stack.Screen
        name={passwordResetRouteName}
        component={passwordReset.screen}
        options={passwordReset.navigationOptions}
      />
      <Stack.Screen name={chatbotRouteName} component={chatbot.screen} options={chatbot.navigationOptions} />
    </Stack.Navigator>
  );
}

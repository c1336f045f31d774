import { createStackNavigator } from '@react-navigation/stack';
import { lazy, Suspense } from 'react';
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
import LandingScreen from '@/auth/screens/LandingScreen';
import { ActivityIndicatorView, defaultNavOptions } from '@/common/brand';
import { useAppConfig } from '@/common/contexts';
import { t } from '@/core/i18n';

const Stack = createStackNavigator();

const InviteCodeSignUpScreen = lazy(() => import('@/auth/screens/InviteCodeSignUpScreen'));

const RequireConsent = RequireConsentRouteMap[requireConsentRouteName];
const Login = ConfirmSignUpRouteMap[loginRouteName];
const ConfirmSignUp = ConfirmSignUpRouteMap[ConfirmSignUpRoute];
const ForgotPassword = ConfirmSignUpRouteMap[forgotPasswordRouteName];
const PasswordReset = ConfirmSignUpRouteMap[passwordResetRouteName];
const Chatbot = ChatbotRouteMap[chatbotRouteName];

export function SignedOutStack() {
  const { brand } = useAppConfig();
  return (
    <Stack.Navigator
      screenLayout={({ children }) => (
        <Suspense
          fallback={
            <ActivityIndicatorView message={t('16bfbf9c462762cf1cba4134ec53c504', { defaultValue: 'Loading' })} />
          }
        >
          {children}
        </Suspense>
      )}
    >
      <Stack.Group screenOptions={{ presentation: 'modal', headerShown: false }}>
        <Stack.Screen name={landingRouteName} component={LandingScreen} />
        <Stack.Screen
          name={requireConsentRouteName}
          component={RequireConsent.screen}
          options={RequireConsent.navigationOptions}
        />
      </Stack.Group>
      <Stack.Screen name={loginRouteName} component={Login.screen} options={Login.navigationOptions} />
      <Stack.Screen
        name={inviteCodeSignUpRouteName}
        component={InviteCodeSignUpScreen}
        options={defaultNavOptions(t('1a3401472591afe7936e8bd562dcd306', { defaultValue: 'Complete Sign Up' }), brand)}
      />
      <Stack.Screen
        name={ConfirmSignUpRoute}
        component={ConfirmSignUp.screen}
        options={ConfirmSignUp.navigationOptions}
      />
      <Stack.Screen
        name={forgotPasswordRouteName}
        component={ForgotPassword.screen}
        options={ForgotPassword.navigationOptions}
      />
      <Stack.Screen
        name={passwordResetRouteName}
        component={PasswordReset.screen}
        options={PasswordReset.navigationOptions}
      />
      <Stack.Screen name={chatbotRouteName} component={Chatbot.screen} options={Chatbot.navigationOptions} />
    </Stack.Navigator>
  );
}

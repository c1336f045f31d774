import { lazy } from 'react';
import {
  chatbotNavigationOptions,
  confirmSignUpNavigationOptions,
  forgotPasswordNavigationOptions,
  loginNavigationOptions,
  passwordlessLoginNavigationOptions,
  passwordResetNavigationOptions,
  requireConsentNavigationOptions,
} from './navigationOptions';
import {
  ConfirmSignUpRoute,
  chatbotRouteName,
  forgotPasswordRouteName,
  loginRouteName,
  passwordlessLoginRouteName,
  passwordResetRouteName,
  ReviewEULARoute,
  requireConsentRouteName,
  resumeConversationRouteName,
} from './routes';
import { LoginScreen } from './screens/LoginScreen';

// Screens by route name, with their headers. Each map holds the screens that its own lead to. All but the first that
// everybody sees load when they are opened.

export const PasswordResetRouteMap = {
  [passwordResetRouteName]: {
    screen: lazy(() => import('./screens/PasswordResetScreen')),
    navigationOptions: passwordResetNavigationOptions,
  },
};

export const ForgotPasswordRouteMap = {
  [forgotPasswordRouteName]: {
    screen: lazy(() => import('./screens/ForgotPasswordScreen')),
    navigationOptions: forgotPasswordNavigationOptions,
  },
  ...PasswordResetRouteMap,
};

export const PasswordlessLoginRouteMap = {
  [passwordlessLoginRouteName]: {
    screen: lazy(() => import('./screens/PasswordlessLoginScreen')),
    navigationOptions: passwordlessLoginNavigationOptions,
  },
};

export const LoginRouteMap = {
  [loginRouteName]: {
    screen: LoginScreen,
    navigationOptions: loginNavigationOptions,
  },
  ...ForgotPasswordRouteMap,
  ...PasswordlessLoginRouteMap,
};

export const ConfirmSignUpRouteMap = {
  [ConfirmSignUpRoute]: {
    screen: lazy(() => import('./screens/ConfirmSignUpScreen')),
    navigationOptions: confirmSignUpNavigationOptions,
  },
  ...LoginRouteMap,
};

const ConsentScreen = lazy(() => import('./screens/RequireUserConsent'));

export const RequireConsentRouteMap = {
  [requireConsentRouteName]: {
    screen: ConsentScreen,
    navigationOptions: (screen: Parameters<typeof requireConsentNavigationOptions>[0]) => ({
      ...requireConsentNavigationOptions(screen),
      gestureEnabled: false,
    }),
  },
};

export const ReviewEULARouteMap = {
  [ReviewEULARoute]: { screen: ConsentScreen, navigationOptions: requireConsentNavigationOptions },
};

export const ChatbotRouteMap = {
  [chatbotRouteName]: {
    screen: lazy(() => import('./screens/ChatbotScreen')),
    navigationOptions: chatbotNavigationOptions,
  },
  [resumeConversationRouteName]: {
    screen: lazy(() => import('./screens/ChatbotResumeConversation')),
    navigationOptions: chatbotNavigationOptions,
  },
};

import { lazy } from 'react';
import {
  confirmSignUpNavigationOptions,
  forgotPasswordNavigationOptions,
  loginNavigationOptions,
  passwordlessLoginNavigationOptions,
  passwordResetNavigationOptions,
} from './navigationOptions';
import {
  ConfirmSignUpRoute,
  forgotPasswordRouteName,
  loginRouteName,
  passwordlessLoginRouteName,
  passwordResetRouteName,
} from './routes';

// Screens by route name, with their headers. Each map holds the screens that its own lead to.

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
    screen: lazy(() => import('./screens/LoginScreen')),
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

/*
 * Connects the route names of the auth screens to their components and header options, in maps
 * that a navigator can combine by spreading. The maps build on each other, so a navigator that
 * takes one also gets the screens reachable from it. Lazy screens load their module through a
 * dynamic import, which is why their options come from a separate module and not from the screen
 * itself.
 */
import { lazyScreen, type RouteMap, type ScreenProps } from '@/common/navigation';
import {
  chatbotNavigationOptions,
  confirmSignUpNavigationOptions,
  forgotPasswordNavigationOptions,
  loginNavigationOptions,
  passwordResetNavigationOptions,
  requireConsentNavigationOptions,
} from './navigationOptions';
import {
  ConfirmSignUpRoute,
  chatbotRouteName,
  forgotPasswordRouteName,
  inviteCodeSignUpRouteName,
  landingRouteName,
  loginRouteName,
  passwordlessLoginRouteName,
  passwordResetRouteName,
  ReviewEULARoute,
  requireConsentRouteName,
  resumeConversationRouteName,
} from './routes';
import { LandingScreen } from './screens/LandingScreen';
import { LoginScreen } from './screens/LoginScreen';

// Each map includes the maps of the screens it navigates to. All screens are lazy but the two that users see first.

export const LandingRouteMap = {
  [landingRouteName]: { screen: LandingScreen, initialParams: { authStatus: { userId: '', state: '' } } },
} satisfies RouteMap;

/**
 * Using satisfies checks the shape but keeps the exact route names as keys, which a type
 * annotation would widen.
 */
export const InviteCodeSignUpRouteMap = {
  [inviteCodeSignUpRouteName]: { screen: lazyScreen(() => import('./screens/InviteCodeSignUpScreen')) },
} satisfies RouteMap;

export const PasswordResetRouteMap = {
  [passwordResetRouteName]: {
    screen: lazyScreen(() => import('./screens/PasswordResetScreen')),
    navigationOptions: passwordResetNavigationOptions,
  },
} satisfies RouteMap;

export const ForgotPasswordRouteMap = {
  [forgotPasswordRouteName]: {
    screen: lazyScreen(() => import('./screens/ForgotPasswordScreen')),
    navigationOptions: forgotPasswordNavigationOptions,
  },
  ...PasswordResetRouteMap,
} satisfies RouteMap;

export const PasswordlessLoginRouteMap = {
  [passwordlessLoginRouteName]: {
    screen: lazyScreen(() => import('./screens/PasswordlessLoginScreen')),
    navigationOptions: loginNavigationOptions,
  },
} satisfies RouteMap;

/**
 * Includes password reset through the forgot-password map, so four routes in all.
 */
export const LoginRouteMap = {
  [loginRouteName]: {
    screen: LoginScreen,
    navigationOptions: loginNavigationOptions,
  },
  ...ForgotPasswordRouteMap,
  ...PasswordlessLoginRouteMap,
} satisfies RouteMap;

/**
 * Adds one route to the four of the login map. That makes the login screen available where an
 * account is confirmed.
 */
export const ConfirmSignUpRouteMap = {
  [ConfirmSignUpRoute]: {
    screen: lazyScreen(() => import('./screens/ConfirmSignUpScreen')),
    navigationOptions: confirmSignUpNavigationOptions,
  },
  ...LoginRouteMap,
} satisfies RouteMap;

/**
 * Shared by the two consent routes below, so both show the same component and differ only in name
 * and options.
 */
const ConsentScreen = lazyScreen(() => import('./screens/RequireUserConsent'));

export const RequireConsentRouteMap = {
  [requireConsentRouteName]: {
    screen: ConsentScreen,
    // The override must follow the spread. The shared options allow swiping back when no
    // completion callback was passed, but on this route it stays disabled in either case.
    navigationOptions: (screen: ScreenProps) => ({
      ...requireConsentNavigationOptions(screen),
      gestureEnabled: false,
    }),
  },
} satisfies RouteMap;

/**
 * Here the shared options apply unchanged: swiping back works unless the route has a completion
 * callback, and the header gets an explicit status bar height because the route name differs.
 */
export const ReviewEULARouteMap = {
  [ReviewEULARoute]: { screen: ConsentScreen, navigationOptions: requireConsentNavigationOptions },
} satisfies RouteMap;

/**
 * Both screens get a close button on the right. The title is optional when a conversation is
 * resumed, and the header then falls back to the default help title.
 */
export const ChatbotRouteMap = {
  [chatbotRouteName]: {
    screen: lazyScreen(() => import('./screens/ChatbotScreen')),
    navigationOptions: chatbotNavigationOptions,
  },
  [resumeConversationRouteName]: {
    screen: lazyScreen(() => import('./screens/ChatbotResumeConversation')),
    navigationOptions: chatbotNavigationOptions,
  },
} satisfies RouteMap;

/*
 * Sample routes for the screens around signing in: landing, login, password reset, sign-up,
 * consent and support chat. Every sample registers the same route maps and differs in its route
 * and, for some, in the screen options. The routes come from the app's own builders where there is
 * one; the landing screen and the resumed chat write the name and params out by hand.
 */
import type { ScreenSamples } from '@/common/navigation';
import { getPrivacyConsentProject, reviewEULARoute } from './consent/agreements';
import {
  ChatbotRouteMap,
  ConfirmSignUpRouteMap,
  InviteCodeSignUpRouteMap,
  LandingRouteMap,
  RequireConsentRouteMap,
  ReviewEULARouteMap,
} from './routeMaps';
import {
  chatbotRoute,
  confirmSignUpRoute,
  forgotPasswordRoute,
  inviteCodeSignUpRoute,
  landingRouteName,
  loginRoute,
  passwordlessLoginRoute,
  passwordResetRoute,
  requireConsentRoute,
  resumeConversationRouteName,
} from './routes';
import { buildSource } from './support/chatbotSource';

/**
 * All samples share the whole list, so a route from any of these maps can be resolved whichever
 * sample is open.
 */
const routeMaps = [
  LandingRouteMap,
  ConfirmSignUpRouteMap,
  InviteCodeSignUpRouteMap,
  RequireConsentRouteMap,
  ReviewEULARouteMap,
  ChatbotRouteMap,
];

const username = 'demo';
const email = 'robin.hale@example.org';
const invitation = { id: `invitation-${email}`, email, account: 'harbor', accountName: 'Harbor Sleep Lab' };
/**
 * Both chat samples use this id: the new chat as its handle and for building its source, the
 * resumed one directly as a param.
 */
const appWidgetId = 'login-support';

export default {
  Landing: { routeMaps, route: [landingRouteName], screenOptions: { headerShown: false } },
  'Sign in': { routeMaps, route: loginRoute() },
  'Sign in by passcode': { routeMaps, route: passwordlessLoginRoute({ username }) },
  'Forgot password': { routeMaps, route: forgotPasswordRoute() },
  'Reset password': { routeMaps, route: passwordResetRoute({ username, type: 'email' }) },
  'Sign up by invitation': {
    routeMaps,
    route: inviteCodeSignUpRoute({ invitation, evc: 'HARBOR_2047' }),
    screenOptions: { title: 'Complete Sign Up', headerTransparent: true },
  },
  'Confirm sign-up': {
    routeMaps,
    route: confirmSignUpRoute({
      username: 'robin',
      password: '',
      email,
      resendAutomatically: false,
      fromScreen: 'Login',
    }),
  },
  Consent: { routeMaps, route: requireConsentRoute([{ form: getPrivacyConsentProject().form }], 'Are you sure?') },
  'Licence agreement': { routeMaps, route: reviewEULARoute() },
  'Support chat': {
    routeMaps,
    // The chat source is built asynchronously, so this route is a function. The work starts when
    // the sample is opened, not when the module loads.
    route: async () =>
      chatbotRoute({ chatbotHandle: appWidgetId, title: 'Support', source: await buildSource({ appWidgetId }) }),
  },
  'Resumed support chat': {
    routeMaps,
    route: [resumeConversationRouteName, { appWidgetId, conversationId: 'earlier', title: 'Support' }],
  },
} satisfies ScreenSamples;

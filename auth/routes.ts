/*
 * Defines the names and parameters of the auth routes, with functions that build a route as a pair
 * of name and parameters. Code passes such a pair to the navigation helpers, which spread it into
 * a navigate call, so callers don't repeat names or shape parameters by hand. The type at the end
 * ties each name to its parameters and merges them into React Navigation's global types. A new
 * route therefore needs its name, its parameter type and an entry there.
 */
import type { NavigatorParams, NoParams } from '@/common/navigation';
import { AuthState } from '@/core/store';
import type { ConsentFormEntry, ConsentResult } from './consent/consentForm';
import type { PendingInvitation } from './invitations/invitation';
import type { ChatbotSource } from './support/chatbotPage';

// Signed out. Nothing is registered as "onboarding": the root navigator shows that stack by itself.
export const signedOutRouteName = 'onboarding';
/**
 * The const assertion keeps this a tuple with a literal name. Without it the result would be an
 * array of mixed values that no longer links the name to its parameters.
 */
export const signedOutRoute = () => [signedOutRouteName, {}] as const;

export const landingRouteName = 'onboarding/Landing';

export const loginRouteName = 'onboarding/LoginScreen';
export type LoginParams = { username?: string };
export const loginRoute = (params: LoginParams = {}) => [loginRouteName, params] as const;

export const passwordlessLoginRouteName = 'onboarding/passwordless-login';
/**
 * A challenge code is verified as soon as the screen opens. Without a user name, the one stored
 * with the last passcode e-mail is used.
 */
export type PasswordlessLoginParams = { username?: string; challengeCode?: string; hideUsername?: boolean };
export const passwordlessLoginRoute = (params: PasswordlessLoginParams) =>
  [passwordlessLoginRouteName, params] as const;

export const forgotPasswordRouteName = 'onboarding/ForgotPassword';
export const forgotPasswordRoute = () => [forgotPasswordRouteName, {}] as const;

export const passwordResetRouteName = 'onboarding/PasswordReset';
/** `type` is how the code was sent. Without a `username` the screen asks for it. */
export type PasswordResetParams = { username: string; type: 'email'; code?: string };
export const passwordResetRoute = (params: PasswordResetParams) => [passwordResetRouteName, params] as const;

export const inviteCodeSignUpRouteName = 'onboarding/EVCSignup';
export type InviteCodeSignUpParams = { invitation: PendingInvitation; evc: string };
export const inviteCodeSignUpRoute = (params: InviteCodeSignUpParams) => [inviteCodeSignUpRouteName, params] as const;

export const ConfirmSignUpRoute = 'onboarding/ConfirmSignUp';
/**
 * The password is carried along because the account is signed in right after it is confirmed. With
 * `resendAutomatically` the screen requests a new e-mail when it mounts.
 */
export type ConfirmSignUpParams = {
  username: string;
  password: string;
  email?: string;
  resendAutomatically: boolean;
  fromScreen: string;
};
export const confirmSignUpRoute = (params: ConfirmSignUpParams) => [ConfirmSignUpRoute, params] as const;

// Signed in.
export const signedInRouteName = 'app';
export const signedInRoute = () => [signedInRouteName, {}] as const;
/**
 * Any state other than signed in leads to the signed-out stack. Both results name whole stacks,
 * which `navigateTo` skips because the root navigator switches between them.
 */
export const routeForSessionStatus = ({ state }: { state: AuthState }) =>
  state === AuthState.SignedIn ? signedInRoute() : signedOutRoute();

export const homeTabRouteName = 'Home';
export const homeTabRoute = () => [homeTabRouteName, {}] as const;

export const enrollmentRouteName = 'settings/invitations/enrollment';
export type EnrollmentParams = { pendingInvitation?: PendingInvitation };
export const enrollmentRoute = (params: EnrollmentParams) => [enrollmentRouteName, params] as const;

// Both signed in and signed out.
export const requireConsentRouteName = 'consent/RequireUserConsent';
/**
 * Passing `onCompleted` also affects the header: the shared consent options disable swiping back
 * when it is present.
 */
export type RequireConsentParams = {
  forms: ConsentFormEntry[];
  declineWarning?: string;
  onCompleted?: (result: ConsentResult) => void;
  cancellable?: boolean;
  onCancel?: () => void;
};
/**
 * Takes positional arguments, so `cancellable` has to be given in order to pass `onCancel`. If
 * left out, it is false.
 */
export const requireConsentRoute = (
  forms: ConsentFormEntry[],
  declineWarning: string,
  onCompleted?: (result: ConsentResult) => void,
  cancellable = false,
  onCancel?: () => void,
) => [requireConsentRouteName, { forms, declineWarning, onCompleted, cancellable, onCancel }] as const;

/**
 * Takes the same parameters as the consent route and shows the same screen, but under its own
 * name, which the header options compare to choose the status bar height.
 */
export const ReviewEULARoute = 'onboarding/ReviewEULA';

export const chatbotRouteName = 'chatbot';
export type ChatbotParams = { chatbotHandle: string; title: string; source: ChatbotSource };
export const chatbotRoute = (params: ChatbotParams) => [chatbotRouteName, params] as const;

export const resumeConversationRouteName = 'chatbot/asyncMessaging/ResumeConversation';
/**
 * These identify an existing conversation, whereas the chatbot route takes a handle and a source.
 */
export type ResumeConversationParams = { appWidgetId: string; conversationId: string; title?: string };

/**
 * Keyed by the name constants, so renaming a route changes its key here too. The parameter type
 * must match what the route's builder returns.
 */
type AuthRoutes = {
  [signedOutRouteName]: NoParams;
  [landingRouteName]: { authStatus?: { userId: string; state: string } } | undefined;
  [loginRouteName]: LoginParams;
  [passwordlessLoginRouteName]: PasswordlessLoginParams;
  [forgotPasswordRouteName]: NoParams;
  [passwordResetRouteName]: PasswordResetParams;
  [inviteCodeSignUpRouteName]: InviteCodeSignUpParams;
  [ConfirmSignUpRoute]: ConfirmSignUpParams;
  [signedInRouteName]: NavigatorParams | NoParams;
  [homeTabRouteName]: NoParams;
  [enrollmentRouteName]: EnrollmentParams;
  [requireConsentRouteName]: RequireConsentParams;
  [ReviewEULARoute]: RequireConsentParams;
  [chatbotRouteName]: ChatbotParams;
  [resumeConversationRouteName]: ResumeConversationParams;
};

/**
 * Interface merging makes these routes known to React Navigation's hooks and refs that use the
 * default parameter list, without passing a type each time.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends AuthRoutes {}
  }
}

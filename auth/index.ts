export { beginObservingInvites } from './invitations/invitationLinks';
export { PendingInvitationContextProvider, usePendingInvitation } from './invitations/PendingInvitationContext';
export * from './onboarding/navigationRef';
export * from './onboarding/OnboardingContext';
export * from './routes';
export { Authorizer } from './session/authorizer';
export { signInWithIdentityProvider } from './session/signIn';
export * from './session/tokenClaims';

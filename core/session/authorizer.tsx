/*
 * Hands one session object to the component tree through a React context. The provider fixes that
 * object on its first render and holds back its children until the feature flags are available.
 * `useAuthorizer` then reads the object from the context, so it works only below the provider.
 */
import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { syncFeatures } from '@/core/features';
import type { AuthState } from '@/core/store';
import type { AuthManager } from '@/platform/services/authentication';

type AuthStatusRecord = { state: AuthState; userId?: string | null };

/** The session API that screens use. */
export interface Authorizer
  extends Pick<
    AuthManager,
    | 'getAuthClientConfig'
    | 'resendConfirmation'
    | 'forgotPassword'
    | 'confirmPasswordReset'
    | 'isSignedIn'
    | 'authStatus'
  > {
  confirmSignUp(username: string, code: string): Promise<void>;
  signUp(firstName: string, lastName: string, username: string, email: string, password: string): Promise<void>;
  signIn(username: string, password: string): Promise<AuthStatusRecord>;
  signOut(): Promise<AuthStatusRecord>;
  resumeSession(): Promise<AuthStatusRecord>;
  ssoAuth(accountName: string): Promise<AuthStatusRecord | null>;
  deleteUser(): Promise<void>;
  requestAuthHeaders(includeAccount?: boolean): Promise<Record<string, string>>;
  prepareAccount(): Promise<void>;
  accountSetup(): Promise<void>;
  getSession(attempt?: number, delayMultiplier?: number): Promise<void>;
  bypassesSignIn(): boolean;
}

/**
 * There is no default authorizer, so that `useAuthorizer` can detect a missing provider.
 */
const AuthorizerContext = createContext<Authorizer | undefined>(undefined);

/** Provides the `authorizer` from the first render. Later changes of the prop are ignored. */
export function AuthorizerProvider({ authorizer: given, children }: PropsWithChildren<{ authorizer: Authorizer }>) {
  const [authorizer] = useState(given);
  // Sign-in normally loads the feature flags, so they must be loaded here when it is bypassed.
  const [isReady, setIsReady] = useState(() => !authorizer.bypassesSignIn());
  // Does its work only when sign-in is bypassed, since otherwise `isReady` starts as true. Until
  // the sync resolves, the children aren't mounted, so none of them can read a flag too early.
  // Setting `isReady` runs the effect once more, and that run does nothing.
  useEffect(() => {
    if (!isReady) void syncFeatures({ waitForRemoteUpdates: true }).then(() => setIsReady(true));
  }, [isReady]);
  return (
    <AuthorizerContext value={authorizer}>
      {isReady ? children : <ActivityIndicator testID="loading" color="#969AB2" />}
    </AuthorizerContext>
  );
}

/**
 * Throws instead of returning undefined, so callers needn't check the result.
 */
export function useAuthorizer() {
  const authorizer = useContext(AuthorizerContext);
  if (!authorizer) throw new Error('Using authorizer outside of the provider');
  return authorizer;
}

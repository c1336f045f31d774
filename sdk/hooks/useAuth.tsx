/*
 * Defines the session's context: the token record, whether someone is signed in, and the actions
 * that change the record. `OAuthContextProvider` supplies the refresher through `initialize` and
 * stores or clears the record.
 */
import { createContext, type PropsWithChildren, useContext } from 'react';
import type { TokenResult } from '@/platform/services/oauthClient';

export type AuthResult = TokenResult;
/**
 * Gets the current record, if there is one, and resolves to its successor. It must reject when it
 * cannot refresh.
 */
export type Refresher = (record: AuthResult | undefined) => Promise<AuthResult>;

export type AuthContextValue = {
  /** While the stored record is being read, and during a refresh. */
  loading: boolean;
  isLoggedIn: boolean;
  authResult?: AuthResult;
  storeAuthResult: (record: AuthResult) => Promise<void>;
  clearAuthResult: () => Promise<void>;
  initialize: (refresher: Refresher) => Promise<void>;
  refreshForAuthFailure: (error: unknown) => Promise<void>;
};

/**
 * The default for the actions, so that a call without a surrounding value rejects.
 */
const fail = () => Promise.reject();

const AuthContext = createContext<AuthContextValue>({
  loading: true,
  isLoggedIn: false,
  storeAuthResult: fail,
  clearAuthResult: fail,
  initialize: fail,
  refreshForAuthFailure: fail,
});

export const useAuth = () => useContext(AuthContext);

export function shouldAttemptTokenRefresh(_expiry: string | undefined): boolean {
  return false;
}

export function AuthContextProvider({ children }: PropsWithChildren) {
  return <AuthContext value={useAuth()}>{children}</AuthContext>;
}

import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useMemo,
  useState,
  useSyncExternalStore,
} from 'react';
import { useCurrentAppState } from '@/common/helpers';
import { type AuthResult, type AuthState, createAuthSession, type Refresher } from './authSession';

export type AuthContextValue = AuthState & {
  isLoggedIn: boolean;
  /** Signs in with these tokens. */
  storeAuthResult: (record: AuthResult) => Promise<void>;
  /** Signs out on this device. */
  clearAuthResult: () => Promise<void>;
  initialize: (refresher: Refresher) => Promise<void>;
  /** Refreshes a token that the server has rejected. */
  refreshForAuthFailure: (error: unknown) => Promise<void>;
};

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

export function AuthContextProvider({ children }: PropsWithChildren) {
  const [session] = useState(createAuthSession);
  const state = useSyncExternalStore(session.subscribe, session.getState);
  const { currentAppState } = useCurrentAppState();

  // Only when the app becomes active, not after each change of the token: one that is short-lived would be refreshed in
  // a loop.
  useEffect(() => {
    if (currentAppState === 'active') void session.refreshIfDue();
  }, [currentAppState, session]);

  const value = useMemo(() => {
    const { storeAuthResult, clearAuthResult, initialize, refreshForAuthFailure } = session;
    const isLoggedIn = !!state.authResult;
    return { ...state, isLoggedIn, storeAuthResult, clearAuthResult, initialize, refreshForAuthFailure };
  }, [state, session]);
  return <AuthContext value={value}>{children}</AuthContext>;
}

import { createContext, type PropsWithChildren, useContext, useEffect, useMemo, useRef } from 'react';
import { type OAuthConfig, oauthClient } from '@/platform/services/oauthClient';
import type { AuthResult } from './authSession';
import { useAuth } from './useAuth';

export type LoginParams = {
  onSuccess?: (record: AuthResult) => void | Promise<void>;
  onFail?: (error: unknown) => void | Promise<void>;
};

export type LogoutParams = {
  onSuccess?: () => void | Promise<void>;
  onFail?: (error: unknown) => void | Promise<void>;
};

type OAuthContextValue = {
  /** Both report their outcome through the callbacks only. */
  login: (params: LoginParams) => Promise<void>;
  logout: (params: LogoutParams) => Promise<void>;
  authConfig?: OAuthConfig;
};

const fail = () => Promise.reject();

const OAuthContext = createContext<OAuthContextValue>({ login: fail, logout: fail });

export const useOAuthFlow = () => useContext(OAuthContext);

/** Keep one `authConfig` object across renders: each new one reads the stored record again. */
export function OAuthContextProvider({ authConfig, children }: PropsWithChildren<{ authConfig: OAuthConfig }>) {
  const { authResult, initialize, storeAuthResult, clearAuthResult } = useAuth();

  if (!authConfig.usePKCE) {
    console.warn('NOTE: Norvale requires PKCE. Overriding to usePKCE=true');
    authConfig.usePKCE = true;
  }

  useEffect(() => {
    void initialize(async (record) => {
      if (!record.refreshToken) throw new Error('No refreshToken');
      return oauthClient.refresh(authConfig, record.refreshToken);
    });
  }, [authConfig, initialize]);

  const refreshToken = authResult?.refreshToken;
  /** The number of the latest sign-in or sign-out that has started. */
  const started = useRef(0);
  /**
   * The number of the sign-in or sign-out that decided the current session. Anything with a lower number comes too
   * late.
   */
  const current = useRef(0);
  const value = useMemo(() => {
    /** Signs out, unless somebody has signed in since this attempt started. */
    async function signOut(signIn: number) {
      if (signIn === current.current) await clearAuthResult();
    }

    /** After a failure, nobody stays signed in. The callback gets the reason even if deleting the record fails. */
    async function endWith(signIn: number, error: unknown, onFail: LoginParams['onFail']) {
      await signOut(signIn).catch((failure) => console.warn('Unable to delete the auth record', failure));
      await onFail?.(error);
    }

    return {
      authConfig,

      async login({ onSuccess, onFail }: LoginParams) {
        const ticket = ++started.current;
        let signIn = current.current;
        try {
          const record = await oauthClient.authorize(authConfig);
          if (ticket < current.current) {
            // Somebody has signed in or out since this page was opened, and must not end up in this account.
            await oauthClient.revoke(authConfig, record.refreshToken ?? record.accessToken);
            return;
          }
          signIn = ticket;
          current.current = ticket;
          // Clear first, so that the previous user's account, project and screens are gone.
          await clearAuthResult();
          await storeAuthResult(record);
          await onSuccess?.(record);
        } catch (error) {
          await endWith(signIn, error, onFail);
        }
      },

      async logout({ onSuccess, onFail }: LogoutParams) {
        const signIn = ++started.current;
        current.current = signIn;
        try {
          if (refreshToken) await oauthClient.revoke(authConfig, refreshToken);
          await signOut(signIn);
          await onSuccess?.();
        } catch (error) {
          await endWith(signIn, error, onFail);
        }
      },
    };
  }, [authConfig, refreshToken, storeAuthResult, clearAuthResult]);
  return <OAuthContext value={value}>{children}</OAuthContext>;
}

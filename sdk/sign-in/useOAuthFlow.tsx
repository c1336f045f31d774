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
  /** Counts the sign-ins that have started. */
  const started = useRef(0);
  /** The one whose session this is. A sign-out takes a number too, so that no earlier sign-in undoes it. */
  const current = useRef(0);
  const value = useMemo(() => {
    /** A slow sign-out, or a second sign-in page that is closed late, must not sign out whoever has signed in since. */
    async function signOut(signIn: number) {
      if (signIn === current.current) await clearAuthResult();
    }

    /** Nobody stays signed in after a failure, and the callback learns its reason whatever else fails. */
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
            // Somebody else has signed in or out meanwhile, and must not end up in this account.
            await oauthClient.revoke(authConfig, record.refreshToken ?? record.accessToken);
            return;
          }
          signIn = ticket;
          current.current = ticket;
          // A former user's account, project and screens go with their record.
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

/*
 * Runs sign-in and sign-out: it calls the OAuth client, then updates the record in `useAuth`, then
 * calls back. Any failure on the way goes through `endWith`, which clears the record before it
 * reports.
 */
import { createContext, type PropsWithChildren, useCallback, useContext, useEffect, useMemo } from 'react';
import { type OAuthConfig, oauthClient } from '@/platform/services/oauthClient';
import { type AuthResult, useAuth } from './useAuth';

export type LoginParams = {
  onSuccess?: (record: AuthResult) => void | Promise<void>;
  onFail?: (error: unknown) => void | Promise<void>;
};

export type LogoutParams = {
  onSuccess?: () => void | Promise<void>;
  onFail?: (error: unknown) => void | Promise<void>;
};

export type OAuthContextValue = {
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
  const { isLoggedIn, authResult, initialize, storeAuthResult, clearAuthResult } = useAuth();

  // Changes the caller's object itself, so the warning appears once per object. It happens during
  // render, before an effect or a login can use the config.
  if (!authConfig.usePKCE) {
    console.warn('NOTE: Norvale requires PKCE. Overriding to usePKCE=true');
    authConfig.usePKCE = true;
  }

  useEffect(() => {
    void initialize(async (record) => {
      // Without a refresh token there is nothing to exchange, so the refresh rejects before any
      // request.
      if (!record?.refreshToken) throw new Error('No refreshToken');
      return oauthClient.refresh(authConfig, record.refreshToken);
    });
  }, [authConfig, initialize]);

  /** Nobody stays signed in after a failure, and the callback learns its reason whatever else fails. */
  const endWith = useCallback(
    async (error: unknown, onFail: LoginParams['onFail']) => {
      // A failed deletion is only logged, so that `onFail` still runs with the original error.
      await clearAuthResult().catch((failure) => console.warn('Unable to delete the auth record', failure));
      await onFail?.(error);
    },
    [clearAuthResult],
  );

  const login = useCallback(
    async ({ onSuccess, onFail }: LoginParams) => {
      try {
        const record = await oauthClient.authorize(authConfig);
        // The other user's account, project and screens go with their record.
        if (isLoggedIn) await clearAuthResult();
        // Stored before the callback, so that `onSuccess` runs with the session in place. If the
        // callback throws, the login counts as failed and the record is cleared again.
        await storeAuthResult(record);
        await onSuccess?.(record);
      } catch (error) {
        await endWith(error, onFail);
      }
    },
    [authConfig, isLoggedIn, storeAuthResult, clearAuthResult, endWith],
  );

  // Taken out as a string, so that `logout` changes only with this token and not with every new
  // record.
  const refreshToken = isLoggedIn ? authResult?.refreshToken : undefined;
  const logout = useCallback(
    async ({ onSuccess, onFail }: LogoutParams) => {
      try {
        // Revoked before the record is cleared. If that fails, `endWith` still signs the user out
        // on the device, but calls `onFail`.
        if (refreshToken) await oauthClient.revoke(authConfig, refreshToken);
        await clearAuthResult();
        await onSuccess?.();
      } catch (error) {
        await endWith(error, onFail);
      }
    },
    [authConfig, refreshToken, clearAuthResult, endWith],
  );

  // Keeps the same object while nothing in it changes, which spares the consumers a render.
  const value = useMemo(() => ({ login, logout, authConfig }), [login, logout, authConfig]);
  return <OAuthContext value={value}>{children}</OAuthContext>;
}

import { createContext, type PropsWithChildren, useContext } from 'react';
import type { OAuthConfig } from '@/platform/services/oauthClient';
import type { AuthResult } from './useAuth';

export type LoginParams = {
  onSuccess?: (record: AuthResult) => void | Promise<void>;
  onFail?: (error: unknown) => void;
};
export type LogoutParams = { onSuccess?: () => void | Promise<void>; onFail?: (error: unknown) => void };

export type OAuthContextValue = {
  login: (params: LoginParams) => Promise<void>;
  logout: (params: LogoutParams) => Promise<void>;
  authConfig?: OAuthConfig;
};

const fail = () => Promise.reject();

const OAuthContext = createContext<OAuthContextValue>({ login: fail, logout: fail });

export const useOAuthFlow = () => useContext(OAuthContext);

/** Keep one `authConfig` object across renders: a new one reads the stored record again. */
export function OAuthContextProvider({ authConfig, children }: PropsWithChildren<{ authConfig: OAuthConfig }>) {
  return <OAuthContext value={{ ...useOAuthFlow(), authConfig }}>{children}</OAuthContext>;
}

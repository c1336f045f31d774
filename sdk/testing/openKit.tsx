import { renderHook, waitFor } from '@testing-library/react';
import type { AxiosInstance } from 'axios';
import type { PropsWithChildren, ReactNode } from 'react';
import { setAuthSession } from '@/platform/device/links.fake';
import { secureStorage } from '@/platform/device/secureStorage';
import { type AppCloud, type CloudSetup, openCloud } from '@/testing/openCloud';
import { HttpClientContextProvider, useHttpClient } from '../api/useHttpClient';
import { authConfig as starterConfig } from '../example/StarterApp';
import { AuthContextProvider, useAuth } from '../sign-in/useAuth';
import { OAuthContextProvider, useOAuthFlow } from '../sign-in/useOAuthFlow';

/** What a sign-in and a refresh send, for `cloud.mode` and `cloud.requests`. */
export const tokenRequest = 'POST /hosted/starter-kit/token';

type Session = { minutesLeft?: number };

const useKit = () => ({ ...useAuth(), ...useOAuthFlow(), ...useHttpClient() });

/** A local server, and a device with an app that is built from the starter kit. */
export async function openKit({ session, ...setup }: CloudSetup & { session?: Session } = {}) {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const cloud = await openCloud({ as: null, ...setup });
  const authConfig = { ...starterConfig };
  if (session) await keepSession(cloud, session);
  signInAs(cloud);

  return {
    cloud,
    authConfig,
    /** The number of requests for new tokens. */
    refreshes: () => cloud.requests(tokenRequest).length,
    /** Starts the app and waits until it knows whether the user is signed in. */
    async start(screens?: ReactNode) {
      let injected: AxiosInstance | undefined;
      const wrapper = ({ children }: PropsWithChildren) => (
        <AuthContextProvider>
          <OAuthContextProvider authConfig={authConfig}>
            <HttpClientContextProvider injectedHttpInstance={injected}>
              {children}
              {screens}
            </HttpClientContextProvider>
          </OAuthContextProvider>
        </AuthContextProvider>
      );
      const { result, rerender, unmount } = renderHook(useKit, { wrapper });
      await waitFor(() => expect(result.current.loading).toBe(false));
      return {
        kit: () => result.current,
        stop: unmount,
        changeHttpClient(httpClient: AxiosInstance) {
          injected = httpClient;
          rerender();
        },
      };
    },
  };
}

/** Leaves a session on the device, as an earlier run of the app does. */
async function keepSession(cloud: AppCloud, { minutesLeft = 60 }: Session) {
  const { accessToken, refreshToken } = cloud.signIn();
  const accessTokenExpirationDate = new Date(Date.now() + minutesLeft * 60_000).toISOString();
  await secureStorage.setItem('auth-hook', JSON.stringify({ accessToken, refreshToken, accessTokenExpirationDate }));
}

/** Fills in the sign-in page as this user whenever the app opens it. */
export const signInAs = (cloud: AppCloud, name?: string) =>
  setAuthSession(async (url) => ({ type: 'success', url: await cloud.signInOnPage(url, name) }));

import axios, { type AxiosInstance, isAxiosError } from 'axios';
import { createContext, type PropsWithChildren, useContext, useMemo } from 'react';
import { timeLimit } from '@/core/rest/timeLimit';
import { nativeConfiguration } from '@/platform/device/nativeConfiguration';
import { type AuthContextValue, useAuth } from '../sign-in/useAuth';

/** The API's origin. */
export const defaultBaseURL = nativeConfiguration.apiOrigin;
export const defaultHeaders = { 'Content-Type': 'application/json' };
export const defaultHttpInstance = axios.create({ ...timeLimit, baseURL: defaultBaseURL, headers: defaultHeaders });

const HttpClientContext = createContext<{ httpClient: AxiosInstance }>({ httpClient: defaultHttpInstance });

/** The client for the API. Below the provider, its requests carry the signed-in user's token. */
export const useHttpClient = () => useContext(HttpClientContext);

type Authorization = {
  instance: AxiosInstance;
  token?: string;
  refreshForAuthFailure: AuthContextValue['refreshForAuthFailure'];
};

/** What the mounted provider has installed, and where. */
let installed: (Authorization & { handles?: { request: number; response: number } }) | undefined;

function authorize({ instance, token, refreshForAuthFailure }: Authorization) {
  const isInstalled =
    installed?.instance === instance &&
    installed.token === token &&
    installed.refreshForAuthFailure === refreshForAuthFailure;
  if (isInstalled) return;

  if (installed?.handles) {
    // Handles are positions in a list, so on another instance they would belong to somebody else's interceptors.
    const { request, response } = installed.instance.interceptors;
    request.eject(installed.handles.request);
    response.eject(installed.handles.response);
  }
  installed = { instance, token, refreshForAuthFailure };
  if (!token) return;

  installed.handles = {
    request: instance.interceptors.request.use((config) => {
      config.headers.set('Authorization', `Bearer ${token}`);
      return config;
    }),
    response: instance.interceptors.response.use(undefined, async (error) => {
      // Of many requests that were sent with an old token, the last may fail after the refresh that the first caused.
      const isRejected = isAxiosError(error) && error.response?.status === 401 && installed?.token === token;
      // The caller gets the response's own error, whatever comes of the refresh.
      if (isRejected) await Promise.allSettled([refreshForAuthFailure(error)]);
      throw error;
    }),
  };
}

type Props = PropsWithChildren<{ injectedHttpInstance?: AxiosInstance; baseURL?: string }>;

/** Mount only one at a time: a second one would remove the first one's interceptors. */
export function HttpClientContextProvider({ injectedHttpInstance, baseURL, children }: Props) {
  const { authResult, refreshForAuthFailure } = useAuth();
  const httpClient = injectedHttpInstance ?? defaultHttpInstance;
  httpClient.defaults.baseURL = baseURL || httpClient.defaults.baseURL || defaultBaseURL;
  // Not in an effect: the children's effects run earlier, and would send their first requests without a token.
  authorize({ instance: httpClient, token: authResult?.accessToken, refreshForAuthFailure });
  const value = useMemo(() => ({ httpClient }), [httpClient]);
  return <HttpClientContext value={value}>{children}</HttpClientContext>;
}

import axios, { type AxiosInstance, type AxiosRequestConfig, isAxiosError } from 'axios';
import { createContext, type PropsWithChildren, useContext, useMemo } from 'react';
import { useOnAppStateChange } from '@/common/helpers';
import { timeLimit } from '@/core/rest/timeLimit';
import { parseUrl } from '@/core/rest/urls';
import { nativeConfiguration } from '@/platform/device/nativeConfiguration';
import { retryFailedReads } from '../queryClient';
import { type AuthContextValue, useAuth } from '../sign-in/useAuth';

/** The API's origin. */
export const defaultBaseURL = nativeConfiguration.apiOrigin;
export const defaultHeaders = { 'Content-Type': 'application/json' };
export const defaultHttpInstance = axios.create({ ...timeLimit, baseURL: defaultBaseURL, headers: defaultHeaders });

const HttpClientContext = createContext<{ httpClient: AxiosInstance }>({ httpClient: defaultHttpInstance });

/** The client for the API. Below the provider, its requests carry the signed-in user's token. */
export const useHttpClient = () => useContext(HttpClientContext);

/** Removes the interceptors from the axios instance that has them now. */
let removeInterceptors = () => {};

/** An app can also request other hosts, which must not get the token. */
function isForApi({ defaults, getUri }: AxiosInstance, config: AxiosRequestConfig) {
  const origin = parseUrl(getUri(config))?.origin;
  return origin !== undefined && origin === parseUrl(defaults.baseURL ?? '')?.origin;
}

function installInterceptors(
  httpClient: AxiosInstance,
  token: string | undefined,
  refreshForAuthFailure: AuthContextValue['refreshForAuthFailure'],
) {
  removeInterceptors();
  if (!token) return;
  const { request, response } = httpClient.interceptors;
  let isCurrent = true;
  const authorization = request.use((config) => {
    if (isForApi(httpClient, config)) config.headers.set('Authorization', `Bearer ${token}`);
    return config;
  });
  const refresh = response.use(undefined, async (error) => {
    // A request with the old token can fail after the token has already been refreshed. Don't refresh again then.
    const isRejected =
      isCurrent && isAxiosError(error) && error.response?.status === 401 && isForApi(httpClient, error.response.config);
    // Ignore whether the refresh fails: the caller gets the original error.
    if (isRejected) await Promise.allSettled([refreshForAuthFailure(error)]);
    throw error;
  });
  removeInterceptors = () => {
    isCurrent = false;
    request.eject(authorization);
    response.eject(refresh);
  };
}

type Props = PropsWithChildren<{ injectedHttpInstance?: AxiosInstance; baseURL?: string }>;

/** Mount only one at a time: a second one would remove the first one's interceptors. */
export function HttpClientContextProvider({ injectedHttpInstance, baseURL, children }: Props) {
  const { authResult, refreshForAuthFailure } = useAuth();
  const token = authResult?.accessToken;
  const httpClient = injectedHttpInstance ?? defaultHttpInstance;
  httpClient.defaults.baseURL = baseURL || httpClient.defaults.baseURL || defaultBaseURL;
  // Not in an effect: the children's effects run earlier, and would send their first requests without a token.
  useMemo(
    () => installInterceptors(httpClient, token, refreshForAuthFailure),
    [httpClient, token, refreshForAuthFailure],
  );
  useOnAppStateChange(retryFailedReads);
  const value = useMemo(() => ({ httpClient }), [httpClient]);
  return <HttpClientContext value={value}>{children}</HttpClientContext>;
}

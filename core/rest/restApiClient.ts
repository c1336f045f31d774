import axios, { type InternalAxiosRequestConfig } from 'axios';
import { APIConfig } from '@/core/config';
import { isSessionEnded } from '@/core/errors/SessionEndedError';
import {
  componentHeaders,
  getAuthToken,
  replaceToken,
  setAuthToken,
  setRefreshAuthHandler,
} from '@/core/session/accessToken';
import { whileSignedIn } from '@/core/session/requestOwner';
import { createEndpoints } from './endpoints';
import { handleResponseError, resendRequest } from './failures';
import { authorizeRequest } from './prepareRequest';
import { timeLimit } from './timeLimit';
import { isOnHostOf } from './urls';

export const { apiBaseURL, apiGraphQLURL } = APIConfig;

const prepare = authorizeRequest(getAuthToken);

/**
 * Drops responses for a signed-out user, so that they reach no screen and a 401 can't close the next user's gate. It
 * wraps the adapter of each request, because a request can replace the client's own adapter.
 */
function guardResponse(config: InternalAxiosRequestConfig) {
  const { adapter, owner } = config;
  if (!owner) return config;
  config.adapter = (sent) => {
    const abandoned = new AbortController();
    // Abort an abandoned GET: Chrome would delay the next request for the same URL by up to 20 seconds. Set the signal
    // on a copy of the config, because axios replaces the error of a request whose own signal is aborted.
    const signal = sent.signal ?? (sent.method === 'get' ? abandoned.signal : undefined);
    const response = whileSignedIn(() => axios.getAdapter(adapter, sent)({ ...sent, signal }), owner);
    response.catch((failure) => {
      if (isSessionEnded(failure)) abandoned.abort();
      // A retry starts from the config of the failed attempt, but needs a signal of its own.
      if (axios.isAxiosError(failure)) failure.config = sent;
    });
    return response;
  };
  return config;
}

/**
 * If the refresh fails, the waiting request fails too, instead of being retried and starting another refresh. A public
 * request needs no token, so it doesn't wait for a sign-in.
 */
function waitForNewToken(refusedAuthorization?: string) {
  if (!refusedAuthorization) return undefined;
  void replaceToken(refusedAuthorization);
  return getAuthToken();
}

const client = axios.create({
  baseURL: apiBaseURL,
  headers: { 'Content-Type': 'application/json' },
  validateStatus: (status) => status < 400,
  ...timeLimit,
});
client.interceptors.request.use(async (config) => guardResponse(await prepare(config)));
client.interceptors.response.use(undefined, handleResponseError(waitForNewToken));
client.interceptors.response.use(undefined, resendRequest(client));

export const restApiClient = {
  client,
  _setAuthToken: setAuthToken,
  _getAuthToken: getAuthToken,
  setRefreshAuthHandler,
  /** Auth headers for an image or file that a component loads directly. They go only to our own hosts. */
  getComponentHeaders: (url?: string | null) => (isOnHostOf(url, apiBaseURL) ? componentHeaders() : undefined),
  getLesMillsVideoHeaders: (url?: string | null) =>
    isOnHostOf(url, APIConfig.videoBaseURL) ? componentHeaders() : undefined,
  graphqlOperationHeaders: async (headers: Record<string, string> = {}) => {
    const prepared = await prepare({ headers: new axios.AxiosHeaders(headers) });
    return prepared.headers.toJSON();
  },
  gqlRequestFailed: replaceToken,
  ...createEndpoints(client),
};

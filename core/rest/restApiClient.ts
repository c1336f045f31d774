import axios from 'axios';
import { APIConfig, CONSUMER_ACCOUNT_ID } from '@/core/config';
import { errorClient } from '@/core/monitoring';
import { authManager } from '@/platform/services/authentication';
import { createEndpoints } from './endpoints';
import { handleResponseError, resendRequest } from './failures';
import { isOnHostOf } from './hosts';
import { authorizeRequest } from './prepareRequest';
import { timeLimit } from './timeLimit';
import { AuthTokenGate } from './tokenGate';

export const { apiBaseURL, apiGraphQLURL } = APIConfig;

type ComponentHeaders = { 'Norvale-Account': string; Authorization?: string };

const gate = new AuthTokenGate();
const accountHeader: ComponentHeaders = { 'Norvale-Account': CONSUMER_ACCOUNT_ID };
let componentHeaders = accountHeader;
let refreshAuth: (() => unknown) | undefined;

/** False while requests with a token wait for a session. */
export const isGateOpen = () => gate.state === 'unlocked';

function _setAuthToken(token?: string | null) {
  if (token) {
    componentHeaders = { ...accountHeader, Authorization: `Bearer ${token}` };
    gate.unlock(token);
  } else {
    gate.lock();
    componentHeaders = accountHeader;
  }
}

const _getAuthToken = () => gate.promise;

/** Closes the gate and asks for a new session, whose token opens it again. */
async function refresh(refusedAuthorization = ''): Promise<unknown> {
  authManager.dropToken(refusedAuthorization.replace('Bearer ', ''));
  _setAuthToken();
  try {
    return await refreshAuth?.();
  } catch (failure) {
    errorClient.notify(failure);
  }
}

const prepare = authorizeRequest(_getAuthToken);

const client = axios.create({
  baseURL: apiBaseURL,
  headers: { 'Content-Type': 'application/json' },
  validateStatus: (status) => status < 400,
  ...timeLimit,
});
client.interceptors.request.use(prepare);
client.interceptors.response.use(undefined, handleResponseError(refresh));
client.interceptors.response.use(undefined, resendRequest(client));

export const restApiClient = {
  client,
  _setAuthToken,
  _getAuthToken,
  setRefreshAuthHandler: (handler: () => unknown) => {
    refreshAuth = handler;
  },
  /** Headers for a picture or file that a component loads by itself: only our own hosts may see them. */
  getComponentHeaders: (address?: string | null) => (isOnHostOf(address, apiBaseURL) ? componentHeaders : undefined),
  getLesMillsVideoHeaders: (address?: string | null) =>
    isOnHostOf(address, APIConfig.videoBaseURL) ? componentHeaders : undefined,
  graphqlOperationHeaders: async (headers: Record<string, string> = {}) => {
    const prepared = await prepare({ headers: new axios.AxiosHeaders(headers) });
    return prepared.headers.toJSON();
  },
  gqlRequestFailed: refresh,
  ...createEndpoints(client),
};

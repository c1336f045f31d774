import axios, { type AxiosError, type AxiosInstance, type AxiosRequestConfig } from 'axios';
import { errorClient } from '@/core/monitoring';
import { setFailedNetworkCall, store } from '@/core/store';
import { ConnectionError } from '@/platform/device/connectionError';
import { parseUrl } from './urls';

const MAX_RESENDS = 3;

/** True for a request that was sent and failed, false for one that was cancelled or never sent. */
const isFailedAttempt = (failure: unknown): failure is AxiosError =>
  axios.isAxiosError(failure) && failure.request !== undefined && !axios.isCancel(failure);

export const getRequestErrorInfo = (config: AxiosRequestConfig) => {
  const params = config.params && Object.fromEntries(Object.keys(config.params).map((key) => [key, 'redacted']));
  const url = parseUrl(axios.getUri({ ...config, params }));
  return {
    method: config.method,
    path: url && url.pathname + url.search,
    // The report's format has this spelling: don't correct it.
    correnlationID: config.headers?.['Norvale-Correlation-Id'],
    systemTimeOfRequest: config.headers?.['Norvale-Device-System-Time'],
  };
};

export const getResponseErrorInfo = ({ name, message, code, response }: AxiosError) => {
  const { 'set-cookie': _, ...headers }: Record<string, unknown> = { ...response?.headers };
  return { name, message, code: code ?? 'none', headers, status: String(response?.status ?? -1) };
};

export const handleResponseError =
  (refresh: (refusedAuthorization?: string) => unknown) => async (failure: unknown) => {
    if (!isFailedAttempt(failure)) throw failure;
    if (!failure.response) store.dispatch(setFailedNetworkCall());
    if (failure.response?.status === 401) await refresh(failure.config?.headers.get('Authorization')?.toString());
    else
      errorClient.notify(failure, (report) => {
        report.addMetadata('request', getRequestErrorInfo(failure.config ?? {}));
        report.addMetadata('response', getResponseErrorInfo(failure));
      });
    throw failure;
  };

/** Retrying a 401 is safe. A request without a response may have been processed, so it must be idempotent. */
export function onRequestRetryCondition({ response, config }: AxiosError): boolean {
  if (response) return response.status === 401 && config !== undefined;
  return config?.idempotent ?? config?.method !== 'post';
}

/**
 * On Android, React Native reports its time limit like a lost connection. Only the text "timeout", which it puts in place
 * of a response, tells them apart. Reading that text throws if the request expects anything but text.
 */
const isTimeout = ({ code, request }: AxiosError) =>
  code === axios.AxiosError.ETIMEDOUT || (request?.responseType === '' && request.responseText === 'timeout');

/**
 * The last error interceptor: retries, or rejects to the caller (with a `ConnectionError` if there was no response).
 */
export const resendRequest = (client: AxiosInstance) => async (failure: unknown) => {
  if (!isFailedAttempt(failure)) throw failure;
  const { config, response } = failure;
  const resent = config?.resent ?? 0;
  // Don't retry after a timeout: the user has already waited long enough.
  if (config && onRequestRetryCondition(failure) && resent < MAX_RESENDS && !isTimeout(failure))
    return client.request({ ...config, resent: resent + 1 });
  throw response ? failure : new ConnectionError(failure);
};

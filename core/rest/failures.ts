import axios, { type AxiosError, type AxiosInstance, type AxiosRequestConfig } from 'axios';
import { errorClient } from '@/core/monitoring';
import { setFailedNetworkCall, store } from '@/core/store';
import { parseAddress } from './hosts';

const MAX_RESENDS = 3;

/** A failed attempt to reach a server, as opposed to a request that was cancelled or never left. */
const isFailedAttempt = (failure: unknown): failure is AxiosError =>
  axios.isAxiosError(failure) && failure.request !== undefined && !axios.isCancel(failure);

export const getRequestErrorInfo = (config: AxiosRequestConfig) => {
  const params = config.params && Object.fromEntries(Object.keys(config.params).map((key) => [key, 'redacted']));
  const address = parseAddress(axios.getUri({ ...config, params }));
  return {
    method: config.method,
    path: address && address.pathname + address.search,
    correlnationID: config.headers?.['Norvale-Correlation-Id'],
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

export const onRequestRetryCondition = ({ response, config }: AxiosError): boolean =>
  response ? response.status === 401 && config !== undefined : true;

export const resendRequest = (client: AxiosInstance) => async (failure: unknown) => {
  if (!isFailedAttempt(failure) || !failure.config || !onRequestRetryCondition(failure)) throw failure;
  const { resent = 0 } = failure.config;
  // One that ran out of time may well have arrived, and the user has waited long enough.
  if (resent >= MAX_RESENDS || failure.code === axios.AxiosError.ETIMEDOUT) throw failure;
  return client.request({ ...failure.config, resent: resent + 1 });
};

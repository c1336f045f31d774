/*
 * Supplies the HTTP client for the kit's requests through a context. Where no provider is mounted,
 * `useHttpClient` returns the shared default instance.
 */
import axios, { type AxiosInstance } from 'axios';
import { createContext, type PropsWithChildren, useContext } from 'react';
import { timeLimit } from '@/core/rest/timeLimit';
import { nativeConfiguration } from '@/platform/device/nativeConfiguration';

export const defaultBaseURL = nativeConfiguration.apiOrigin;
export const defaultHeaders = { 'Content-Type': 'application/json' };
/**
 * Created once, when the module loads. Changes to it, such as added interceptors, therefore affect
 * everything that uses the default.
 */
export const defaultHttpInstance = axios.create({ ...timeLimit, baseURL: defaultBaseURL, headers: defaultHeaders });

const HttpClientContext = createContext<{ httpClient: AxiosInstance }>({ httpClient: defaultHttpInstance });

export const useHttpClient = () => useContext(HttpClientContext);

type Props = PropsWithChildren<{ injectedHttpInstance?: AxiosInstance; baseURL?: string }>;

/**
 * An injected instance is used as it is, with its own headers and time limit.
 */
export function HttpClientContextProvider({ injectedHttpInstance = defaultHttpInstance, children }: Props) {
  return <HttpClientContext value={{ httpClient: injectedHttpInstance }}>{children}</HttpClientContext>;
}

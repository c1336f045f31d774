import type { AxiosInstance } from 'axios';

/** Drops "/v1" from the path if the axios instance's `baseURL` already ends with it. */
export const getV1Endpoint = ({ defaults: { baseURL = '' } }: Pick<AxiosInstance, 'defaults'>, path: string) =>
  baseURL.endsWith('/v1') ? path.replace('/v1', '') : path;

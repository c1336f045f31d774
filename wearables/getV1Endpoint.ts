import type { AxiosInstance } from 'axios';

/** The path to ask for on this instance, whose base address may name the version already. */
export const getV1Endpoint = ({ defaults: { baseURL = '' } }: Pick<AxiosInstance, 'defaults'>, path: string) =>
  baseURL.endsWith('/v1') ? path.replace('/v1', '') : path;

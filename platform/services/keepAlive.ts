import type { AxiosRequestConfig } from 'axios';

/** Request options for a small write that must survive the page's unload. A phone needs none. */
export const keepAlive: AxiosRequestConfig = {};

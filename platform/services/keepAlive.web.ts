import type { AxiosRequestConfig } from 'axios';

// The browser aborts an XMLHttpRequest when its page unloads. Keepalive requests share a limit of 64 kB.
export const keepAlive: AxiosRequestConfig = { adapter: 'fetch', fetchOptions: { keepalive: true } };

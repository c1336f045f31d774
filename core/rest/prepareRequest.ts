import type { InternalAxiosRequestConfig } from 'axios';
import { CONSUMER_ACCOUNT_ID } from '@/core/config';
import { localISOString } from '@/core/format';
import { getPreferredLocales } from '@/core/units';
import { uuidV1 } from '@/platform/device/crypto';
import { type RequestOwner, requestOwner, whileSignedIn } from './requestOwner';

declare module 'axios' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: joins the library's own
  interface AxiosRequestConfig {
    /** The user who made the request: remembered through every attempt. */
    owner?: RequestOwner;
    /** How many times the request has been sent again. */
    resent?: number;
    /** Whether the request may be sent again after a lost connection. By default every method but POST is. */
    idempotent?: boolean;
  }
}

export const buildCommonHeaders = () => ({
  'Norvale-Correlation-Id': uuidV1(),
  'Norvale-Device-System-Time': localISOString(),
});

/** Runs before every attempt, so a request that is sent again gets a new token, correlation id and time. */
export const authorizeRequest =
  (nextToken: () => Promise<string>) =>
  async <Config extends Pick<InternalAxiosRequestConfig, 'headers' | 'withCredentials' | 'owner'>>(config: Config) => {
    const { headers } = config;
    if (config.withCredentials !== false) {
      config.owner ??= requestOwner();
      const token = await whileSignedIn(nextToken, config.owner);
      headers.set('Authorization', `Bearer ${token}`);
    }
    const account = headers.get('Norvale-Account');
    if (account === undefined || account === null) headers.set('Norvale-Account', CONSUMER_ACCOUNT_ID);
    // `false` leaves the header out and stays through further attempts, where a deleted one would be filled in.
    if (account === '') headers.set('Norvale-Account', false);
    headers.set('Accept-Language', getPreferredLocales().join(', '));
    headers.set(buildCommonHeaders());
    return config;
  };

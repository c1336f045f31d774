import type { InternalAxiosRequestConfig } from 'axios';
import { CONSUMER_ACCOUNT_ID } from '@/core/config';
import { localISOString } from '@/core/format';
import { type RequestOwner, requestOwner, whileSignedIn } from '@/core/session/requestOwner';
import { isSignedIn, store } from '@/core/store';
import { getPreferredLocales } from '@/core/units';
import { uuidV1 } from '@/platform/device/crypto';

declare module 'axios' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: only an interface can augment the axios type
  interface AxiosRequestConfig {
    /** The user who made the request. It stays the same across retries. */
    owner?: RequestOwner;
    /** How many times the request has been retried. */
    resent?: number;
    /** Whether the request may be retried after a lost connection. Defaults to true for every method but POST. */
    idempotent?: boolean;
  }
}

export const buildCommonHeaders = () => ({
  'Norvale-Correlation-Id': uuidV1(),
  'Norvale-Device-System-Time': localISOString(),
});

/** Runs before every attempt, so that a retry gets a fresh token, correlation id and timestamp. */
export const authorizeRequest =
  (nextToken: () => Promise<string>) =>
  async <Config extends Pick<InternalAxiosRequestConfig, 'headers' | 'withCredentials' | 'owner'>>(config: Config) => {
    const { headers } = config;
    const needsToken = config.withCredentials !== false;
    // While nobody is signed in, a request without a token belongs to nobody: a sign-in's own requests must outlive it.
    if (needsToken || isSignedIn(store.getState().appState.authStatus)) config.owner ??= requestOwner();
    if (needsToken) {
      const token = await whileSignedIn(nextToken, config.owner);
      headers.set('Authorization', `Bearer ${token}`);
    }
    const account = headers.get('Norvale-Account');
    if (account === undefined || account === null) headers.set('Norvale-Account', CONSUMER_ACCOUNT_ID);
    // axios omits a header set to `false`. Deleting it instead would let a retry fill in the default account.
    if (account === '') headers.set('Norvale-Account', false);
    headers.set('Accept-Language', getPreferredLocales().join(', '));
    headers.set(buildCommonHeaders());
    return config;
  };

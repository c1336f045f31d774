import type { ApolloClient } from '@apollo/client';
import { useEffect } from 'react';
import { errorClient, reducedFailure } from '@/core/monitoring';

type Initializer = (client: ApolloClient) => Promise<void>;

export const initializeCache = (client: ApolloClient, initializers: readonly Initializer[]) =>
  Promise.all(initializers.map((initialize) => initialize(client)));

/** Fills the cache with results that are stored on the device. Pass a constant list of initializers. */
export function useLocalCache(client: ApolloClient, initializers: readonly Initializer[]) {
  useEffect(() => {
    initializeCache(client, initializers).catch((failure) => {
      console.warn('There was a problem initializing the local cache entries', reducedFailure(failure));
      errorClient.notify(failure);
    });
  }, [client, initializers]);
}

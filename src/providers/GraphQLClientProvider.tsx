import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { type ReactNode, useEffect, useState } from 'react';
import { sessionEndedObservable$ } from '@/core/store';
import { createClient, setApolloClient } from '@/graphql/client';

/** One client for the whole run. Its cache belongs to one session and is emptied when that ends. */
export function GraphQLClientProvider({ children }: { children: ReactNode }) {
  const [client] = useState(() => {
    const created = createClient();
    setApolloClient(created);
    return created;
  });
  useEffect(() => {
    const subscription = sessionEndedObservable$.subscribe(() => emptyClient(client));
    return () => subscription.unsubscribe();
  }, [client]);
  return <ApolloProvider client={client}>{children}</ApolloProvider>;
}

/**
 * `resetStore` alone would empty the cache only a tick later. Nobody waits for the queries that it refetches: without
 * a session they fail or wait for a sign-in, and their hooks receive the outcome.
 */
function emptyClient(client: ApolloClient) {
  void Promise.allSettled([client.cache.reset(), client.resetStore()]);
}

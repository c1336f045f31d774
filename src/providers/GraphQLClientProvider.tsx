import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { type ReactNode, useEffect, useState } from 'react';
import { sessionEndedObservable$ } from '@/core/store';
import { createClient, setApolloClient } from '@/graphql/client';

/** Provides one Apollo client for the app's lifetime. Its cache is cleared when a session ends. */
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
 * Not `resetStore`, which does the same a moment later, and cancels what the next user has requested by then. The ended
 * session's own requests have been cancelled by `sessionLink`. The refetched queries aren't awaited: without a session
 * they fail or wait for a sign-in, and their hooks receive the result.
 */
function emptyClient(client: ApolloClient) {
  void Promise.allSettled([client.cache.reset(), client.refetchObservableQueries()]);
}

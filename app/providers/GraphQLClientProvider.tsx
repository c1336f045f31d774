import type { ApolloClient } from '@apollo/client';
import { getApolloContext } from '@apollo/client/react';
import { type ReactNode, useEffect, useState } from 'react';
import { sessionEndedObservable$ } from '@/core/store';
import { createClient, setApolloClient } from '@/graphql/client';

/** Creates the client when a component first asks for it. The landing screen doesn't, and so shows sooner. */
function createContextValue() {
  let client: ApolloClient | undefined;
  return {
    get client() {
      if (!client) {
        client = createClient();
        setApolloClient(client);
      }
      return client;
    },
    empty() {
      if (client) emptyClient(client);
    },
  };
}

/** Provides one Apollo client for the app's lifetime. Its cache is cleared when a session ends. */
export function GraphQLClientProvider({ children }: { children: ReactNode }) {
  const [value] = useState(createContextValue);
  useEffect(() => {
    const subscription = sessionEndedObservable$.subscribe(value.empty);
    return () => subscription.unsubscribe();
  }, [value]);
  const ApolloContext = getApolloContext();
  return <ApolloContext value={value}>{children}</ApolloContext>;
}

/**
 * Not `resetStore`, which does the same a moment later, and cancels what the next user has requested by then. The ended
 * session's own requests have been cancelled by `sessionLink`. The refetched queries aren't awaited: without a session
 * they fail or wait for a sign-in, and their hooks receive the result.
 */
function emptyClient(client: ApolloClient) {
  void Promise.allSettled([client.cache.reset(), client.refetchObservableQueries()]);
}

import { ApolloProvider } from '@apollo/client/react';
import { type ReactNode, useEffect, useState } from 'react';
import { getAuthUserId, userIdObservable$ } from '@/core/store';
import { createClient, setApolloClient } from '@/graphql/client';
import { emptyClient } from './emptyClient';

/** One client for the whole run. What it holds belongs to one person: another one starts with an empty cache. */
export function GraphQLClientProvider({ children }: { children: ReactNode }) {
  const [client] = useState(() => {
    const created = createClient();
    setApolloClient(created);
    return created;
  });
  useEffect(() => {
    let owner = getAuthUserId();
    const subscription = userIdObservable$.subscribe((userId) => {
      if (owner && owner !== userId) emptyClient(client);
      owner = userId;
    });
    return () => subscription.unsubscribe();
  }, [client]);
  return <ApolloProvider client={client}>{children}</ApolloProvider>;
}

import type { ApolloClient } from '@apollo/client';

/**
 * Forgets all server data at once. Queries that are still shown are asked again, which can take until the next
 * sign-in, so nobody waits for them; those that were on their way are cut off, and their screens hear of it.
 */
export function emptyClient(client: ApolloClient) {
  const ignore = () => undefined;
  client.cache.reset().catch(ignore);
  client.resetStore().catch(ignore);
}

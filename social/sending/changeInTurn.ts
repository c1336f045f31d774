import type { ApolloCache, ApolloClient } from '@apollo/client';
import type { TaskQueue } from '@/core/async';
import { requestOwner, whileSignedIn } from '@/core/session';
import { optimisticId } from '@/graphql/writes';

/**
 * Shows a change at once, but sends it only after the previous request in the queue has ended. Otherwise the later of
 * two changes could reach the server first. An `optimisticResponse` would show the change only when its request starts,
 * so this uses an optimistic layer of its own.
 */
export async function changeInTurn(
  client: ApolloClient,
  inTurn: TaskQueue,
  update: (cache: ApolloCache) => void,
  send: () => Promise<unknown>,
) {
  const owner = requestOwner();
  const layer = optimisticId('optimistic_id_');
  client.cache.recordOptimisticTransaction(update, layer);
  try {
    await inTurn(() => whileSignedIn(send, owner));
  } finally {
    client.cache.removeOptimistic(layer);
  }
}

import type { ApolloCache, ApolloClient } from '@apollo/client';
import { createTaskQueue, holdLogOut, type TaskQueue } from '@/core/async';
import { perUser, requestOwner, whileSignedIn } from '@/core/session';
import { optimisticId } from '@/graphql/writes';

/** By the id of the post. A post can be on several screens, so the queues belong to none of them. */
const currentQueues = perUser(() => new Map<string, TaskQueue>());

/**
 * Shows a change to a post at once, but sends it only after the previous change to that post has ended. Otherwise the
 * later one could reach the server first. An `optimisticResponse` would show the change only when its request starts, so
 * this uses an optimistic layer of its own.
 */
export async function changeInTurn(
  client: ApolloClient,
  postId: string,
  update: (cache: ApolloCache) => void,
  send: () => Promise<unknown>,
) {
  const owner = requestOwner();
  const queues = currentQueues();
  const inTurn = queues.get(postId) ?? createTaskQueue();
  queues.set(postId, inTurn);
  const layer = optimisticId('optimistic_id_');
  client.cache.recordOptimisticTransaction(update, layer);
  try {
    await holdLogOut(inTurn(() => whileSignedIn(send, owner)));
  } finally {
    client.cache.removeOptimistic(layer);
  }
}

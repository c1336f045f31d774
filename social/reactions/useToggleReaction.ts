import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import { bothEdgesDebounce } from '@/common/helpers';
import { Analytics, Events } from '@/core/analytics';
import { createTaskQueue, type TaskQueue } from '@/core/async';
import { errorClient } from '@/core/monitoring';
import { requestOwner, whileSignedIn } from '@/core/session';
import { getAuthUserId } from '@/core/store';
import { optimisticId } from '@/graphql/writes';
import { CreateReactionDocument, UndoReactionDocument } from '../queries/reactions.generated';
import {
  addCurrentUserReactionToCachedPost,
  readReactionTotals,
  removeCurrentUserReactionFromCachedPost,
} from './reactionTotals';

/** Returns a function that adds the user's reaction or takes it back. `url` is the image of an animated emoji. */
export function useToggleReaction({ id }: { id: string }) {
  const client = useApolloClient();
  return useMemo(() => {
    const inTurn = createTaskQueue();
    return bothEdgesDebounce((type: string, url?: string | null) => {
      // No alert is needed: the user sees that the count changes back.
      toggleReaction(client, { postId: id, type, url }, inTurn).catch(errorClient.notify);
    }, 100);
  }, [client, id]);
}

type Reaction = { postId: string; type: string; url?: string | null };

/**
 * Shows the change at once, but sends it only after the previous request has ended. Otherwise an undo could reach the
 * server before the reaction itself. An `optimisticResponse` would show the change only when its request starts, so
 * this uses an optimistic layer of its own.
 */
async function toggleReaction(client: ApolloClient, { postId, type, url }: Reaction, inTurn: TaskQueue) {
  const userId = getAuthUserId();
  const owner = requestOwner();
  const totals = readReactionTotals(client.cache, postId);
  if (!totals || !userId) return;

  const isUndo = totals.some((total) => total.type === type && total.userHasReacted);
  const update = isUndo
    ? removeCurrentUserReactionFromCachedPost(type, postId)
    : addCurrentUserReactionToCachedPost(type, postId, url);
  const send = (): Promise<unknown> =>
    isUndo
      ? client.mutate({ mutation: UndoReactionDocument, variables: { input: { postId, userId, type } }, update })
      : client.mutate({ mutation: CreateReactionDocument, variables: { input: { postId, type } }, update });

  const layer = optimisticId('optimistic_id_');
  client.cache.recordOptimisticTransaction(update, layer);
  try {
    await inTurn(() => whileSignedIn(send, owner));
  } finally {
    client.cache.removeOptimistic(layer);
  }
  await Analytics.track(isUndo ? Events.circle.social.removeReaction : Events.circle.social.addReaction);
}

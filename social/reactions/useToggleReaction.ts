import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import { bothEdgesDebounce } from '@/common/helpers';
import { Analytics, Events } from '@/core/analytics';
import { errorClient } from '@/core/monitoring';
import { getAuthUserId } from '@/core/store';
import { CreateReactionDocument, UndoReactionDocument } from './reactions.generated';
import {
  addCurrentUserReactionToCachedPost,
  readReactionTotals,
  removeCurrentUserReactionFromCachedPost,
} from './reactionTotals';

/** Returns a function that adds the user's reaction or takes it back. `url` is the image of an animated emoji. */
export function useToggleReaction({ id }: { id: string }) {
  const client = useApolloClient();
  return useMemo(
    () =>
      bothEdgesDebounce((type: string, url?: string | null) => {
        // No alert: Apollo drops the optimistic change, so the user sees the count return.
        toggleReaction(client, id, type, url).catch(errorClient.notify);
      }, 100),
    [client, id],
  );
}

async function toggleReaction(client: ApolloClient, postId: string, type: string, url?: string | null) {
  const userId = getAuthUserId();
  const totals = readReactionTotals(client.cache, postId);
  if (!totals || !userId) return;
  const reaction = { __typename: 'Reaction', id: `optimistic_id_${Math.random()}`, postId, userId, type } as const;

  if (totals.some((total) => total.type === type && total.userHasReacted)) {
    await client.mutate({
      mutation: UndoReactionDocument,
      variables: { input: { postId, userId, type } },
      optimisticResponse: { undoReaction: { __typename: 'UndoReactionPayload', reaction } },
      update: removeCurrentUserReactionFromCachedPost(type, postId),
    });
    await Analytics.track(Events.circle.social.removeReaction);
  } else {
    await client.mutate({
      mutation: CreateReactionDocument,
      variables: { input: { postId, type } },
      optimisticResponse: { createReaction: { __typename: 'CreateReactionPayload', reaction } },
      update: addCurrentUserReactionToCachedPost(type, postId, url),
    });
    await Analytics.track(Events.circle.social.addReaction);
  }
}

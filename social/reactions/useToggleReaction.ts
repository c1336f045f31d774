/*
 * Toggles the signed-in user's reaction to a post. Taps are debounced, then the cached totals
 * decide whether to create or undo the reaction. One cache update and one request are built for
 * that direction and handed to `changeInTurn`, with a check against the reloaded post to tell
 * whether the change was stored. Errors end up in the error client.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import { bothEdgesDebounce } from '@/common/helpers';
import type { ReactionTotal } from '@/common/social-ui';
import { Analytics, Events } from '@/core/analytics';
import { errorClient } from '@/core/monitoring';
import { getAuthUserId } from '@/core/store';
import { changeOnce } from '@/graphql/writes';
import { CreateReactionDocument, UndoReactionDocument } from '../queries/reactions.generated';
import { changeInTurn } from '../sending/changeInTurn';
import { loadChangedPost } from '../sending/changePost';
import {
  addCurrentUserReactionToCachedPost,
  readReactionTotals,
  removeCurrentUserReactionFromCachedPost,
} from './reactionTotals';

/** Returns a function that adds the user's reaction or takes it back. `url` is the image of an animated emoji. */
export function useToggleReaction({ id }: { id: string }) {
  const client = useApolloClient();
  // The debounced function holds timing state, so it must outlive re-renders. It is replaced only
  // for another client or post.
  return useMemo(
    () =>
      bothEdgesDebounce((type: string, url?: string | null) => {
        // No alert is needed: the user sees that the count changes back.
        toggleReaction(client, { postId: id, type, url }).catch(errorClient.notify);
      }, 100),
    [client, id],
  );
}

type Reaction = { postId: string; type: string; url?: string | null };

async function toggleReaction(client: ApolloClient, { postId, type, url }: Reaction) {
  const userId = getAuthUserId();
  const totals = readReactionTotals(client.cache, postId);
  // Nothing is sent if the post is deleted or not cached, or if no user is signed in.
  if (!totals || !userId) return;

  const isReaction = (total: ReactionTotal) => total.type === type && total.userHasReacted;
  // The totals include optimistic changes, so the direction follows what the user sees. It is
  // fixed here, before any waiting, so that a retry can't flip it.
  const isUndo = totals.some(isReaction);
  const update = isUndo
    ? removeCurrentUserReactionFromCachedPost(type, postId)
    : addCurrentUserReactionToCachedPost(type, postId, url);
  const send = (): Promise<unknown> =>
    isUndo
      ? client.mutate({ mutation: UndoReactionDocument, variables: { input: { postId, userId, type } }, update })
      : client.mutate({ mutation: CreateReactionDocument, variables: { input: { postId, type } }, update });

  async function isStored() {
    const post = await loadChangedPost(client, postId);
    // The reaction's presence must differ from `isUndo`: after an undo it has to be gone, after an
    // addition it has to be there. A post that isn't active counts as not stored.
    return post?.__typename === 'ActivePost' && Boolean(post.reactionTotals?.some(isReaction)) !== isUndo;
  }
  // `update` is also passed to the mutation. Running it twice is harmless, because it leaves a
  // total alone that already has the wanted state. If the change fails, the error skips the
  // tracking below.
  await changeInTurn(client, postId, update, () => changeOnce(send, isStored));
  await Analytics.track(isUndo ? Events.circle.social.removeReaction : Events.circle.social.addReaction);
}

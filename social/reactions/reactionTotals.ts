import type { ApolloCache } from '@apollo/client';
import { safeCacheUpdate } from '@/graphql/writes';
import { type UseToggleReaction_PostFragment, UseToggleReaction_PostFragmentDoc } from '../queries/reactions.generated';

type Totals = NonNullable<Extract<UseToggleReaction_PostFragment, { __typename: 'ActivePost' }>['reactionTotals']>;

/**
 * Sets whether the user has reacted with `type`. If the total already says so, its count stays: a refetch may have
 * brought the change before the mutation's response, or the reaction that is being undone may have failed.
 */
function withUserReaction(totals: Totals, type: string, userHasReacted: boolean, url?: string | null): Totals {
  if (userHasReacted && !totals.some((total) => total.type === type))
    return [...totals, { __typename: 'ReactionTotal', type, url: url ?? null, count: 1, userHasReacted }];
  return totals.map((total) =>
    total.type === type && Boolean(total.userHasReacted) !== userHasReacted
      ? { ...total, userHasReacted, count: (total.count ?? 0) + (userHasReacted ? 1 : -1) }
      : total,
  );
}

const entryOf = (cache: ApolloCache, id: string) => ({
  id: cache.identify({ __typename: 'ActivePost', id }),
  fragment: UseToggleReaction_PostFragmentDoc,
});

/** Includes optimistic changes. Undefined if the post is deleted or not cached. */
export function readReactionTotals(cache: ApolloCache, postId: string) {
  const post = cache.readFragment(entryOf(cache, postId), true);
  return post?.__typename === 'ActivePost' ? (post.reactionTotals ?? []) : undefined;
}

const updateTotals = (postId: string, change: (totals: Totals) => Totals) =>
  safeCacheUpdate((cache: ApolloCache) => {
    cache.updateFragment(entryOf(cache, postId), (post) =>
      post?.__typename === 'ActivePost' ? { ...post, reactionTotals: change(post.reactionTotals ?? []) } : undefined,
    );
  });

export const addCurrentUserReactionToCachedPost = (type: string, postId: string, url?: string | null) =>
  updateTotals(postId, (totals) => withUserReaction(totals, type, true, url));

export const removeCurrentUserReactionFromCachedPost = (type: string, postId: string) =>
  updateTotals(postId, (totals) => withUserReaction(totals, type, false));

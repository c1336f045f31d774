export type ListedPost = {
  __typename: string;
  message?: string | null;
  author?: { isBlocking: boolean | null } | null;
  content?: { weeklyCircleWinners?: unknown; challenge?: unknown } | null;
};
export type ListedThread = ListedPost & {
  replyCount: number | null;
  replies?: { edges: readonly { node: ListedPost }[] } | null;
};

/** Leaves out deleted posts and those of users who block this one. */
export const isShown = (post: ListedPost) =>
  post.__typename === 'ActivePost' && post.author?.isBlocking === false && typeof post.message === 'string';

/**
 * Removes hidden replies from a post and from its count. Those that haven't been fetched still count, because the app
 * can't know which of them are hidden.
 */
export function withShownReplies<Thread extends ListedThread>(post: Thread, isReplyShown = isShown): Thread {
  const fetched = post.replies?.edges ?? [];
  const edges = fetched.filter(({ node }) => isReplyShown(node));
  const hidden = fetched.length - edges.length;
  if (hidden === 0) return post;
  return { ...post, replies: { ...post.replies, edges }, replyCount: Math.max(0, (post.replyCount ?? 0) - hidden) };
}

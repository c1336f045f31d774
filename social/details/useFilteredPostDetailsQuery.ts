import { useMemo, useState } from 'react';
import { thread } from '../queries/postLists';
import type { Comment, Thread } from '../queries/threadTypes';

const isListed = (comment: Comment) =>
  comment.__typename === 'ActivePost' && comment.author?.isBlocking === false && typeof comment.message === 'string';

/** The count falls only by the hidden comments that have been fetched, because nothing is known of the others. */
function withListedComments(post: Thread): Thread {
  const { replies, replyCount } = post;
  if (!replies) return post;
  const edges = replies.edges.filter(({ node }) => isListed(node));
  const hidden = replies.edges.length - edges.length;
  return hidden ? { ...post, replies: { ...replies, edges }, replyCount: (replyCount ?? 0) - hidden } : post;
}

/** The post without its deleted comments and those of users who block this one. Until it has loaded it may be partial. */
export function useFilteredPostDetailsQuery(id: string) {
  const { data, previousData, loading, error, networkStatus, refetch } = thread.useQuery(id, {
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    returnPartialData: true,
  });
  // A failed reload must not unmount the composer with what the user has typed.
  const stored = (data ?? previousData)?.post;
  const post = useMemo(() => (stored ? withListedComments(stored) : undefined), [stored]);

  // The server returns null for a post that is unknown, or in a circle that the user may not read.
  const hasFailed = !loading && (Boolean(error) || !post);
  const [hasLoaded, setHasLoaded] = useState(false);
  if (!hasLoaded && !loading && !hasFailed) setHasLoaded(true);

  // The failure comes back as `error`.
  const reload = () => void refetch().catch(() => undefined);
  return { post, loading, hasLoaded, hasFailed, networkStatus, reload };
}

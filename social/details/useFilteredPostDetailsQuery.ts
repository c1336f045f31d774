import { NetworkStatus } from '@apollo/client';
import { useMemo, useState } from 'react';
import { reloadOnOpen } from '@/graphql/client';
import { thread } from '../queries/postLists';
import { withShownReplies } from '../queries/shownPosts';

/**
 * The post without deleted comments and those of users who block the signed-in user. Until it has loaded, it may lack
 * fields.
 */
export function useFilteredPostDetailsQuery(id: string) {
  const { data, previousData, error, networkStatus, refetch, ...query } = thread.useQuery(id, {
    ...reloadOnOpen(),
    returnPartialData: true,
    notifyOnNetworkStatusChange: true,
  });
  // Keep the previous post if a reload fails. Otherwise the composer would unmount, and lose what the user has typed.
  const stored = (data ?? previousData)?.post;
  const post = useMemo(() => (stored ? withShownReplies(stored) : undefined), [stored]);

  // While a loaded post is loaded again, the user can still read it and write a comment.
  const [hasLoaded, setHasLoaded] = useState(false);
  const isRefreshing = networkStatus === NetworkStatus.refetch && hasLoaded && post !== undefined;
  const loading = query.loading && !isRefreshing;

  // The server returns null for a post that is unknown, or in a circle that the user may not read.
  const hasFailed = !loading && (Boolean(error) || !post);
  if (!hasLoaded && !loading && !hasFailed) setHasLoaded(true);

  // Ignore the rejection: `error` is set too.
  const reload = () => void refetch().catch(() => undefined);
  return { post, loading, hasLoaded, hasFailed, isRefreshing, reload };
}

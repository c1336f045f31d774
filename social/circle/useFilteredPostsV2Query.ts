import { useMemo } from 'react';
import { firstPageWhileLoading } from '@/common/lists';
import { Feature, useFeatures } from '@/core/features';
import type { ListedPost } from '../post/list/postListEntries';
import { discussions, feedOptions } from '../queries/postLists';
import { createPostFilter } from './postFilter';

/** A circle's discussions, without the posts and comments that must not be shown. */
export function useFilteredPostsV2Query(circleId: string) {
  const query = discussions.useQuery(circleId, feedOptions);
  // If a cache update leaves out one of this query's fields, Apollo reloads the list. Show the previous rows until
  // then.
  const { edges, pageInfo } = (query.data ?? query.previousData)?.postsV2 ?? {};

  const features = useFeatures(Feature.weeklyCircleWinnersPosts, Feature.challengesScreen);
  const shownPosts = useMemo(() => createPostFilter<ListedPost>(features), [features]);
  const { networkStatus } = query;
  const posts = useMemo(
    () => shownPosts(firstPageWhileLoading(edges ?? [], networkStatus).map(({ node }) => node)),
    [edges, networkStatus, shownPosts],
  );
  return { query, posts, pageInfo };
}

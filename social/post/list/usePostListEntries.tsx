/*
 * Turns a list's data into rows and supplies the functions that render them. The entries are
 * recomputed only when a field that shapes them changes. Presses and load requests pass through
 * callbacks with a fixed identity to the memoized row components, so a parent that renders again
 * with new functions leaves the rows alone.
 */
import { useCallback, useMemo } from 'react';
import { Platform } from 'react-native';
import { useStableCallback } from '@/common/helpers';
import { ParentType } from '@/graphql/schemaTypes.generated';
import type { InCircle } from '../../queries/postTypes';
import { SharedUIPost } from '../SharedUIPost';
import { LoadMoreButton, PostListItem, type PressPost } from './PostListItem';
import { type PostList, type PostListEntry, postListEntries } from './postListEntries';

export type { PostListEntry } from './postListEntries';

/** How many screens of rows stay rendered. */
export const postsWindowSize = Platform.OS === 'android' ? 7 : 21;

/** The callbacks may change with every render. That doesn't re-render the rows. */
interface Options extends Omit<PostList, 'canLoadMoreComments'>, InCircle {
  onPressPost?: PressPost;
  onPressPostReply: PressPost;
  loadMoreReplies: (postId: string, parentType: ParentType) => void;
  /**
   * Its presence alone decides whether the list offers earlier comments, which is why
   * `canLoadMoreComments` is not an option of its own.
   */
  loadMoreTopLevelComments?: () => void;
}

const keyExtractor = ({ key }: PostListEntry) => key;

/** The rows of a list of posts, with the functions that a `FlatList` needs for them. */
export function usePostListEntries(options: Options) {
  const { topLevelType, posts, loading, error, secondLevelLimit, parentId, totalCommentCount } = options;
  const { loadingMoreForPostId, highlightPostWithId, isAnnouncement } = options;
  const { circleId, circle, isReadOnly, updateCacheOnJoinCircle } = options;
  // Reduced to a boolean before the memo, because the callback itself may be new on each render
  // and would cause the entries to be rebuilt.
  const canLoadMoreComments = Boolean(options.loadMoreTopLevelComments);
  // This helps only while `posts` stays the same array. A caller that maps its data on each render
  // gets new entries each time, and then the comparison in the rows has to prevent the work.
  const entries = useMemo(
    () =>
      postListEntries({
        topLevelType,
        posts,
        loading,
        error,
        secondLevelLimit,
        parentId,
        totalCommentCount,
        canLoadMoreComments,
        loadingMoreForPostId,
        highlightPostWithId,
        isAnnouncement,
      }),
    [
      topLevelType,
      posts,
      loading,
      error,
      secondLevelLimit,
      parentId,
      totalCommentCount,
      canLoadMoreComments,
      loadingMoreForPostId,
      highlightPostWithId,
      isAnnouncement,
    ],
  );

  const pressPost = useStableCallback(options.onPressPost);
  // The stable wrapper exists even without a callback. Passing undefined in that case lets the row
  // leave out its `onPress`.
  const onPressPost = options.onPressPost && pressPost;
  const onPressPostReply = useStableCallback(options.onPressPostReply);
  // A reply button sends the id of its post, and the button for the list's own comments sends
  // none.
  const onLoadMore = useStableCallback((postId?: string) =>
    postId ? options.loadMoreReplies(postId, ParentType.POST) : options.loadMoreTopLevelComments?.(),
  );

  // Pass the entry's fields as separate props. The entry itself is a new object whenever the list changes, and would
  // re-render its row.
  const renderPostEntry = useCallback(
    ({ item: { key, ...entry } }: { item: PostListEntry }) => {
      if (entry.tag === 'loading') return <SharedUIPost.Loading postType={entry.postType} />;
      // Built from the single fields, so that the dependencies below don't include an object that
      // is new on every render.
      const inCircle = { circleId, circle, isReadOnly, updateCacheOnJoinCircle };
      if (entry.tag === 'load-more-posts') return <LoadMoreButton {...entry} {...inCircle} onLoadMore={onLoadMore} />;
      return (
        <PostListItem
          {...entry}
          {...inCircle}
          {...{ onPressPost, onPressPostReply }}
          isAtAnnouncementTab={isAnnouncement}
        />
      );
    },
    [circleId, circle, isReadOnly, updateCacheOnJoinCircle, isAnnouncement, onPressPost, onPressPostReply, onLoadMore],
  );

  return { entries, renderPostEntry, keyExtractor };
}

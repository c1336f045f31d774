/*
 * Shows a post or a single comment as the header of a list, its comments and their replies as
 * rows, and a composer below. The query gives the post, from which the rights, the rows and the
 * header are derived. A tap on a reply button goes through `reply`, which checks the rights,
 * brings the comment into view and hands the target to the composer through its ref. The opening
 * parameters take the same path, but only after the post has loaded.
 */
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { addUserToCircleCache, useDisabledCircleSettingAlert } from '@/circles';
import { useStableCallback } from '@/common/helpers';
import { NavBarKeyboardAvoidingView } from '@/common/inputs';
import { VerticalList } from '@/common/lists';
import { colors, spacing } from '@/common/theme/socialTokens';
import { isOptimistic } from '@/graphql/writes';
import { RefreshControl } from '@/platform/views/refreshControl';
import { PostListItem } from '../post/list/PostListItem';
import { type PostListEntry, postsWindowSize, usePostListEntries } from '../post/list/usePostListEntries';
import { SharedUIPost } from '../post/SharedUIPost';
import type { PostDetailsParams } from '../routes';
import { CommentComposer, type CommentComposerHandle } from './CommentComposer';
import { commentRights } from './commentRights';
import { NoComments, PostLoadFailure } from './emptyStates';
import { InteractionBar } from './InteractionBar';
import { useCommentFocus } from './useCommentFocus';
import { useFetchMoreCommentReplies } from './useFetchMoreCommentReplies';
import { useFilteredPostDetailsQuery } from './useFilteredPostDetailsQuery';

interface Props extends PostDetailsParams {
  /** The `keyboardVerticalOffset` of the screen. */
  headerHeight: number;
}

/** A post with its comments, their replies and a composer. */
export function PostDetails({ postId, headerHeight, isComment = false, ...opening }: Props) {
  const { post, loading, hasLoaded, hasFailed, isRefreshing, reload } = useFilteredPostDetailsQuery(postId);
  const { loadingMoreId, loadMoreComments, loadMoreReplies } = useFetchMoreCommentReplies(post);
  const { list, followEnd, highlightedId, focusComment, focusCommentAboveKeyboard } = useCommentFocus<PostListEntry>();
  const composer = useRef<CommentComposerHandle>(null);
  const showDisabledSetting = useDisabledCircleSettingAlert();
  const insets = useSafeAreaInsets();
  const circle = post?.circle;
  // A notification can open a post of a circle that the user has left, or never joined.
  const isReadOnly = circle?.isMember === false;
  const isAllowed = commentRights(circle).comment ?? false;
  const mayComment = isAllowed && !isReadOnly;

  const edges = post?.replies?.edges;
  // Turns the order of the query round, so that the newest comment comes last. `map` has made a
  // new array by then, so `reverse` doesn't touch the cached edges.
  const comments = useMemo(() => edges?.map(({ node }) => node).reverse() ?? [], [edges]);

  // On the screen of a comment everything is a reply to that comment: with `postId`
  // `post-shoes-1`, a tap on `post-shoes-1-2` gives `post-shoes-1`. Elsewhere the given id is
  // kept, or the post is taken if there is none.
  const parentOf = (commentId = postId) => (isComment ? postId : commentId);

  /** Threads have only two levels, so a reply to a reply is added to the same comment. */
  function reply(commentId?: string) {
    // An optimistic comment isn't stored yet, so its temporary id can't serve as a parent.
    if (loading || (commentId && isOptimistic({ id: commentId }))) return;
    if (!mayComment) return showDisabledSetting();
    if (commentId) focusCommentAboveKeyboard(commentId);
    composer.current?.replyTo(parentOf(commentId));
  }

  // An effect event reads the current parameters and rights without being a dependency. The effect
  // below thus runs when `hasLoaded` changes, and a later change of rights doesn't start the reply
  // again.
  const followParams = useEffectEvent(() => {
    if (opening.beginReply) reply(opening.focusCommentWithId ?? postId);
    else if (opening.focusCommentWithId) focusComment(opening.focusCommentWithId);
  });
  useEffect(() => {
    if (hasLoaded) followParams();
  }, [hasLoaded]);

  // The newest comment that is still being sent. The effect depends on its id, so the list moves
  // when another comment takes this place, not at every render, which would pull the user away
  // from what they are reading.
  const unsentId = comments.findLast(isOptimistic)?.id;
  const showUnsent = useEffectEvent(() => focusComment());
  useEffect(() => {
    if (unsentId) showUnsent();
  }, [unsentId]);

  // Shared by the header and the rows, so that both treat membership and joining alike.
  const inCircle = { circleId: circle?.id, circle, isReadOnly, updateCacheOnJoinCircle: addUserToCircleCache };
  const { entries, renderPostEntry, keyExtractor } = usePostListEntries({
    topLevelType: 'comment',
    posts: comments,
    loading,
    error: hasFailed,
    parentId: postId,
    totalCommentCount: post?.replyCount ?? 0,
    loadingMoreForPostId: loadingMoreId,
    highlightPostWithId: highlightedId,
    ...inCircle,
    loadMoreTopLevelComments: loadMoreComments,
    loadMoreReplies,
    onPressPostReply: reply,
  });

  // Until the post has loaded, its cached record may lack fields. Only the feed of a circle is sure to have cached all
  // that is rendered here.
  const shownPost = hasLoaded || opening.comesFromCircleDetails ? post : undefined;
  // Drops whatever the row passes, so `reply` gets no comment id and takes the post as its target.
  // The stable identity spares the header needless renders while the screen updates.
  const replyToPost = useStableCallback(() => reply());
  const header = shownPost ? (
    <PostListItem tag="post" postType="op" post={shownPost} {...inCircle} onPressPostReply={replyToPost} />
  ) : (
    <SharedUIPost.Loading />
  );

  // The composer is there only if the circle is known and the user may comment. Without it, the
  // list itself keeps the bottom inset free.
  return (
    <NavBarKeyboardAvoidingView iosBehavior="padding" keyboardVerticalOffset={headerHeight} style={styles.screen}>
      {isComment && post?.__typename === 'ActivePost' && post.author && post.parentId && (
        <InteractionBar parentId={post.parentId} hasReplies={Boolean(opening.focusCommentWithId)} />
      )}
      <VerticalList
        ref={list}
        testID="post-details-list"
        {...followEnd}
        data={entries}
        renderItem={renderPostEntry}
        keyExtractor={keyExtractor}
        windowSize={postsWindowSize}
        initialNumToRender={35}
        keyboardShouldPersistTaps="handled"
        style={styles.screen}
        contentContainerStyle={[styles.content, !mayComment && { marginBottom: insets.bottom }]}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={reload} />}
        ListHeaderComponent={hasFailed ? null : header}
        ListEmptyComponent={
          <View testID="empty-state-post-list-details" style={styles.empty}>
            {hasFailed ? (
              <PostLoadFailure onRetry={reload} />
            ) : (
              <NoComments
                mayComment={isAllowed}
                membersMayComment={Boolean(circle?.forumSettings?.userSettings?.comment)}
              />
            )}
          </View>
        }
      />
      {circle && mayComment && (
        <CommentComposer
          ref={composer}
          postId={postId}
          isComment={isComment}
          circle={circle}
          disabled={loading || loadingMoreId !== undefined}
          initialParentId={opening.beginReply ? parentOf(opening.focusCommentWithId) : undefined}
        />
      )}
    </NavBarKeyboardAvoidingView>
  );
}

/**
 * `flexGrow` lets short content fill the list, which gives the empty state the height to centre
 * itself in.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.base },
  content: { flexGrow: 1, paddingBottom: spacing._2 },
  empty: { flexGrow: 1, justifyContent: 'center', paddingVertical: spacing._6 },
});

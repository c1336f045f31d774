import { type ReactNode, useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import {
  CircleEmptyState,
  CircleTabList,
  type CircleTabProps,
  type UpdateCacheOnJoinCircle,
  useIsMyTabActive,
  useSocialRouter,
} from '@/circles';
import { leadingDebounce, useStableCallback } from '@/common/helpers';
import { type PagedQuery, usePaging } from '@/common/lists';
import { useScreenNavigation } from '@/common/navigation';
import { LoadFailure } from '@/common/states';
import { AppColors, Margin, ZQSpacing } from '@/common/theme';
import { PerformanceMonitoring } from '@/core/monitoring';
import { isOptimistic } from '@/graphql/writes';
import type { ListedPost } from '../post/list/postListEntries';
import { postsWindowSize, usePostListEntries } from '../post/list/usePostListEntries';
import { SharedUIPost } from '../post/SharedUIPost';
import type { PostDetailsParams } from '../routes';
import type { CircleAccess, LoadedCircle } from './useCircleDetails';

export type FeedProps = CircleAccess & {
  tab: CircleTabProps;
  circleId: string;
  /** Undefined until all of it has loaded. */
  circle?: LoadedCircle;
  updateCacheOnJoinCircle?: UpdateCacheOnJoinCircle;
  /** Given only after the circle has failed to load. */
  retryCircle?: () => void;
};

type Props = FeedProps & {
  query: PagedQuery;
  posts: readonly ListedPost[];
  pageInfo?: { endCursor: string | null; hasNextPage: boolean | null } | null;
  isAnnouncement?: boolean;
  /** Shown if there are no posts, to users who may read them. */
  empty: ReactNode;
  screenName: string;
  testID: string;
  emptyTestID: string;
};

/** The list of both tabs that show posts. */
export function PostFeed({
  query,
  posts,
  pageInfo,
  isAnnouncement,
  isMember,
  screenName,
  retryCircle,
  ...props
}: Props) {
  const isActive = useIsMyTabActive();
  useEffect(() => {
    if (isActive) PerformanceMonitoring.reportScreenChange(screenName);
  }, [isActive, screenName]);

  const openPost = useOpenPost();
  const { entries, renderPostEntry, keyExtractor } = usePostListEntries({
    topLevelType: 'op',
    posts,
    loading: query.loading,
    secondLevelLimit: isAnnouncement ? 0 : 2,
    isAnnouncement,
    isReadOnly: isMember === false,
    circleId: props.circleId,
    circle: props.circle,
    updateCacheOnJoinCircle: props.updateCacheOnJoinCircle,
    onPressPost: (postId, focusCommentWithId) => openPost({ postId, focusCommentWithId }),
    onPressPostReply: (postId, focusCommentWithId) => openPost({ postId, focusCommentWithId, beginReply: true }),
    loadMoreReplies: (postId) => openPost({ postId }),
  });

  function refetch() {
    retryCircle?.();
    return query.refetch();
  }
  const list = usePaging({ ...query, refetch }, { items: entries, pageInfo, minItems: 5 });

  const { hasRestrictions, userMeetsRestrictions, isSubscriptionCircle } = props;
  const isLockedOut = !isMember && (hasRestrictions || isSubscriptionCircle);

  return (
    <CircleTabList
      testID={props.testID}
      tab={props.tab}
      list={list}
      renderItem={renderPostEntry}
      keyExtractor={keyExtractor}
      windowSize={postsWindowSize}
      // On web any scroll event counts as a drag, so a covered feed would take the focus from a post's composer.
      keyboardDismissMode={Platform.select({ ios: 'interactive', android: 'on-drag' })}
      contentContainerStyle={styles.content}
      // Shown if only the circle has failed to load. If the posts have failed too, the list's own button retries both.
      ListHeaderComponent={
        retryCircle && list.kind === 'ready' ? (
          <LoadFailure isPart color={AppColors.text.dark} onRetry={retryCircle} />
        ) : null
      }
      loadingMore={
        <View style={styles.loadingMore}>
          <SharedUIPost.Loading />
        </View>
      }
      empty={
        <View testID={props.emptyTestID} style={styles.empty}>
          {isLockedOut ? (
            <CircleEmptyState isSubscription={isSubscriptionCircle} {...{ hasRestrictions, userMeetsRestrictions }} />
          ) : (
            props.empty
          )}
        </View>
      }
    />
  );
}

/** One debounce for all rows, so that quick taps on two of them open one screen. */
function useOpenPost() {
  const { routeToPostDetails } = useSocialRouter();
  const navigation = useScreenNavigation();
  const open = useStableCallback((params: PostDetailsParams) => {
    // On a busy phone, the second tap of a double tap can arrive after the post has opened.
    if (!navigation.isFocused() || isOptimistic({ id: params.postId })) return;
    routeToPostDetails({ ...params, comesFromCircleDetails: true });
  });
  const [openOnce] = useState(() => leadingDebounce(open, 1000));
  return openOnce;
}

const styles = StyleSheet.create({
  // The last post can be scrolled clear of the floating button.
  content: { paddingBottom: 88 },
  loadingMore: { borderTopWidth: 1, borderTopColor: AppColors.highlight },
  empty: { alignItems: 'center', paddingTop: 2 * ZQSpacing.l, paddingHorizontal: Margin.large },
});

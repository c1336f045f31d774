/*
 * Shows the discussions of a circle, with a button for writing a post above the shared `PostFeed`.
 * The circle's user settings decide whether the user can post, and that one answer drives both the
 * button's look and the text of an empty list. Only members get the button, and it stays disabled
 * until `useWritePost` is ready.
 */
import { CircleMembershipPresenter, CircleUserSettingsPresenter } from '@/circles';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors } from '@/common/theme';
import { EmptyPostList } from '../post/list/EmptyPostList';
import { CreatePostButton } from './CreatePostButton';
import { type FeedProps, PostFeed } from './PostFeed';
import { useFilteredPostsV2Query } from './useFilteredPostsV2Query';
import { useWritePost } from './useWritePost';

export function CircleDetailsDiscussions(props: FeedProps) {
  const { circle } = props;
  const feed = useFilteredPostsV2Query(props.circleId);
  const { ready, writePost } = useWritePost(props.circleId, circle);
  const settings = circle?.forumSettings?.userSettings;
  const { can } = CircleUserSettingsPresenter({ circle, settings, settingKeys: ['topLevelPost'] });
  // Without settings the permission may be undefined; here that counts as not allowed.
  const userCanPost = Boolean(can.topLevelPost);

  return (
    <>
      {/* Comes before the list, or a keyboard user would have to tab through all posts to reach the button. */}
      {circle?.isMember && (
        <CreatePostButton circle={circle} userCanPost={userCanPost} disabled={!ready} routeToCreatePost={writePost} />
      )}
      <PostFeed
        {...props}
        {...feed}
        screenName="Circle Discussions"
        testID="circle-details-list"
        emptyTestID="empty-state-component"
        empty={<DiscussionsEmptyState circle={circle} userCanPost={userCanPost} />}
      />
    </>
  );
}

function DiscussionsEmptyState({ circle, userCanPost }: Pick<FeedProps, 'circle'> & { userCanPost: boolean }) {
  const { formatMessage } = useIntl();
  // Picks the line under "No posts yet." For example, with `topLevelPost` off, an admin gets no
  // line, because the text about members would not fit, while someone else with `userCanPost`
  // false reads that members can't post. With `userCanPost` true, the line invites a first post.
  function buildHelperText() {
    // Until the circle has loaded, its settings are unknown.
    if (!circle) return undefined;
    const { isAdmin } = CircleMembershipPresenter({ circle });
    if (isAdmin && !circle.forumSettings?.userSettings?.topLevelPost) return undefined;
    return userCanPost
      ? formatMessage({ id: 'pPdrFA', defaultMessage: 'Be the first to post!' })
      : formatMessage({ id: 'X/ERZX', defaultMessage: 'This Circle does not allow top level posts from members' });
  }
  return (
    <EmptyPostList
      title={formatMessage({ id: 'ebmS5D', defaultMessage: 'No posts yet.' })}
      subtitle={buildHelperText()}
      subtitleStyle={!userCanPost && { color: AppColors.disabledText }}
    />
  );
}

/*
 * Renders a post's text with a Markdown component chosen for that post. The circle's settings
 * first decide whether the author may include links, and that answer goes into the Markdown hook
 * with the post's type, deletion, failure and blocked state.
 */
import { CircleUserSettingsPresenter } from '@/circles';
import { PostMessage } from '@/common/social-ui';
import { PostStatus } from '@/graphql/schemaTypes.generated';
import { authorOf, type InCircle, isAnnouncement, type Post, type PostType } from './postTypes';
import { usePostMarkdown } from './usePostMarkdown';

interface Props extends Pick<InCircle, 'circle'> {
  post: Post;
  postType: PostType;
}

export function PostText({ post, postType, circle }: Props) {
  const author = authorOf(post);
  const { can } = CircleUserSettingsPresenter({
    // Without an id the presenter would apply the rights of the reader.
    userId: author?.userId ?? '',
    circle,
    settings: circle?.forumSettings?.userSettings,
    settingKeys: ['includeLinks'],
  });
  // circleSettingsLoaded is separate from authorCanShareLink, so the hook can tell a refused link
  // from a circle that hasn't loaded yet.
  const Markdown = usePostMarkdown({
    postType,
    isDeletedPost: post.__typename === 'DeletedPost',
    authorIsBlocked: Boolean(author?.isBlocked),
    circleSettingsLoaded: Boolean(circle),
    authorCanShareLink: can.includeLinks,
    canDisplayCheckAlert: !isAnnouncement(post),
    isTextDisabled: post.status === PostStatus.ERROR,
  });
  return <PostMessage post={post} Markdown={Markdown} />;
}

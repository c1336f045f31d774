/*
 * Chooses what fills a post's body: the weekly winners, a challenge event or the message as
 * markdown. Structured content is looked for first, and whatever lacks it falls through to the
 * message. For the message, the circle's settings and the author's rights are turned into the
 * options that decide how links appear.
 */
import { CircleUserSettingsPresenter } from '@/circles';
import { PostMessage } from '@/common/social-ui';
import { PostContentType, PostStatus } from '@/graphql/schemaTypes.generated';
import { authorOf, type InCircle, isAnnouncement, type Post, type PostType } from '../../queries/postTypes';
import { ChallengeEventContent } from '../events/ChallengeEventContent';
import { WeeklyCircleWinnersContent } from '../events/WeeklyCircleWinnersContent';
import { usePostMarkdown } from './usePostMarkdown';

interface Props extends Pick<InCircle, 'circle'> {
  post: Post;
  postType: PostType;
}

/** A post's text, or the event that the server has posted in its place. */
export function PostText(props: Props) {
  // Posts that aren't active, or have no content, yield an empty object, so all four values are
  // undefined and the message is shown.
  const { weeklyCircleWinners, type, challenge, users } =
    (props.post.__typename === 'ActivePost' && props.post.content) || {};
  if (weeklyCircleWinners) return <WeeklyCircleWinnersContent weeklyCircleWinners={weeklyCircleWinners} />;
  // An event needs both its challenge and its type. A WeeklyWinners type that arrives here had no
  // winners, so its text is shown instead.
  if (!challenge || !type || type === PostContentType.WeeklyWinners) return <Message {...props} />;
  // Entries without a user are dropped, so [A, null, B] becomes [A, B]. Without a users list,
  // participants stays undefined and the challenge's own participants are shown.
  return (
    <ChallengeEventContent
      contentType={type}
      challenge={challenge}
      participants={users?.flatMap(({ user }) => user ?? [])}
    />
  );
}

function Message({ post, postType, circle }: Props) {
  const author = authorOf(post);
  const { can } = CircleUserSettingsPresenter({
    // The author's rights decide whether a link is shown. Without an id, the presenter would take the signed-in user's.
    userId: author?.userId ?? '',
    circle,
    settings: circle?.forumSettings?.userSettings,
    settingKeys: ['includeLinks'],
  });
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

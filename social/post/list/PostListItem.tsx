/*
 * Renders two kinds of row in a list of posts: a post or reply, and the button that loads earlier
 * ones. Both are memoized, so they depend on getting entry fields as separate props and callbacks
 * that keep their identity. A post row turns the list's general press callbacks into ones for its
 * own ids, and the button asks a read-only reader to join instead of loading.
 */
import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { shallowEqual } from 'react-redux';
import { Button, ButtonColors } from '@/common/buttons';
import { useIntl } from '@/common/social-ui/intl';
import { colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';
import type { InCircle, Post } from '../../queries/postTypes';
import { useJoinCircleCTA } from '../footer/useJoinCircleCTA';
import { SharedUIPost } from '../SharedUIPost';
import type { LoadMoreEntry, PostEntry } from './postListEntries';

/** Receives the listed post, and the reply under it if that was pressed. */
export type PressPost = (postId: string, replyId?: string) => void;

interface PostProps extends PostEntry, InCircle {
  isAtAnnouncementTab?: boolean;
  onPressPost?: PressPost;
  onPressPostReply: PressPost;
}

/**
 * Replies have rows of their own, so compare posts without them. A change in a reply also makes its parent a new
 * object.
 */
const ownContent = (post: Post) => JSON.stringify({ ...post, replies: null });

/**
 * The props besides the post are compared one by one, so a new callback or circle object renders
 * the row again. Posts are turned into text only if they are different objects, which spares the
 * cost for unchanged ones.
 */
const isSameRow = ({ post, ...props }: PostProps, { post: nextPost, ...nextProps }: PostProps) =>
  shallowEqual(props, nextProps) && (post === nextPost || ownContent(post) === ownContent(nextPost));

export const PostListItem = memo(({ tag, parentPostId, onPressPost, onPressPostReply, ...props }: PostProps) => {
  const { id } = props.post;
  // For reply 'r' under post 'p' this calls `press('p', 'r')`, and for 'p' itself `press('p')`.
  const forRow = (press: PressPost) => () => (parentPostId ? press(parentPostId, id) : press(id));
  return (
    <SharedUIPost {...props} onPress={onPressPost && forRow(onPressPost)} onPressReply={forRow(onPressPostReply)} />
  );
}, isSameRow);

interface LoadMoreProps extends LoadMoreEntry, InCircle {
  onLoadMore: (parentPostId?: string) => void;
}

/**
 * Keyed by `morePostsType`. A count of 1 gives "Read 1 earlier comment...", and 23 gives "Read 23
 * earlier comments...".
 */
const messages = {
  comment: {
    id: 'iLPdm3',
    defaultMessage: 'Read {replyCount} earlier {replyCount, plural, one {comment} other {comments}}...',
  },
  reply: {
    id: 'z1O5Bk',
    defaultMessage: 'Read {replyCount} earlier {replyCount, plural, one {reply} other {replies}}...',
  },
} as const;

/**
 * `parentPostId` is undefined for the list's own earlier comments, and `onLoadMore` tells the two
 * cases apart by that.
 */
export const LoadMoreButton = memo(({ parentPostId, nMore, morePostsType, onLoadMore, ...props }: LoadMoreProps) => {
  const { formatMessage } = useIntl();
  const { joinCircleAlert } = useJoinCircleCTA(props.circle, props.updateCacheOnJoinCircle);
  return (
    <Button
      testID={`read-more-${morePostsType}`}
      color={ButtonColors.white}
      hitSlop={0}
      onPress={props.isReadOnly ? joinCircleAlert : () => onLoadMore(parentPostId)}
      styleOverrides={[
        styles.button,
        morePostsType === 'reply' && styles.reply,
        props.isPostBottomBoundary && styles.boundary,
      ]}
    >
      <Text style={styles.text}>{formatMessage(messages[morePostsType], { replyCount: nMore })}</Text>
    </Button>
  );
});

const styles = StyleSheet.create({
  button: { alignItems: 'flex-start', borderRadius: 0, paddingVertical: spacing._4, paddingStart: spacing._4 },
  reply: { marginStart: spacing._3, paddingStart: spacing._12 },
  boundary: { borderBottomWidth: 1, borderBottomColor: colors.highlight },
  text: { fontSize: fontSize.med, fontWeight: fontWeight.semibold, color: colors.primary },
});

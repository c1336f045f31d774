/*
 * Renders the row below a post or comment: a reply button with the count, the button to add a
 * reaction, and the reactions so far. The reply button depends on its callback alone, while both
 * reaction parts vanish for a blocked author. The footer keeps no state, so new counts appear when
 * the host passes a changed post. A matching placeholder is attached to the component for use
 * while the post loads.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors, fontSize, spacing } from '@/common/theme/socialTokens';
import { upperCase } from '@/core/i18n';
import { Touchable } from '@/platform/views/touchable';
import type { AuthSource } from '../attachments/attachmentTypes';
import { useIntl } from '../intl';
import { t } from '../texts';
import { AddReactionButton } from './AddReactionButton';
import type {
  ContainerProps,
  KitPost,
  LoadingComponent,
  LoadingSkeleton,
  ReactionTotal,
  ToggleReaction,
} from './postTypes';
import { hasReactions, ReactionPills } from './ReactionPills';

type Props = {
  /**
   * A host can pass any object with these four fields, not just a complete post.
   */
  post: Pick<KitPost, 'id' | 'author' | 'replyCount' | 'reactionTotals'>;
  isOriginalPost?: boolean;
  /** Without it there is no reply button. */
  onPressReply?: () => void;
  /**
   * Receives the post's id, so one callback can serve a whole list of footers.
   */
  openReactionPicker: (postId: string) => void;
  toggleReaction?: ToggleReaction;
  authSource: AuthSource;
  onLongPressReactionList?: (total: ReactionTotal) => void;
  style?: ContainerProps['style'];
};

interface LoadingProps extends ContainerProps {
  LoadingSkeleton: LoadingSkeleton;
  /**
   * Each flag adds one placeholder pill. With neither, the row is empty.
   */
  commentButton?: boolean;
  addReactionButton?: boolean;
}

/**
 * What the rest collects is used for the reaction pills alone.
 */
function Footer({ post, isOriginalPost, onPressReply, openReactionPicker, style, ...reactions }: Props) {
  // A missing reply count is shown as 0, a missing author counts as not blocked, and without
  // reaction totals the pills are left out.
  const { id, author, replyCount, reactionTotals } = post;
  return (
    <View testID={`${id}-post-footer`} accessible={false} style={[styles.row, style]}>
      {onPressReply && (
        <ReplyButton isOriginalPost={isOriginalPost} replyCount={replyCount ?? 0} onPress={onPressReply} />
      )}
      {!author?.isBlocked && (
        <>
          <AddReactionButton
            openReactionPicker={() => openReactionPicker(id)}
            style={[onPressReply && styles.afterReply, hasReactions(reactionTotals) && styles.beforePills]}
          />
          {reactionTotals && (
            <ReactionPills
              reactions={reactionTotals}
              onPress={reactions.toggleReaction}
              authSource={reactions.authSource}
              onLongPressReactionList={reactions.onLongPressReactionList}
            />
          )}
        </>
      )}
    </View>
  );
}

type ReplyButtonProps = {
  isOriginalPost?: boolean;
  replyCount: number;
  onPress: () => void;
};

/**
 * The visible text is the count, while a screen reader hears the action, such as "Add a comment".
 */
function ReplyButton({ isOriginalPost, replyCount, onPress }: ReplyButtonProps) {
  const { formatMessage, language } = useIntl();
  // For an original post, 0 gives "comment", 1 gives "1 comment" and 1234 gives "1,234 comments"
  // in English. Comments use the same pattern with replies.
  const count = formatMessage(
    isOriginalPost
      ? {
          id: 'commentCountId',
          defaultMessage: '{replyCount, plural, =0 {comment} one {# comment} other {# comments}}',
        }
      : { id: 'replyCountId', defaultMessage: '{replyCount, plural, =0 {reply} one {# reply} other {# replies}}' },
    { replyCount },
  );
  // The text is put into capitals by the rules of the shown language, which differ, for example,
  // for the Turkish i.
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={
        isOriginalPost
          ? t('addACommentId', { defaultValue: 'Add a comment' })
          : t('addAReplyId', { defaultValue: 'Add a reply' })
      }
      hitSlop={{ bottom: 5 }}
      onPress={onPress}
      style={[styles.pill, styles.reply]}
    >
      <Text style={styles.count}>{upperCase(count, language)}</Text>
    </Touchable>
  );
}

/**
 * The flags and the skeleton are taken out of the props, so that only container props reach the
 * view. The pills share the real reply button's style, which keeps the height at 24 when the
 * content arrives.
 */
const Loading = ({ LoadingSkeleton, commentButton, addReactionButton, style, ...props }: LoadingProps) => (
  <View {...props} style={[styles.row, styles.loading, style]}>
    {commentButton && (
      <LoadingSkeleton type="pill">
        <View style={styles.pill}>
          <Text style={styles.loadingCount} />
        </View>
      </LoadingSkeleton>
    )}
    {addReactionButton && (
      <LoadingSkeleton type="pill">
        <View style={[styles.pill, styles.loadingReaction]} />
      </LoadingSkeleton>
    )}
  </View>
);

/**
 * Adds the placeholder to the function itself, so hosts write PostFooter.Loading without another
 * import.
 */
export const PostFooter: LoadingComponent<Props, LoadingProps> = Object.assign(Footer, { Loading });

/**
 * The row wraps, so many reactions continue on a new line with a gap between the lines. The
 * margins beside the reaction button are set only when there is a neighbour on that side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: spacing._1 },
  loading: { columnGap: spacing._2 },
  pill: {
    height: 24,
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.separator,
    paddingHorizontal: spacing._2,
  },
  reply: { marginEnd: spacing._1 },
  count: { fontSize: fontSize.xs, color: colors.text3 },
  afterReply: { marginStart: spacing._1 },
  beforePills: { marginEnd: spacing._2 },
  loadingCount: { width: 80 },
  loadingReaction: { width: 8 },
});

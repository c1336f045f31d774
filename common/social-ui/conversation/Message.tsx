/*
 * Draws one chat message: the other person's picture, the time, attachments, text, an edited label
 * and the reactions. The side it sits on, whether the picture shows and which footer appears all
 * follow from `isFromMe`. Messages from others get the post footer with its reaction handlers,
 * while the user's own get reaction pills only. Without an author or any content, nothing is
 * rendered.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { borderRadius, colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';
import type { Attachment, AttachmentV2, AuthSource, OpenAttachment } from '../attachments/attachmentTypes';
import { LoadingImage } from '../attachments/LoadingImage';
import { PostAttachments } from '../attachments/PostAttachments';
import { RelativeTime } from '../intl';
import { PostFooter } from '../post/PostFooter';
import type { KitPost, MarkdownComponent, ToggleReaction } from '../post/postTypes';
import { hasReactions, ReactionPills } from '../post/ReactionPills';
import { t } from '../texts';

/**
 * A post narrowed to what a message draws. The whole object is also handed to `PostFooter` as its
 * post, so the fields picked here must keep satisfying that component.
 */
export interface MessagePost extends Pick<KitPost, 'id' | 'createdAt' | 'message' | 'author' | 'reactionTotals'> {
  /**
   * Only its presence counts: it shows the edited label, and the date itself isn't displayed.
   */
  lastModifiedAt?: string | null;
  attachments?: readonly Attachment[] | null;
}

type Props = {
  message: MessagePost;
  isFromMe?: boolean;
  /** Overrides the attachment URLs in the message itself. */
  attachmentsV2?: readonly AttachmentV2[] | null;
  authSource: AuthSource;
  Markdown: MarkdownComponent;
  openAttachment: OpenAttachment;
  /**
   * Unused when `isFromMe` is set, as the user's own message has no footer to open the picker
   * from.
   */
  openReactionPicker: (postId: string) => void;
  toggleReaction?: ToggleReaction;
  /**
   * Adds a coloured bar at the start edge of the column and leaves the content as it is.
   */
  isEditing?: boolean;
  /** Rendered beside the time. */
  HeaderActionComponent?: ReactNode;
  /** Rendered beside the reactions to another user's message. */
  FooterActionComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  messageStyle?: StyleProp<ViewStyle>;
};

/**
 * `ReactionPills` gets no `toggleReaction` here, which leaves the pills on the user's own message
 * disabled. They are drawn only if `hasReactions` accepts the totals, so a message without
 * reactions has no empty margin below it.
 */
export function Message({
  message,
  isFromMe = false,
  attachmentsV2,
  authSource,
  Markdown,
  openAttachment,
  openReactionPicker,
  toggleReaction,
  isEditing,
  HeaderActionComponent,
  FooterActionComponent,
  style,
  messageStyle,
}: Props) {
  const { id, author, message: text, attachments, createdAt, lastModifiedAt, reactionTotals } = message;
  // Either source of attachments counts as content, so an image without text is still drawn. Null,
  // an empty string and an empty array all count as absent: `message: null` with `attachments: []`
  // ends here.
  if (!author || (!text && !attachments?.length && !attachmentsV2?.length)) return null;
  // `??` falls back only on null or undefined, so an empty `attachmentsV2` array still overrides
  // the attachments in the message. The two lists are not merged.
  const shownAttachments = attachmentsV2 ?? attachments;
  // May be false, undefined or a string. The `!!` below makes it a boolean, because React Native
  // rejects a bare string, even an empty one, as a child of a `View`.
  const picture = !isFromMe && author.profile?.picture;
  // Shared by the row, the header, the edited label and the bubble. A bubble with attachments
  // stretches across the column instead, while a short text alone keeps a narrow bubble on its
  // sender's side.
  const side = isFromMe ? styles.atEnd : styles.atStart;
  return (
    <View testID={`${id}-message`} style={[styles.row, isFromMe && styles.fromMe, side, style]}>
      {!!picture && (
        <LoadingImage source={authSource(picture)} style={styles.avatar} containerStyle={styles.avatarContainer} />
      )}
      <View style={[styles.column, isEditing && styles.editing, messageStyle]}>
        <View style={[styles.header, side]}>
          <Text testID={`${id}-created-at`} style={[styles.time, HeaderActionComponent ? styles.besideAction : null]}>
            <RelativeTime date={createdAt} style="narrow" />
          </Text>
          {HeaderActionComponent}
        </View>
        <View testID={`${id}-message-text`} style={[styles.content, shownAttachments?.length ? styles.full : side]}>
          <PostAttachments attachments={shownAttachments} authSource={authSource} openAttachment={openAttachment} />
          {!!text && (
            <View style={styles.text}>
              <Markdown markdown={text} />
            </View>
          )}
        </View>
        {lastModifiedAt && (
          <Text style={[styles.edited, side]}>{t('editedMessageId', { defaultValue: '(edited)' })}</Text>
        )}
        {!isFromMe ? (
          <View style={[styles.footer, styles.reactions]}>
            <PostFooter
              post={message}
              openReactionPicker={openReactionPicker}
              toggleReaction={toggleReaction}
              authSource={authSource}
              style={styles.footerReactions}
            />
            {FooterActionComponent}
          </View>
        ) : (
          reactionTotals &&
          hasReactions(reactionTotals) && (
            <View accessible={false} style={[styles.ownReactions, styles.reactions]}>
              <ReactionPills reactions={reactionTotals} authSource={authSource} isReversed />
            </View>
          )
        )}
      </View>
    </View>
  );
}

/**
 * The bubble's `maxWidth` equals the column's `width`, 256, so change them together. Its
 * `overflow: 'hidden'` clips attachments to the rounded corners. The avatar is a circle because
 * its radius of 16 is half its side of 32.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  fromMe: { flexDirection: 'row-reverse' },
  atStart: { alignSelf: 'flex-start' },
  atEnd: { alignSelf: 'flex-end' },
  avatar: { width: 32, height: 32, borderRadius: 16 },
  avatarContainer: { marginEnd: spacing._2 },
  column: { width: 256 },
  editing: { borderStartWidth: 4, borderStartColor: '#EB5757', paddingStart: spacing._2 },
  header: { flexDirection: 'row' },
  time: { fontSize: fontSize.xs, fontWeight: fontWeight.medium, color: colors.text2 },
  besideAction: { paddingTop: spacing._1 },
  content: { maxWidth: 256, backgroundColor: colors.highlight, borderRadius: borderRadius.lg, overflow: 'hidden' },
  full: { alignSelf: 'stretch' },
  text: { paddingHorizontal: spacing._3, paddingVertical: spacing._2 },
  edited: { fontSize: fontSize.xs, color: colors.text3 },
  reactions: { marginTop: spacing._1 },
  // The gap keeps the touch areas of the two sides apart.
  footer: { flexDirection: 'row', gap: spacing._5 },
  footerReactions: { flexShrink: 1 },
  ownReactions: { flexDirection: 'row-reverse', flexWrap: 'wrap', rowGap: spacing._1 },
});

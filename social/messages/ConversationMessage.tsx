/*
 * Shows one message of a private conversation as a row and connects it to reactions, attachments
 * and the user's actions. Whether the signed-in user wrote it decides its width and whether it can
 * offer the actions button. The same toggle function serves the message and the reaction picker,
 * which is mounted just while it is open. Pressing an attachment is tracked first, and an image
 * then opens full screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSocialRouter } from '@/circles';
import { LoadingText } from '@/common/loading';
import { isAttachment, Message, type OpenAttachment } from '@/common/social-ui';
import { fontSize, spacing } from '@/common/theme/socialTokens';
import { Analytics, Events } from '@/core/analytics';
import { getAuthUserId } from '@/core/store';
import { isOptimistic } from '@/graphql/writes';
import { authSource } from '../authSource';
import { MoreActionsButton } from '../post/actions/MoreActionsButton';
import { PostActions } from '../post/actions/PostActions';
import type { PrivatePost } from '../queries/conversation';
import { ReactionPicker } from '../reactions/ReactionPicker';
import { useToggleReaction } from '../reactions/useToggleReaction';

type Props = {
  message: PrivatePost;
  isEditing: boolean;
  /** Opens the actions of one of the user's own messages. */
  onHeaderAction?: () => void;
};

/**
 * Defined outside the component so that its identity stays the same between renders. A new one per
 * render would make React remount the text.
 */
const Markdown = ({ markdown }: { markdown: string }) => (
  <LoadingText isPostMessage style={styles.text}>
    {markdown}
  </LoadingText>
);

export function ConversationMessage({ message, isEditing, onHeaderAction }: Props) {
  const { routeToZoomableFullscreenImage } = useSocialRouter();
  const toggleReaction = useToggleReaction(message);
  const [isPickerOpen, setPickerOpen] = useState(false);
  // This return has to stay below the hooks, because React needs the same hooks on each render. A
  // message without an author renders nothing.
  if (!message.author) return null;

  const { userId, profile } = message.author;
  const isFromMe = userId === getAuthUserId();
  const attachments = message.attachmentsV2?.edges.map(({ node }) => node);
  const hasActions = isFromMe && !isEditing && !isOptimistic(message);

  const openAttachment: OpenAttachment = (attachment) => {
    const { imagePress, videoPress } = Events.circle.social;
    // An attachment comes in two shapes: one that isAttachment accepts is itself the image's
    // source, the other has a type and a url. A type other than IMAGE is tracked as a video press
    // and opens nothing here.
    const isImage = isAttachment(attachment) || attachment.type === 'IMAGE';
    void Analytics.track(isImage ? imagePress : videoPress);
    if (!isImage) return;
    routeToZoomableFullscreenImage({
      imageUrl: isAttachment(attachment) ? attachment : attachment.url,
      authorName: profile?.givenName || profile?.displayName || '',
    });
  };

  return (
    <View style={styles.row}>
      <Message
        message={message}
        attachmentsV2={attachments?.length ? attachments : undefined}
        isFromMe={isFromMe}
        isEditing={isEditing}
        Markdown={Markdown}
        authSource={authSource}
        openAttachment={openAttachment}
        openReactionPicker={() => setPickerOpen(true)}
        toggleReaction={toggleReaction}
        HeaderActionComponent={hasActions && onHeaderAction && <MoreActionsButton onPress={onHeaderAction} />}
        FooterActionComponent={<PostActions post={message} postType="private" />}
        style={isFromMe ? styles.own : styles.other}
        messageStyle={styles.message}
      />
      {isPickerOpen && (
        <ReactionPicker postId={message.id} onReact={toggleReaction} onClose={() => setPickerOpen(false)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: spacing._4, paddingVertical: spacing._2 },
  own: { maxWidth: '80%' },
  other: { width: '80%' },
  message: { flexShrink: 1 },
  // Don't set a colour here, because it would also apply to links.
  text: { fontSize: fontSize.med },
});

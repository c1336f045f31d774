/*
 * Ties the message list, the composer and the actions sheet together for one conversation. The
 * list comes from useConversation, and a successful send, edit or deletion reports back to it
 * through onStored. Opening a message's actions sets selected, which mounts the sheet; its edit
 * button then sets edit, which switches the composer to that message. Submitting leaves edit mode
 * at once, and the composer's onRestore can bring it back with the id and the original text.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { NavBarKeyboardAvoidingView } from '@/common/inputs';
import { Spinner } from '@/common/loading';
import { Conversation } from '@/common/social-ui';
import { useIntl } from '@/common/social-ui/intl';
import { LoadFailure } from '@/common/states';
import { colors } from '@/common/theme/socialTokens';
import { Feature, useFeatures } from '@/core/features';
import { t } from '@/core/i18n';
import { getAuthUserId } from '@/core/store';
import { showAlert } from '@/platform/views/dialogs';
import { returnFocus } from '@/platform/views/returnFocus';
import { postImageDimensions } from '../attachments/postImageSize';
import { ContentComposer } from '../composer/ContentComposer';
import type { ComposedContent } from '../composer/useDraft';
import { EmptyPostList } from '../post/list/EmptyPostList';
import type { PrivatePost } from '../queries/conversation';
import type { PrivateMessageParams } from '../routes';
import { useCreatePrivateMessage } from '../sending/useCreatePrivateMessage';
import { ConversationMessage } from './ConversationMessage';
import { MessageActionsModal } from './MessageActionsModal';
import { useDeletePrivateMessage, useEditPrivateMessage } from './messageChanges';
import { RefreshMessagesBar } from './RefreshMessagesBar';
import { useConversation } from './useConversation';

export interface PrivateMessageProps extends PrivateMessageParams {
  /** The `keyboardVerticalOffset` of the screen. */
  headerHeight: number;
  shouldAutoFocus?: boolean;
  /** Whether the screen is in front. */
  isFocused?: boolean;
}

/** The conversation with one other user. */
export function PrivateMessage({
  userId,
  userIsBlocked,
  userIsBlocking,
  headerHeight,
  shouldAutoFocus = true,
  isFocused = true,
}: PrivateMessageProps) {
  const { formatMessage } = useIntl();
  // While this feature is off, the conversation gets no onHeaderAction, so its messages have no
  // actions button and can't be deleted from here either.
  const { editPrivateMessage: mayEdit } = useFeatures(Feature.editPrivateMessage);
  const userIds: [string, string] = [getAuthUserId(), userId];
  const { list, onStored, lastUpdatedAt, hasReloadFailed } = useConversation(userIds, isFocused);
  const { createPrivateMessage } = useCreatePrivateMessage();
  const { editPrivateMessage } = useEditPrivateMessage();
  const { deletePrivateMessage } = useDeletePrivateMessage();
  const [selected, setSelected] = useState<PrivatePost>();
  const [edit, setEdit] = useState<{ id: string; text: string }>();
  const composer = useRef<TextInput>(null);

  // In an effect, because the closing sheet first returns the focus to the element that had it before.
  useEffect(() => {
    // Each start of an edit sets a new object, so choosing the same message again runs this effect
    // again.
    return edit && returnFocus(composer.current);
  }, [edit]);

  async function submit(content: ComposedContent) {
    // This ends edit mode on screen, but edit keeps its old value for the rest of this call, so
    // the code below can still tell an edit from a new message.
    setEdit(undefined);
    // Both block checks come before the request, so nothing is sent. If both apply, the user's own
    // block is the one reported.
    if (userIsBlocked) {
      return showAlert(
        formatMessage({ id: 'wxtD4G', defaultMessage: "You can't send a message to someone you have blocked." }),
      );
    }
    if (userIsBlocking) {
      return showAlert(
        formatMessage({ id: 'QkDOmb', defaultMessage: 'This user has blocked you from sending messages.' }),
      );
    }
    const isStored = await (edit
      ? editPrivateMessage(content.message, edit)
      : createPrivateMessage({ ...content, userIds }));
    // The list hears of stored changes alone. The result also goes back to the composer, which
    // submitted the content.
    if (isStored) onStored();
    return isStored;
  }

  async function remove(message: PrivatePost) {
    if (await deletePrivateMessage(message)) onStored();
  }

  // The composer can't edit a message without text: it would stay in its normal mode, with no way to cancel.
  const editable = selected?.message ? { id: selected.id, text: selected.message } : undefined;

  // The composer stands outside the list's three states, so it stays mounted, with what the user
  // has typed, while the list loads or fails. An empty list counts as an empty conversation just
  // when there is no next page; otherwise Conversation is mounted, so that it can fetch more.
  // After a failed reload a retry notice replaces the refresh bar, until the next reload is
  // running.
  return (
    <NavBarKeyboardAvoidingView iosBehavior="padding" keyboardVerticalOffset={headerHeight} style={styles.screen}>
      {list.kind === 'loading' && <Spinner style={styles.screen} />}
      {list.kind === 'failed' && <LoadFailure error={list.error} onRetry={list.retry} />}
      {list.kind === 'ready' && (
        <>
          {list.nextPage === 'failed' && <LoadFailure isPart onRetry={list.fetchNextPage} />}
          {list.items.length === 0 && list.nextPage === 'none' ? (
            <View style={styles.empty}>
              <EmptyPostList title={t('No messages yet.')} />
            </View>
          ) : (
            <Conversation
              messages={list.items}
              MessageComponent={ConversationMessage}
              fetchMore={list.fetchNextPage}
              messageToEdit={edit}
              onHeaderAction={mayEdit ? setSelected : undefined}
            />
          )}
          {hasReloadFailed && !list.isRefreshing ? (
            <LoadFailure isPart onRetry={list.refetch} />
          ) : (
            <RefreshMessagesBar onRefresh={list.refetch} isLoading={list.isRefreshing} lastUpdateDate={lastUpdatedAt} />
          )}
        </>
      )}
      <ContentComposer
        ref={composer}
        place={`messages to ${userId}`}
        autoFocus={shouldAutoFocus}
        textInputPlaceholder={formatMessage({ id: 'OtUXSR', defaultMessage: 'Type a message' })}
        submitButtonTitle={formatMessage({ id: '9WRlF4', defaultMessage: 'Send' })}
        showMaxCharacters={false}
        imageDimensions={postImageDimensions}
        messageToEdit={edit?.text}
        editedId={edit?.id}
        onCloseEdit={() => setEdit(undefined)}
        onSubmit={submit}
        onRestore={({ editedId: id, original: text }) => setEdit(id ? { id, text } : undefined)}
      />
      {selected && (
        <MessageActionsModal
          onEdit={editable && (() => setEdit(editable))}
          onDelete={() => void remove(selected)}
          onClose={() => setSelected(undefined)}
        />
      )}
    </NavBarKeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.base },
  empty: { flex: 1, justifyContent: 'center' },
});

/*
 * Draws a conversation as an inverted list, so the first entry of the data, the newest message,
 * sits at the bottom and older ones load as the user scrolls up. The caller supplies the component
 * that draws a message. Each message goes through a memoised row, which works only while the props
 * handed to it keep their identity between renders.
 */
import { type ComponentType, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useStableCallback } from '@/common/helpers/useStableCallback';
import { colors } from '@/common/theme/socialTokens';
import { VerticalList } from '@/platform/views/verticalList';
import type { MessagePost } from './Message';

type MessageProps<Message> = {
  message: Message;
  isEditing: boolean;
  onHeaderAction?: () => void;
};

type Props<Message> = {
  /** The newest first. */
  messages: readonly Message[];
  MessageComponent: ComponentType<MessageProps<Message>>;
  /** Loads older messages. */
  fetchMore: () => void;
  messageToEdit?: Pick<MessagePost, 'id'> | null;
  onHeaderAction?: (message: Message) => void;
};

export function Conversation<Message extends Pick<MessagePost, 'id'>>({
  messages,
  MessageComponent,
  fetchMore,
  messageToEdit,
  onHeaderAction,
}: Props<Message>) {
  // Keeps one identity across renders, so callers may pass an inline function without re-rendering
  // the rows. Rows still get undefined when there is no handler, so a message can tell whether an
  // action exists.
  const act = useStableCallback(onHeaderAction);
  return (
    <VerticalList
      testID="conversation-list"
      inverted
      data={messages}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <Row
          MessageComponent={MessageComponent}
          message={item}
          isEditing={item.id === messageToEdit?.id}
          onHeaderAction={onHeaderAction && act}
        />
      )}
      onEndReached={() => fetchMore()}
      onEndReachedThreshold={0.5}
      showsVerticalScrollIndicator={false}
      windowSize={7}
      style={styles.list}
    />
  );
}

type RowProps<Message> = Pick<Props<Message>, 'MessageComponent' | 'onHeaderAction'> & {
  message: Message;
  isEditing: boolean;
};

/** Memoised, so that a message re-renders only when its own props change. */
function Row<Message>({ MessageComponent, message, isEditing, onHeaderAction }: RowProps<Message>) {
  // The memo holds the element: React skips a subtree when it gets the same element object back.
  // The comparison is by identity, so a new `message` object with the same id does re-render.
  return useMemo(
    () => (
      <MessageComponent
        message={message}
        isEditing={isEditing}
        onHeaderAction={onHeaderAction && (() => onHeaderAction(message))}
      />
    ),
    [MessageComponent, message, isEditing, onHeaderAction],
  );
}

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: colors.base } });

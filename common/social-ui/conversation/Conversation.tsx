import { type ComponentType, memo, type ReactNode, useCallback, useMemo } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useStableCallback } from '@/common/helpers/useStableCallback';
import { colors } from '@/common/theme/socialTokens';
import type { MessagePost } from './messageTypes';

type MessageProps<Message> = {
  message: Message;
  isEditing: boolean;
  onHeaderAction?: () => void;
};

type Props<Message> = {
  /** The newest first. */
  messages: readonly Message[];
  MessageComponent: ComponentType<MessageProps<Message>>;
  /** Asks for older messages. */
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
  // A message is drawn again only when it has changed itself.
  const Row = useMemo(() => memo(MessageComponent) as ComponentType<MessageProps<Message>>, [MessageComponent]);
  const act = useStableCallback(onHeaderAction);
  return (
    <FlatList
      testID="conversation-list"
      inverted
      data={messages}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <HeaderAction message={item} act={onHeaderAction && act}>
          {(onAction) => (
            <Row
              message={item}
              isEditing={item.id === messageToEdit?.id}
              {...(onAction && { onHeaderAction: onAction })}
            />
          )}
        </HeaderAction>
      )}
      onEndReached={fetchMore}
      onEndReachedThreshold={0.5}
      showsVerticalScrollIndicator={false}
      windowSize={7}
      style={styles.list}
    />
  );
}

type HeaderActionProps<Message> = {
  message: Message;
  act?: (message: Message) => void;
  children: (onAction?: () => void) => ReactNode;
};

function HeaderAction<Message>({ message, act, children }: HeaderActionProps<Message>) {
  const onAction = useCallback(() => act?.(message), [act, message]);
  return children(act && onAction);
}

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: colors.base } });

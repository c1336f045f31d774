import { useState } from 'react';
import { View } from 'react-native';
import { TextLink } from '@/common/buttons';
import { authSource, Markdown, messages, nothing } from '../kitSamples';
import { Conversation } from './Conversation';
import { Message } from './Message';
import type { MessagePost } from './messageTypes';

const Row = ({ message, isEditing }: { message: MessagePost; isEditing: boolean }) => (
  <Message
    message={message}
    isEditing={isEditing}
    isFromMe={Number(message.id) % 2 === 0}
    authSource={authSource}
    Markdown={Markdown}
    openAttachment={nothing}
    openReactionPicker={nothing}
    toggleReaction={nothing}
    style={{ marginVertical: 6, marginHorizontal: 12 }}
  />
);

const talk = Array.from(
  { length: 1000 },
  (_, index) => ({ ...messages[index % 4], id: String(1000 - index) }) as MessagePost,
);

function Talk() {
  const [shown, setShown] = useState(talk);
  const [newest] = shown;
  return (
    <View style={{ height: 480 }}>
      <Conversation messages={shown} MessageComponent={Row} fetchMore={nothing} messageToEdit={talk[1]} />
      <TextLink
        onPress={() =>
          newest && setShown([{ ...newest, id: String(Number(newest.id) + 1), message: 'One more' }, ...shown])
        }
      >
        Add a message
      </TextLink>
    </View>
  );
}

export default { 'a thousand messages': <Talk /> };

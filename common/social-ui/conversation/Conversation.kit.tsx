/*
 * A sample conversation of a thousand generated messages, with a button that adds another. The
 * messages live in state and run from newest to oldest. Each is built from its number alone, which
 * determines the text, time, reactions and side.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { authSource, jonas, Markdown, minutesAgo, nothing, reactionTotals } from '../kitSamples';
import { Conversation } from './Conversation';
import { Message, type MessagePost } from './Message';

/**
 * Adapts Message to the two props used here. Even ids count as the user's own, so the sides
 * alternate.
 */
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

const lines = [
  'Perfect. I was out there this morning, there was nobody but the ducks.',
  'Shall we walk on Sunday?',
  'Yes! Same place as last time?',
  'By the lake, at nine. I bring tea.',
];

/**
 * Message 1000 is from now and message 999 from 20 minutes ago. Added messages have higher
 * numbers, and `Math.max` keeps their time from lying in the future. Every fourth message, such as
 * 999, has reactions.
 */
const messageOf = (number: number): MessagePost => ({
  id: String(number),
  message: lines[number % 4],
  createdAt: minutesAgo(Math.max(20 * (1000 - number), 0)),
  reactionTotals: number % 4 === 3 ? reactionTotals.slice(0, 2) : [],
  author: jonas,
});

/**
 * Index 0 holds message 1000 and the last index message 1.
 */
const talk = Array.from({ length: 1000 }, (_, index) => messageOf(1000 - index));

/**
 * The first press creates number 1001 and puts it in front, where the newest belongs. As nothing
 * is ever removed, length + 1 is a fresh id each time.
 */
function Talk() {
  const [messages, setMessages] = useState(talk);
  return (
    <View style={{ height: 520, gap: 12 }}>
      <Conversation messages={messages} MessageComponent={Row} fetchMore={nothing} />
      <ZQButton
        type={ZQButtonType.contained}
        size={ZQButtonSize.sm}
        title="Add a message"
        onPress={() => setMessages([messageOf(messages.length + 1), ...messages])}
      />
    </View>
  );
}

export default { 'a thousand messages': <Talk /> };

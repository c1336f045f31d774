import { attachment, authSource, Markdown, messages, nothing, reactionTotals } from '../kitSamples';
import { Message } from './Message';

const actions = {
  authSource,
  Markdown,
  openAttachment: nothing,
  openReactionPicker: nothing,
  toggleReaction: nothing,
};
const [first] = messages;
const message = { ...first, id: 'message', createdAt: new Date().toISOString(), message: 'I bring tea.' };

export default {
  'of somebody else': <Message {...actions} message={{ ...message, reactionTotals }} />,
  'of the user': <Message {...actions} message={{ ...message, reactionTotals }} isFromMe />,
  'while it is edited': <Message {...actions} message={message} isFromMe isEditing />,
  edited: <Message {...actions} message={{ ...message, lastModifiedAt: message.createdAt }} isFromMe />,
  'with a picture': <Message {...actions} message={message} attachmentsV2={[attachment]} />,
};

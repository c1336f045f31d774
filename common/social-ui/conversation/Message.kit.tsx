/*
 * Sample renderings of the message component, keyed by a description of the state each one shows.
 * They share one set of handlers and one base message, and override only what their state needs.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { colors } from '@/common/theme/socialTokens';
import { attachment, authSource, jonas, Markdown, minutesAgo, nothing, reactionTotals } from '../kitSamples';
import { Message } from './Message';

const actions = {
  authSource,
  Markdown,
  openAttachment: nothing,
  openReactionPicker: nothing,
  toggleReaction: nothing,
};
/**
 * Has neither reactions nor an edit date, so samples that want them add them.
 */
const message = { id: 'message', author: jonas, createdAt: minutesAgo(5), message: 'I bring tea.' };

/**
 * The edited sample reuses the creation date, since only the presence of an edit date matters. The
 * picture alone works with an empty text because an attachment is content enough.
 */
export default {
  'of somebody else': (
    <Message
      {...actions}
      message={{ ...message, reactionTotals }}
      FooterActionComponent={<Ellipsis size={20} color={colors.text2} />}
    />
  ),
  'of the user': <Message {...actions} message={{ ...message, reactionTotals }} isFromMe />,
  'while it is edited': <Message {...actions} message={message} isFromMe isEditing />,
  edited: <Message {...actions} message={{ ...message, lastModifiedAt: message.createdAt }} isFromMe />,
  'with an action': (
    <Message
      {...actions}
      message={message}
      isFromMe
      HeaderActionComponent={<Ellipsis size={20} color={colors.text2} />}
    />
  ),
  'a picture alone': (
    <Message {...actions} message={{ ...message, message: '' }} attachmentsV2={[attachment]} isFromMe />
  ),
  'with a picture': <Message {...actions} message={message} attachmentsV2={[attachment]} />,
};

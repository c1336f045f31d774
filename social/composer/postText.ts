export const maxPostLength = 1200;
/** Also for replies and private messages. */
export const maxCommentLength = 650;

export const fullMessage = (typed: string, prepopulatedMessage?: string) =>
  prepopulatedMessage ? `**${prepopulatedMessage}**\n${typed}` : typed;

/** The limit counts only the typed text. A text of only spaces is refused, even with an attachment. */
export const canSubmitPost = (typed: string, hasAttachment: boolean) =>
  typed === '' ? hasAttachment : typed.trim() !== '' && typed.length <= maxPostLength;

import { useState } from 'react';
import type { PickedAttachment } from '../attachments/pickedAttachment';

export type Draft = {
  message: string;
  attachment?: PickedAttachment;
  /** The message that this draft edits, or the empty text for a new one. */
  original: string;
};

/** The text and attachment in a composer. Whenever `messageToEdit` changes, it replaces the text. */
export function useDraft(messageToEdit: string, initialAttachment?: PickedAttachment) {
  const [draft, setDraft] = useState<Draft>({
    message: messageToEdit,
    attachment: initialAttachment,
    original: messageToEdit,
  });
  if (draft.original !== messageToEdit) setDraft({ ...draft, message: messageToEdit, original: messageToEdit });

  return {
    draft,
    change: (changes: Partial<Omit<Draft, 'original'>>) => setDraft((current) => ({ ...current, ...changes })),
    /** Brings back a draft that could not be sent, unless the user has started another one. */
    restore: (unsent: Draft) => setDraft((current) => (canReplace(current, unsent) ? unsent : current)),
  };
}

function canReplace({ message, attachment, original }: Draft, unsent: Draft) {
  if (attachment) return false;
  // After a failed edit the caller returns to edit mode, which fills in the original text.
  return original === unsent.original ? message === '' || message === original : message === '' && original === '';
}

import { useLayoutEffect, useRef, useState } from 'react';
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

  // `restore` can run before the emptied draft has rendered, so it can't read the state.
  const latest = useRef(draft);
  useLayoutEffect(() => {
    latest.current = draft;
  });
  function replace(next: Draft) {
    latest.current = next;
    setDraft(next);
  }

  return {
    draft,
    change: (changes: Partial<Omit<Draft, 'original'>>) => replace({ ...latest.current, ...changes }),
    /** Brings back a draft that could not be sent, unless the user has started another one. Returns whether it did. */
    restore(unsent: Draft) {
      const isEmpty = latest.current.message === '' && !latest.current.attachment;
      if (isEmpty) replace(unsent);
      return isEmpty;
    },
  };
}

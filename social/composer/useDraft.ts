import { useLayoutEffect, useRef, useState } from 'react';
import type { PickedAttachment } from '../attachments/pickedAttachment';

export type ComposedContent = {
  message: string;
  attachment?: PickedAttachment;
  /** Whether this is exactly what could not be sent before. */
  isRetry?: boolean;
};

export type Draft = ComposedContent & {
  /** The message that this draft edits, or the empty text for a new one. */
  original: string;
  /** The new message that the user had begun before this edit. */
  begun?: Draft;
};

const isEmpty = ({ message, attachment }: Draft) => message === '' && !attachment;
const newMessageIn = (draft: Draft) => (draft.original === '' ? draft : draft.begun);

/**
 * The content of a composer. When `messageToEdit` becomes a text, that replaces the new message, which comes back when
 * the edit ends.
 */
export function useDraft(messageToEdit: string, initial: Partial<ComposedContent>) {
  const [draft, setDraft] = useState<Draft>({ message: messageToEdit, original: messageToEdit, ...initial });
  if (draft.original !== messageToEdit) {
    const begun = newMessageIn(draft) ?? { message: '', original: '' };
    setDraft(messageToEdit === '' ? begun : { message: messageToEdit, original: messageToEdit, begun });
  }

  // `restore` can run before the emptied draft has rendered, so it can't read the state. Undefined after the unmount.
  const latest = useRef<Draft>(undefined);
  useLayoutEffect(() => {
    latest.current = draft;
    return () => {
      latest.current = undefined;
    };
  });
  function replace(next: Draft) {
    latest.current = next;
    setDraft(next);
  }

  return {
    draft,
    change: (changes: Partial<ComposedContent>) =>
      replace({ ...(latest.current ?? draft), isRetry: undefined, ...changes }),
    /**
     * Brings back a draft that could not be sent, unless the composer has closed or the user has started another one.
     * Returns whether it did.
     */
    restore(unsent: Draft) {
      const current = latest.current;
      const isEdit = unsent.original !== '';
      if (!current || !(isEmpty(current) || (isEdit && current.original === ''))) return false;
      replace({ ...unsent, isRetry: true, begun: isEdit ? newMessageIn(current) : undefined });
      return true;
    },
  };
}

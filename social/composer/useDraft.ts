import { useLayoutEffect, useRef, useState } from 'react';
import type { PickedAttachment } from '../attachments/pickedAttachment';
import type { UnsentDraft } from './unsentDrafts';

export type ComposedContent = {
  message: string;
  attachment?: PickedAttachment;
  /** Whether this is exactly what could not be sent before. */
  isRetry?: boolean;
};

type Draft = ComposedContent & {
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
export function useDraft(messageToEdit: string, initialAttachment?: PickedAttachment) {
  const [draft, setDraft] = useState<Draft>({
    message: messageToEdit,
    attachment: initialAttachment,
    original: messageToEdit,
  });
  if (draft.original !== messageToEdit) {
    const begun = newMessageIn(draft) ?? { message: '', original: '' };
    setDraft(messageToEdit === '' ? begun : { message: messageToEdit, original: messageToEdit, begun });
  }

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
    change: (changes: Partial<ComposedContent>) => replace({ ...latest.current, isRetry: undefined, ...changes }),
    /**
     * Brings back a draft that could not be sent. An edit can replace a new message that the user has begun, but nothing
     * else is replaced. Returns whether there was room.
     */
    restore({ message, attachment, original }: UnsentDraft) {
      const begun = latest.current;
      const isEdit = original !== '';
      if (begun.original !== '' || !(isEdit || isEmpty(begun))) return false;
      replace({ message, attachment, original, isRetry: true, begun: isEdit ? begun : undefined });
      return true;
    },
  };
}

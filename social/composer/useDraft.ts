import { useLayoutEffect, useRef, useState } from 'react';
import type { PickedAttachment } from '../attachments/pickedAttachment';
import type { UnsentDraft } from './unsentDrafts';

export type ComposedContent = Pick<UnsentDraft, 'message' | 'attachment' | 'isRetry'>;

type Draft = Omit<UnsentDraft, 'parentId'> & {
  /** The new message that the user had begun before this edit. */
  begun?: Draft;
};

const isEmpty = ({ message, attachment }: Draft) => message === '' && !attachment;
const isUnsent = (draft: Draft) => !isEmpty(draft) && (draft.message !== draft.original || Boolean(draft.attachment));
const newMessageIn = (draft: Draft) => (draft.original === '' ? draft : draft.begun);

/**
 * The content of a composer. When `messageToEdit` becomes a text, that replaces the new message, which comes back when
 * the edit ends.
 */
export function useDraft(messageToEdit: string, editedId?: string, initialAttachment?: PickedAttachment) {
  const [draft, setDraft] = useState<Draft>({
    message: messageToEdit,
    attachment: initialAttachment,
    original: messageToEdit,
    editedId,
  });
  // Two messages can have the same text, so compare their ids too.
  if (draft.original !== messageToEdit || (messageToEdit !== '' && draft.editedId !== editedId)) {
    const begun = newMessageIn(draft) ?? { message: '', original: '' };
    setDraft(messageToEdit === '' ? begun : { message: messageToEdit, original: messageToEdit, editedId, begun });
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
    /** What the user has written and not sent: a new message, the changes to another one, or both. */
    unsent: () => [latest.current.begun ?? [], latest.current].flat().filter(isUnsent),
    isEmpty: () => isEmpty(latest.current),
    /** An edit can replace a new message that the user has begun, but nothing else is replaced. */
    hasRoomFor: ({ original }: UnsentDraft) =>
      latest.current.original === '' && (original !== '' || isEmpty(latest.current)),
    restore({ parentId, ...unsent }: UnsentDraft) {
      replace({ ...unsent, begun: unsent.original === '' ? undefined : latest.current });
    },
  };
}

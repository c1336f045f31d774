import { useEffect, useState } from 'react';
import { perUser } from '@/core/session';
import type { PickedAttachment } from '../attachments/pickedAttachment';

type UnsentDraft = {
  message: string;
  attachment?: PickedAttachment;
  /** The post or comment that a comment belongs to. */
  parentId?: string;
  /** The private message that this draft edits. */
  edit?: { id: string; text: string };
};

const unsentDrafts = perUser(() => new Map<string, UnsentDraft>());

/**
 * Sending can fail after its screen has closed. `keepUnsent` keeps the draft, and `unsent` is the one that was kept when
 * the screen for the same `place` opened.
 */
export function useUnsentDraft(place: string) {
  const [drafts] = useState(unsentDrafts);
  const [unsent] = useState(() => drafts.get(place));
  useEffect(() => {
    drafts.delete(place);
  }, [drafts, place]);

  return {
    unsent,
    keepUnsent: (draft: UnsentDraft) => void drafts.set(place, draft),
    /** For a screen that is still open and shows the draft again. */
    takeUnsent() {
      const draft = drafts.get(place);
      drafts.delete(place);
      return draft;
    },
  };
}

import { useLayoutEffect, useState } from 'react';
import { useStableCallback } from '@/common/helpers';
import { perUser } from '@/core/session';
import type { PickedAttachment } from '../attachments/pickedAttachment';

export type UnsentDraft = {
  message: string;
  attachment?: PickedAttachment;
  /** Whether this is exactly what could not be sent before. */
  isRetry?: boolean;
  /** The text that this draft edits, or the empty text for a new one. */
  original: string;
  /** The post or message that this draft edits. */
  editedId?: string;
  /** The post or comment that it replies to. */
  parentId?: string;
};

const currentUser = perUser(() => ({
  drafts: [] as (UnsentDraft & { place: string })[],
  /** By open composer, the function that shows the next draft. */
  composers: new Set<() => void>(),
}));

/**
 * Returns a function that keeps a draft that could not be sent, or whose composer is closing. It waits for any composer
 * of the same place that has room. `show` returns whether it has. Name a place by the id of what the drafts belong to,
 * because two posts can have the same text.
 */
export function useUnsentDrafts(place: string, show: (draft: UnsentDraft) => boolean) {
  const [{ drafts, composers }] = useState(currentUser);
  const showNext = useStableCallback(() => {
    const next = drafts.findIndex((draft) => draft.place === place && show(draft));
    if (next >= 0) drafts.splice(next, 1);
  });

  // No dependencies: any change of the composer can make room.
  useLayoutEffect(showNext);
  useLayoutEffect(() => {
    composers.add(showNext);
    return () => void composers.delete(showNext);
  }, [composers, showNext]);

  return (draft: UnsentDraft) => {
    drafts.push({ ...draft, place });
    // The newest composer is the one on top.
    for (const showNextThere of [...composers].reverse()) showNextThere();
  };
}

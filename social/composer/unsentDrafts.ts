import { useLayoutEffect, useState } from 'react';
import { useStableCallback } from '@/common/helpers';
import { perUser } from '@/core/session';
import type { PickedAttachment } from '../attachments/pickedAttachment';

export type UnsentDraft = {
  message: string;
  attachment?: PickedAttachment;
  /** The text that this draft edits, or the empty text for a new one. */
  original: string;
  /** The post, comment or message that it replies to or edits. */
  targetId?: string;
};

const currentUser = perUser(() => ({
  drafts: [] as (UnsentDraft & { place: string })[],
  /** By open composer, the function that shows the next draft. */
  composers: new Set<() => void>(),
}));

/**
 * Returns a function that keeps a draft that could not be sent. Its composer may have closed by then, or hold another
 * text, so the draft waits for any composer of the same place that has room. `show` returns whether it has.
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

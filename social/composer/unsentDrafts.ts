import { useLayoutEffect, useRef, useState } from 'react';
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
 * Keeps drafts that could not be sent, or whose composer is closing. They wait for any composer of the same place that
 * has room. `show` returns whether it has. Name a place by the id of what its drafts belong to, because two posts can
 * have the same text.
 */
export function useUnsentDrafts(place: string, show: (draft: UnsentDraft) => boolean) {
  const [user] = useState(currentUser);
  const { composers } = user;
  // Until a composer has rendered the draft that it was given, it would report room for another one.
  const isRendering = useRef(false);
  const showNext = useStableCallback(() => {
    if (isRendering.current) return;
    const next = user.drafts.find((draft) => draft.place === place && show(draft));
    if (!next) return;
    isRendering.current = true;
    user.drafts = user.drafts.filter((draft) => draft !== next);
  });

  // No dependencies: any change of the composer can make room.
  useLayoutEffect(() => {
    isRendering.current = false;
    showNext();
  });
  useLayoutEffect(() => {
    composers.add(showNext);
    return () => void composers.delete(showNext);
  }, [composers, showNext]);

  return {
    keepUnsent(draft: UnsentDraft) {
      user.drafts = [...user.drafts, { ...draft, place }];
      // The newest composer is the one on top.
      for (const showNextThere of [...composers].reverse()) showNextThere();
    },
    forgetUnsent() {
      user.drafts = user.drafts.filter((draft) => draft.place !== place);
    },
  };
}

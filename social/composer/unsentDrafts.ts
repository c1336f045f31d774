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

type Composer = { place: string; show: (draft: UnsentDraft) => boolean };

const currentUser = perUser(() => ({ composers: new Set<Composer>(), kept: new Map<string, UnsentDraft>() }));

/**
 * Returns a function for a draft that could not be sent. Its composer may have closed by then, so the draft is shown by
 * any open composer for the same place, or by the next one that opens. `show` returns whether it has room for the draft.
 */
export function useUnsentDrafts(place: string, show: Composer['show']) {
  const [{ composers, kept }] = useState(currentUser);
  const latestShow = useStableCallback(show);

  useLayoutEffect(() => {
    const composer: Composer = { place, show: (draft) => latestShow(draft) ?? false };
    composers.add(composer);
    const draft = kept.get(place);
    if (draft && composer.show(draft)) kept.delete(place);
    return () => void composers.delete(composer);
  }, [composers, kept, place, latestShow]);

  return (draft: UnsentDraft) => {
    // The newest composer is the one on top.
    const isShown = [...composers].reverse().some((composer) => composer.place === place && composer.show(draft));
    if (!isShown) kept.set(place, draft);
  };
}

import { useRef } from 'react';
import { isOutcomeUnknown } from '@/core/errors';
import { getAuthUserId } from '@/core/store';

type Edges = readonly { node: { id: string; message?: string | null; author?: { userId: string } | null } }[];

type Attempt = {
  /** Tells a retry from another post: everything that the user entered, and where it goes. */
  draft: { message: string };
  /** The cached list that the post will join, newest first. Undefined if it hasn't loaded. */
  known: Edges | undefined;
  /** Loads that list's newest page into the cache. */
  loadNewest: () => Promise<Edges>;
  send: () => Promise<void>;
};

async function wasStored({ draft, known, loadNewest }: Attempt) {
  // An older post with the same text would pass for this one, and a lost post is worse than a repeated one.
  if (!known) return false;
  const knownIds = new Set(known.map(({ node }) => node.id));
  for (const { node } of await loadNewest()) {
    if (knownIds.has(node.id)) return false;
    if (node.author?.userId === getAuthUserId() && node.message === draft.message) return true;
  }
  return false;
}

/**
 * After a failure the composer offers the draft again, but the server may have stored it and only the response was
 * lost. So this looks for the post before it rejects, and again before a retry.
 */
export function useSendOnce() {
  const unconfirmed = useRef<Attempt>(undefined);
  return async (attempt: Attempt) => {
    const earlier = unconfirmed.current;
    const isRetry = earlier && JSON.stringify(earlier.draft) === JSON.stringify(attempt.draft);
    const isStored = isRetry && (await wasStored(earlier));
    unconfirmed.current = undefined;
    if (isStored) return;
    try {
      await attempt.send();
    } catch (failure) {
      if (!isOutcomeUnknown(failure)) throw failure;
      // If the check fails too, the first failure is the one to show.
      if (await wasStored(attempt).catch(() => false)) return;
      unconfirmed.current = attempt;
      throw failure;
    }
  };
}

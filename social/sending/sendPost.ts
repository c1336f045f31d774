import type { ApolloCache } from '@apollo/client';
import { useRef } from 'react';
import { errors, isOutcomeUnknown, presentCustomKWError } from '@/core/errors';
import { getAuthUserId } from '@/core/store';
import type { PickedAttachment } from '../attachments/pickedAttachment';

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

/** Resolves with whether the post was stored. A banned user is told so; any other failure rejects. */
export async function unlessBanned(send: () => Promise<unknown>) {
  try {
    await send();
    return true;
  } catch (failure) {
    if (!(failure instanceof Error && failure.message.includes('User Banned'))) throw failure;
    void presentCustomKWError(errors.USER_BANNED());
    return false;
  }
}

/** A new post's `replies`. Without them a list's query would be incomplete, and Apollo would reload its first page. */
export const noReplies = {
  __typename: 'PostConnection' as const,
  edges: [],
  pageInfo: { __typename: 'PageInfo' as const, endCursor: null, hasNextPage: false },
};

type NewPost = { attachmentsV2: { edges: readonly { node: { __typename: 'Attachment'; id: string } }[] } | null };

/** Lets a new post show its image or video from the device, because the server may still be processing the upload. */
export function showLocalFile(cache: ApolloCache, post: NewPost, picked: PickedAttachment | undefined) {
  const stored = post.attachmentsV2?.edges[0]?.node;
  const url = picked?.type === 'IMAGE' || picked?.type === 'VIDEO' ? picked.url : undefined;
  if (stored && url) cache.modify({ id: cache.identify(stored), fields: { url: () => url } });
}

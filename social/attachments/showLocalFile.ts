import type { ApolloCache } from '@apollo/client';
import type { PickedAttachment } from './pickedAttachment';

type NewPost = { attachmentsV2: { edges: readonly { node: { __typename: 'Attachment'; id: string } }[] } | null };

/** Lets a new post show its image or video from the device, because the server may still be processing the upload. */
export function showLocalFile(cache: ApolloCache, post: NewPost, picked: PickedAttachment | undefined) {
  const stored = post.attachmentsV2?.edges[0]?.node;
  const url = picked?.type === 'IMAGE' || picked?.type === 'VIDEO' ? picked.url : undefined;
  if (stored && url) cache.modify({ id: cache.identify(stored), fields: { url: () => url } });
}

import type { ApolloCache } from '@apollo/client';
import { Priority } from '@/graphql/schemaTypes.generated';
import { optimisticId } from '@/graphql/writes';
import type { CreatedAttachments } from '../attachments/useCreateAttachment';
import type { PostListItem_PostFragment } from '../queries/posts.generated';

type ActivePost = Extract<PostListItem_PostFragment, { __typename: 'ActivePost' }>;

export const optimisticPostPrefix = 'optimistic_post_id_';

type Draft = Pick<ActivePost, 'attachments' | 'attachmentsV2' | 'author' | 'message' | 'parentId' | 'status'> &
  Partial<Pick<ActivePost, 'content' | 'createdAt' | 'priority'>>;

export const createOptimisticPost = ({ content, createdAt, priority, ...draft }: Draft): ActivePost => ({
  ...draft,
  __typename: 'ActivePost',
  id: optimisticId(optimisticPostPrefix),
  content: content ?? null,
  createdAt: createdAt ?? new Date().toISOString(),
  priority: priority ?? Priority.STANDARD,
  reactionTotals: [],
  replyCount: 0,
  systemGenerated: false,
  metadata: null,
});

/** A new post's `replies`. Without them a list's query would be incomplete, and Apollo would reload its first page. */
export const noReplies = {
  __typename: 'PostConnection' as const,
  edges: [],
  pageInfo: { __typename: 'PageInfo' as const, endCursor: null, hasNextPage: false },
};

type NewPost = { attachmentsV2: { edges: readonly { node: { __typename: 'Attachment'; id: string } }[] } | null };

/**
 * Lets a new post go on showing the image or video of its optimistic version, from the device and with the still
 * picture that is known from the upload, because the server may still be processing the file.
 */
export function showLocalFile(
  cache: ApolloCache,
  post: NewPost,
  { edges }: CreatedAttachments['optimisticAttachmentsV2'],
) {
  const stored = post.attachmentsV2?.edges[0]?.node;
  const { type, url, thumbnails } = edges[0]?.node ?? {};
  if (!stored || !url || (type !== 'IMAGE' && type !== 'VIDEO')) return;
  cache.modify({
    id: cache.identify(stored),
    fields: { url: () => url, thumbnails: (received) => (thumbnails?.length ? thumbnails : received) },
  });
}

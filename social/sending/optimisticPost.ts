import { Priority } from '@/graphql/schemaTypes.generated';
import type { PostListItem_PostFragment } from '../queries/posts.generated';

type ActivePost = Extract<PostListItem_PostFragment, { __typename: 'ActivePost' }>;

export const optimisticPostPrefix = 'optimistic_post_id_';

/** Whether the server has yet to store the post, so that no request can use its id. */
export const isOptimisticPost = ({ id }: { id: string }) => id.startsWith(optimisticPostPrefix);

type Draft = Pick<ActivePost, 'attachments' | 'attachmentsV2' | 'author' | 'message' | 'parentId' | 'status'> &
  Partial<Pick<ActivePost, 'content' | 'priority'>>;

export const createOptimisticPost = ({ content, priority, ...draft }: Draft): ActivePost => ({
  ...draft,
  __typename: 'ActivePost',
  id: `${optimisticPostPrefix}${Math.random()}`,
  content: content ?? null,
  createdAt: new Date().toISOString(),
  priority: priority ?? Priority.STANDARD,
  reactionTotals: [],
  replyCount: 0,
  systemGenerated: false,
  metadata: null,
});

import type { JoinableCircle, UpdateCacheOnJoinCircle } from '@/circles';
import { Priority } from '@/graphql/schemaTypes.generated';
import type { SharedUiPost_CircleFragment, SharedUiPost_PostFragment } from './posts.generated';

export type Post = SharedUiPost_PostFragment;
export type ActivePost = Extract<Post, { __typename: 'ActivePost' }>;

/** An original post, a comment on one, or a reply to a comment. */
export type PostType = 'op' | 'comment' | 'reply';

/** The circle that a post is shown in, and how the user may join it. */
export type InCircle = {
  /** Known before the circle has loaded. */
  circleId?: string;
  /** A read-only post needs the fields for joining too. */
  circle?: SharedUiPost_CircleFragment | (SharedUiPost_CircleFragment & JoinableCircle) | null;
  /** The user is not a member, so every interaction offers to join. */
  isReadOnly?: boolean;
  updateCacheOnJoinCircle?: UpdateCacheOnJoinCircle;
};

export const authorOf = (post: Post) => (post.__typename === 'ActivePost' ? post.author : null);

export const isAnnouncement = (post: Post) =>
  post.__typename === 'ActivePost' && post.priority === Priority.ANNOUNCEMENT;

import type { Post } from '../rows';

/** A deleted post keeps its place in the thread, but is of another type. */
export const typedPost = (post: Post | undefined) =>
  post && { ...post, __typename: post.deletedAt ? 'DeletedPost' : 'ActivePost' };

import type { Post } from '../rows';

/** A deleted post keeps its place in the thread, but has a different `__typename`. */
export const typedPost = (post: Post | undefined) =>
  post && { ...post, __typename: post.deletedAt ? 'DeletedPost' : 'ActivePost' };

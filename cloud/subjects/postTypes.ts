import type { Cloud } from '../cloud';
import type { Post } from '../rows';

/** A deleted post keeps its place in the thread, but has a different `__typename`. */
export const typedPost = (post: Post | undefined) =>
  post && { ...post, __typename: post.deletedAt ? 'DeletedPost' : 'ActivePost' };

/** The top-level post of a thread. */
export function originalOf(cloud: Cloud, post: Post): Post {
  const parent = cloud.store.posts.get(post.parentId);
  return parent ? originalOf(cloud, parent) : post;
}

import type { CircleDetails_PostFragment as Post } from './feed.generated';

export type FeedPost = Post & { replies: { edges: readonly { node: Post }[] } | null };

/** With these features on, winners and challenges have screens of their own. */
type Features = { weeklyCircleWinnersPosts: boolean; challengesScreen: boolean };

const isShown = (post: Post, features: Features) =>
  post.__typename === 'ActivePost' &&
  post.author?.isBlocking === false &&
  typeof post.message === 'string' &&
  !(features.weeklyCircleWinnersPosts && post.content?.weeklyCircleWinners) &&
  !(features.challengesScreen && post.content?.challenge);

function withShownReplies(post: FeedPost, features: Features): FeedPost {
  const fetched = post.replies?.edges ?? [];
  const edges = fetched.filter(({ node }) => isShown(node, features));
  const hidden = fetched.length - edges.length;
  return hidden ? { ...post, replies: { edges }, replyCount: Math.max(0, (post.replyCount ?? 0) - hidden) } : post;
}

/** The returned filter maps an unchanged post to the same object every time, so that its row doesn't render again. */
export function createPostFilter(features: Features) {
  const results = new WeakMap<FeedPost, FeedPost>();
  return (posts: readonly FeedPost[]) =>
    posts
      .filter((post) => isShown(post, features))
      .map((post) => {
        const shown = results.get(post) ?? withShownReplies(post, features);
        results.set(post, shown);
        return shown;
      });
}

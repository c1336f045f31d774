type Post = {
  __typename: string;
  message?: string | null;
  author?: { isBlocking: boolean | null } | null;
  content?: { weeklyCircleWinners?: unknown; challenge?: unknown } | null;
};
type Thread = Post & { replyCount: number | null; replies?: { edges: readonly { node: Post }[] } | null };

/** With these features on, winners and challenges have screens of their own. */
type Features = { weeklyCircleWinnersPosts: boolean; challengesScreen: boolean };

const isShown = (post: Post, features: Features) =>
  post.__typename === 'ActivePost' &&
  post.author?.isBlocking === false &&
  typeof post.message === 'string' &&
  !(features.weeklyCircleWinnersPosts && post.content?.weeklyCircleWinners) &&
  !(features.challengesScreen && post.content?.challenge);

function withShownReplies<Listed extends Thread>(post: Listed, features: Features): Listed {
  const fetched = post.replies?.edges ?? [];
  const edges = fetched.filter(({ node }) => isShown(node, features));
  const hidden = fetched.length - edges.length;
  if (hidden === 0) return post;
  return { ...post, replies: { ...post.replies, edges }, replyCount: Math.max(0, (post.replyCount ?? 0) - hidden) };
}

/** The returned filter maps an unchanged post to the same object every time, so that its row doesn't render again. */
export function createPostFilter<Listed extends Thread>(features: Features) {
  const results = new WeakMap<Listed, Listed>();
  return (posts: readonly Listed[]) =>
    posts
      .filter((post) => isShown(post, features))
      .map((post) => {
        const shown = results.get(post) ?? withShownReplies(post, features);
        results.set(post, shown);
        return shown;
      });
}

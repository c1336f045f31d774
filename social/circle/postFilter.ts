import { isShown, type ListedPost, type ListedThread, withShownReplies } from '../queries/shownPosts';

/** With these features on, winners and challenges have screens of their own, and the feed leaves out their posts. */
type Features = { weeklyCircleWinnersPosts: boolean; challengesScreen: boolean };

/** The returned filter maps an unchanged post to the same object every time, so that its row doesn't re-render. */
export function createPostFilter<Thread extends ListedThread>(features: Features) {
  const isListed = (post: ListedPost) =>
    isShown(post) &&
    !(features.weeklyCircleWinnersPosts && post.content?.weeklyCircleWinners) &&
    !(features.challengesScreen && post.content?.challenge);
  const results = new WeakMap<Thread, Thread>();
  return (posts: readonly Thread[]) =>
    posts.filter(isListed).map((post) => {
      const shown = results.get(post) ?? withShownReplies(post, isListed);
      results.set(post, shown);
      return shown;
    });
}

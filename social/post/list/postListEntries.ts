import type { Post, PostType } from '../../queries/postTypes';

/** The replies come newest first. */
export type ListedPost = Post & { replies?: { edges: readonly { node: Post }[] } | null };

export type PostEntry = {
  tag: 'post';
  post: Post;
  /** The listed post that this one replies to. */
  parentPostId?: string;
  postType: PostType;
  shouldHighlight?: boolean;
  isPostBottomBoundary?: boolean;
};

export type LoadMoreEntry = {
  tag: 'load-more-posts';
  /** The listed post whose replies are missing. Undefined for the list's own earlier comments. */
  parentPostId?: string;
  nMore: number;
  morePostsType: 'comment' | 'reply';
  isPostBottomBoundary: boolean;
};

export type PostListEntry = { key: string } & (PostEntry | LoadMoreEntry | { tag: 'loading'; postType: PostType });

export type PostList = {
  /** A feed lists original posts, and a post's screen lists comments. */
  topLevelType: 'op' | 'comment';
  /** In display order. */
  posts: readonly ListedPost[];
  loading?: boolean;
  error?: unknown;
  /** How many replies to show under each post. All loaded ones by default. */
  secondLevelLimit?: number;
  /** The post whose comments are listed. */
  parentId?: string;
  totalCommentCount?: number;
  canLoadMoreComments?: boolean;
  /** The post whose earlier comments or replies are loading. */
  loadingMoreForPostId?: string | null;
  highlightPostWithId?: string | null;
  isAnnouncement?: boolean;
};

/** Flattens posts and their replies into the rows of one list. */
export function postListEntries(list: PostList): PostListEntry[] {
  const { posts, topLevelType } = list;
  if (list.loading && posts.length === 0)
    return ['1', '2', '3'].map((key) => ({ key, tag: 'loading', postType: topLevelType }));
  if (list.error) return [];
  const threads = posts.flatMap((post, index) =>
    threadOf(post, topLevelType === 'op' && index < posts.length - 1, list),
  );
  return [...earlierComments(list), ...threads];
}

function earlierComments(list: PostList): PostListEntry[] {
  const { parentId, totalCommentCount = 0 } = list;
  if (parentId && parentId === list.loadingMoreForPostId)
    return [{ key: 'loading-more-comments', tag: 'loading', postType: 'comment' }];
  const nMore = totalCommentCount - list.posts.length;
  return list.canLoadMoreComments && nMore > 0
    ? [{ key: 'load-more', tag: 'load-more-posts', nMore, morePostsType: 'comment', isPostBottomBoundary: false }]
    : [];
}

function threadOf(post: ListedPost, endsWithLine: boolean, list: PostList): PostListEntry[] {
  const isFeed = list.topLevelType === 'op';
  const replyType = isFeed ? 'comment' : 'reply';
  const replies = (post.replies?.edges ?? []).slice(0, list.secondLevelLimit).reverse();
  const nMore = list.isAnnouncement ? 0 : (post.replyCount ?? 0) - replies.length;

  const lastPost = replies.at(-1)?.node ?? post;
  const rowOf = (shown: Post): PostListEntry => ({
    key: shown.id,
    tag: 'post',
    post: shown,
    parentPostId: shown === post ? undefined : post.id,
    postType: shown === post ? list.topLevelType : replyType,
    shouldHighlight: shown.id === list.highlightPostWithId,
    isPostBottomBoundary: endsWithLine && nMore <= 0 && shown === lastPost,
  });
  const replyRows = replies.map(({ node }) => rowOf(node));
  if (nMore <= 0) return [rowOf(post), ...replyRows];

  const more: PostListEntry = {
    key: `load-more${post.id}`,
    tag: 'load-more-posts',
    parentPostId: post.id,
    nMore,
    morePostsType: replyType,
    isPostBottomBoundary: isFeed,
  };
  if (isFeed) return [rowOf(post), ...replyRows, more];
  const placeholder: PostListEntry = { key: `load-more-${post.id}`, tag: 'loading', postType: 'reply' };
  return [rowOf(post), list.loadingMoreForPostId === post.id ? placeholder : more, ...replyRows];
}

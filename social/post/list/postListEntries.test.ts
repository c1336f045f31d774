/*
 * Checks how posts and their replies are flattened into rows. Each case gives a list, turns the
 * resulting rows into short strings and compares them in order, so a wrong row, position, count or
 * closing line shows up as a readable difference.
 */
import { createOptimisticPost } from '../../sending/optimisticPost';
import { type ListedPost, type PostList, type PostListEntry, postListEntries } from './postListEntries';

/**
 * The spread in `post` puts this first, so that the id, count and replies of a case replace the
 * blank ones.
 */
const blank = createOptimisticPost({
  attachments: null,
  attachmentsV2: null,
  author: null,
  message: '',
  parentId: null,
  status: 'READY',
});

/** `replies` are the loaded ones, newest first. */
const post = (id: string, replyCount = 0, ...replies: string[]): ListedPost => ({
  ...blank,
  id,
  replyCount,
  replies: { edges: replies.map((reply) => ({ node: { ...blank, id: reply } })) },
});

/** A trailing "_" is the line that ends a thread, and "*" the highlight. */
function describeRow(row: PostListEntry) {
  // Loading rows have no closing line or highlight, so only their type is described.
  if (row.tag === 'loading') return `loading ${row.postType}`;
  const text =
    row.tag === 'post'
      ? `${row.postType} ${row.key}${row.shouldHighlight ? '*' : ''}`
      : `${row.nMore} more ${row.morePostsType}`;
  return row.isPostBottomBoundary ? `${text}_` : text;
}

/**
 * With three loaded replies of five, the limit of 2 keeps the newest two, and 5 - 2 = 3 are
 * reported as missing.
 */
const feed = { topLevelType: 'op', secondLevelLimit: 2 } as const;
const thread = { topLevelType: 'comment', parentId: 'top' } as const;
/**
 * One of three comments is listed, so 3 - 1 = 2 earlier ones remain. They get a row only if they
 * can be loaded.
 */
const longThread = { ...thread, posts: [post('a')], totalCommentCount: 3 };

// The load-more row comes after the comments in a feed, but between a comment and its replies in a
// thread. In a feed it has the closing line even under the last post, whereas a last post without
// that row has none.
test.each<[string, PostList, string[]]>([
  ['the first load', { ...feed, posts: [], loading: true }, ['loading op', 'loading op', 'loading op']],
  ['a refetch', { ...feed, posts: [post('a'), post('b')], loading: true }, ['op a_', 'op b']],
  ['an error', { ...feed, posts: [post('a')], error: new Error() }, []],
  [
    'a feed with more comments than it shows',
    { ...feed, posts: [post('a', 5, 'new', 'old', 'older')] },
    ['op a', 'comment old', 'comment new', '3 more comment_'],
  ],
  [
    'a feed that shows all comments',
    { ...feed, posts: [post('a', 2, 'new', 'old'), post('b', 1, 'last')] },
    ['op a', 'comment old', 'comment new_', 'op b', 'comment last'],
  ],
  ['announcements', { ...feed, isAnnouncement: true, posts: [post('a', 5), post('b')] }, ['op a_', 'op b']],
  [
    'a comment with earlier replies',
    { ...thread, highlightPostWithId: 'new', posts: [post('a', 4, 'new', 'old'), post('b')] },
    ['comment a', '2 more reply', 'reply old', 'reply new*', 'comment b'],
  ],
  [
    'earlier replies loading',
    { ...thread, loadingMoreForPostId: 'a', posts: [post('a', 4, 'new')] },
    ['comment a', 'loading reply', 'reply new'],
  ],
  ['earlier comments', { ...longThread, canLoadMoreComments: true }, ['2 more comment', 'comment a']],
  ['earlier comments loading', { ...longThread, loadingMoreForPostId: 'top' }, ['loading comment', 'comment a']],
  ['hidden comments without a further page', longThread, ['comment a']],
])('the rows of %s', (_, list, expected) => {
  expect(postListEntries(list).map(describeRow)).toEqual(expected);
});

/*
 * Supplies sample renderings of a post in its main states, keyed by a short description. One
 * active post is the base, and most variants spread it and override just the fields that make
 * their state.
 */
import { attachment, minutesAgo, nothing, portraitOf, reactionTotals } from '@/common/social-ui/kitSamples';
import type { ActivePost, Post } from '../queries/postTypes';
import { createOptimisticPost } from '../sending/optimisticPost';
import { SharedUIPost } from './SharedUIPost';

const names = { name: null, givenName: null, familyName: null, displayName: 'Maya Lindqvist' };

const author = {
  __typename: 'User',
  userId: 'maya',
  isBlocked: false,
  isBlocking: false,
  fast: null,
  patient: null,
  profile: { __typename: 'UserProfile', ...names, picture: portraitOf('maya') },
} as const;

/**
 * The optimistic post fills in the fields an active post needs, and the fields after the spread
 * replace its values. In the totals, url: null comes first, so a sample that has its own url keeps
 * it.
 */
const post: ActivePost = {
  ...createOptimisticPost({
    author,
    message: 'Day 12 of walking **before breakfast**. The lake was like glass this morning.',
    attachments: null,
    attachmentsV2: null,
    parentId: null,
    status: 'READY',
  }),
  createdAt: minutesAgo(130),
  replyCount: 12,
  reactionTotals: reactionTotals.map((total) => ({ __typename: 'ReactionTotal', url: null, ...total })),
};

/**
 * A deleted post carries no author or message, so this sample also exercises the fallbacks for a
 * missing author.
 */
const deleted: Post = {
  __typename: 'DeletedPost',
  id: 'deleted',
  priority: null,
  status: 'DELETED',
  replyCount: 2,
  createdAt: minutesAgo(300),
  deletedAt: minutesAgo(5),
};

/**
 * The failed and blocked samples leave out onPressReply and therefore show no comment button. The
 * image sample uses the plain URL form of an attachment. The reply sets replyCount to 0 in place
 * of the base post's 12.
 */
export default {
  'a post': <SharedUIPost post={post} onPressReply={nothing} />,
  'with an image': <SharedUIPost post={{ ...post, attachments: [attachment.url ?? ''] }} onPressReply={nothing} />,
  'a comment': <SharedUIPost post={post} postType="comment" onPressReply={nothing} />,
  'a reply': <SharedUIPost post={{ ...post, replyCount: 0 }} postType="reply" onPressReply={nothing} />,
  failed: <SharedUIPost post={{ ...post, status: 'ERROR' }} />,
  deleted: <SharedUIPost post={deleted} onPressReply={nothing} />,
  'by a blocked author': <SharedUIPost post={{ ...post, author: { ...author, isBlocked: true } }} />,
  loading: <SharedUIPost.Loading />,
  'a loading comment': <SharedUIPost.Loading postType="comment" />,
};

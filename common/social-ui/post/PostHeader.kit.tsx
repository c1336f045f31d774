/*
 * Maps state names to ready-made header elements. The blocked and deleted ones use spread copies,
 * so the shared sample post itself stays unchanged.
 */
import { LoadingSkeleton, post } from '../kitSamples';
import { PostHeader } from './PostHeader';

export default {
  'a member': <PostHeader post={post} />,
  'with flag and label': <PostHeader post={post} userFlag="🇸🇪" userLabel="Coach" />,
  'of a blocked author': <PostHeader post={{ ...post, author: { ...post.author, isBlocked: true } }} />,
  deleted: <PostHeader post={{ ...post, deletedAt: post.createdAt }} />,
  loading: <PostHeader.Loading LoadingSkeleton={LoadingSkeleton} />,
};

/*
 * Samples the three outcomes for a post's body: its own text, the removal notice and the
 * blocked-author notice.
 */
import { Markdown, post } from '../kitSamples';
import { PostMessage } from './PostMessage';

export default {
  'a text': <PostMessage post={post} Markdown={Markdown} />,
  deleted: <PostMessage post={{ ...post, deletedAt: post.createdAt }} Markdown={Markdown} />,
  'of a blocked author': (
    <PostMessage post={{ ...post, author: { ...post.author, isBlocked: true } }} Markdown={Markdown} />
  ),
};

/*
 * Shows the same message without a frame, as a post, and inside one, as a comment.
 */
import { Markdown, post } from '../kitSamples';
import { PostBody } from './PostBody';
import { PostMessage } from './PostMessage';

const inset = { padding: 12 };
const message = <PostMessage post={post} Markdown={Markdown} style={inset} />;

export default {
  'a post': <PostBody isOriginalPost>{message}</PostBody>,
  'a comment': <PostBody>{message}</PostBody>,
};

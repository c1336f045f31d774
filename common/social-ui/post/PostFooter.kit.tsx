/*
 * Shows the footer in the states that change what it contains: with and without replies or
 * reactions, for a blocked author, and while loading.
 */
import { authSource, LoadingSkeleton, nothing, post } from '../kitSamples';
import { PostFooter } from './PostFooter';

const actions = { authSource, openReactionPicker: nothing, toggleReaction: nothing, onPressReply: nothing };
/**
 * An empty list of reactions, unlike a missing one, still renders the pills component, and no
 * replies means a label without a number.
 */
const quiet = { ...post, replyCount: 0, reactionTotals: [] };

export default {
  'a post': <PostFooter {...actions} post={post} isOriginalPost />,
  'a new post': <PostFooter {...actions} post={quiet} isOriginalPost />,
  'a comment': <PostFooter {...actions} post={{ ...post, replyCount: 1 }} />,
  'without replies': <PostFooter {...actions} post={post} onPressReply={undefined} />,
  'of a blocked author': <PostFooter {...actions} post={{ ...post, author: { isBlocked: true } }} isOriginalPost />,
  loading: <PostFooter.Loading LoadingSkeleton={LoadingSkeleton} commentButton addReactionButton />,
};

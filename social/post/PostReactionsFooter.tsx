/*
 * Connects a post's footer to the sheets it can open. Pressing a reaction toggles it directly,
 * while the picker and the list of reactions open through one sheet state. For a read-only reader,
 * each footer handler is replaced by the alert about joining the circle.
 */
import { useState } from 'react';
import { PostFooter, type ReactionTotal } from '@/common/social-ui';
import { authSource } from '../authSource';
import { ReactionListModal } from '../reactions/ReactionListModal';
import { ReactionPicker } from '../reactions/ReactionPicker';
import { useToggleReaction } from '../reactions/useToggleReaction';
import type { InCircle, Post } from './postTypes';
import { useJoinCircleCTA } from './useJoinCircleCTA';

interface Props extends InCircle {
  post: Post;
  isOriginalPost: boolean;
  onPressReply?: () => void;
}

/** The comment button and the reactions, with the sheets that they open. */
export function PostReactionsFooter({
  post,
  isOriginalPost,
  onPressReply,
  circle,
  isReadOnly,
  updateCacheOnJoinCircle,
}: Props) {
  const { joinCircleAlert } = useJoinCircleCTA(circle, updateCacheOnJoinCircle);
  const toggleReaction = useToggleReaction(post);
  // Undefined means closed, 'picker' means the picker, and a ReactionTotal means the list opened
  // at that reaction. One state for both keeps them from being open together.
  const [sheet, setSheet] = useState<'picker' | ReactionTotal>();
  const close = () => setSheet(undefined);
  // In read-only mode even a missing onPressReply becomes the alert. The comma after Handler is
  // needed in a .tsx file, where <Handler> would be parsed as a JSX tag.
  const forMembers = <Handler,>(handler: Handler) => (isReadOnly ? joinCircleAlert : handler);
  return (
    <>
      <PostFooter
        post={post}
        isOriginalPost={isOriginalPost}
        authSource={authSource}
        onPressReply={forMembers(onPressReply)}
        toggleReaction={forMembers(toggleReaction)}
        openReactionPicker={forMembers(() => setSheet('picker'))}
        onLongPressReactionList={forMembers(setSheet)}
      />
      {sheet === 'picker' && <ReactionPicker postId={post.id} onReact={toggleReaction} onClose={close} />}
      {typeof sheet === 'object' && post.__typename === 'ActivePost' && (
        <ReactionListModal postId={post.id} selectedReaction={sheet} onClose={close} />
      )}
    </>
  );
}

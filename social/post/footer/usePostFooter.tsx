/*
 * Decides what each control in a post's footer does and which sheet is open over the post. One
 * state value holds either 'picker', the reaction total that was long-pressed, or nothing, so two
 * sheets can't be open together. For a reader who may not write, the handlers are all swapped for
 * the question to join.
 */
import { useState } from 'react';
import type { ReactionTotal } from '@/common/social-ui';
import type { InCircle, Post } from '../../queries/postTypes';
import { ReactionListModal } from '../../reactions/ReactionListModal';
import { ReactionPicker } from '../../reactions/ReactionPicker';
import { useToggleReaction } from '../../reactions/useToggleReaction';
import { useJoinCircleCTA } from './useJoinCircleCTA';

/** The handlers of a post's footer, and the sheet that one of them has opened. */
export function usePostFooter(post: Post, onPressReply: (() => void) | undefined, inCircle: InCircle) {
  const { joinCircleAlert } = useJoinCircleCTA(inCircle.circle, inCircle.updateCacheOnJoinCircle);
  const toggleReaction = useToggleReaction(post);
  const [open, setOpen] = useState<'picker' | ReactionTotal>();
  const close = () => setOpen(undefined);
  // A read-only reader gets the join alert even where `onPressReply` is undefined, while a member
  // gets the handler as it is, undefined included.
  const forMembers = <Handler,>(handler: Handler) => (inCircle.isReadOnly ? joinCircleAlert : handler);
  return {
    handlers: {
      onPressReply: forMembers(onPressReply),
      toggleReaction: forMembers(toggleReaction),
      openReactionPicker: forMembers(() => setOpen('picker')),
      onLongPressReactionList: forMembers((total: ReactionTotal) => setOpen(total)),
    },
    sheet:
      open === 'picker' ? (
        <ReactionPicker postId={post.id} onReact={toggleReaction} onClose={close} />
      ) : (
        open &&
        post.__typename === 'ActivePost' && (
          <ReactionListModal postId={post.id} selectedReaction={open} onClose={close} />
        )
      ),
  };
}

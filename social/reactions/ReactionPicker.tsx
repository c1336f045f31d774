/*
 * Passes the emoji chosen in the picker to `onReact`, then closes the picker.
 */
import type { ToggleReaction } from '@/common/social-ui';
import { EmojiPickerModal } from './EmojiPickerModal';

type Props = {
  postId: string;
  onReact: ToggleReaction;
  onClose: () => void;
};

export const ReactionPicker = ({ postId, onReact, onClose }: Props) => (
  <EmojiPickerModal
    testID={`${postId}-reaction-picker`}
    showAnimatedEmojis
    onClose={onClose}
    onEmojiSelected={({ char, type, url }) => {
      // An emoji with an image is identified by its `type`, a plain one by the character itself.
      // If that is empty, the picker just closes.
      const reaction = url ? type : char;
      if (reaction) onReact(reaction, url);
      onClose();
    }}
  />
);

/*
 * Draws an arrow that is mirrored in right-to-left layouts.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { isRightToLeft } from '@/platform/layoutDirection';

type Props = {
  direction: 'back' | 'forward';
  color?: string;
  size?: number;
};

/** Points the way in which the user reads. */
export function Chevron({ direction, color = '#262C32', size = 24 }: Props) {
  // Both sides equal means right: "forward" in a left-to-right layout, or "back" in a
  // right-to-left one.
  const Glyph = (direction === 'back') === isRightToLeft() ? ChevronRight : ChevronLeft;
  return <Glyph color={color} size={size} aria-hidden />;
}

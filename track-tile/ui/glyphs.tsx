/*
 * Wraps Lucide icons as small glyphs whose default colours come from the shared palette.
 * `aria-hidden` keeps them away from screen readers, so an accessible name has to come from the
 * control around them.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import ChevronsUpDown from 'lucide-react-native/icons/chevrons-up-down';
import Menu from 'lucide-react-native/icons/menu';
import { colors } from './colors';

/**
 * The `direction` type is derived from these keys, so a new direction needs only an entry here.
 */
const chevrons = { left: ChevronLeft, right: ChevronRight, up: ChevronUp, down: ChevronDown };

type ChevronProps = { direction?: keyof typeof chevrons; fill?: string; strokeWidth?: number };

export function ChevronGlyph({ direction = 'left', fill = colors.glyph, strokeWidth = 2 }: ChevronProps) {
  const Icon = chevrons[direction];
  return <Icon color={fill} strokeWidth={strokeWidth} aria-hidden />;
}

export const IosPickerIcon = ({ fill = colors.glyph }: { fill?: string }) => (
  <ChevronsUpDown size={18} color={fill} aria-hidden />
);

export const DragHandleIcon = ({ stroke = colors.mark }: { stroke?: string }) => <Menu color={stroke} aria-hidden />;

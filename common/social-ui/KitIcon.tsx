import CirclePause from 'lucide-react-native/icons/circle-pause';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import Maximize from 'lucide-react-native/icons/maximize';
import Play from 'lucide-react-native/icons/play';
import RotateCcwClock from 'lucide-react-native/icons/rotate-ccw-clock';
import RotateCwClock from 'lucide-react-native/icons/rotate-cw-clock';
import { colors } from '@/common/theme/socialTokens';

const icons = {
  ClockForward: RotateCwClock,
  ClockRewind: RotateCcwClock,
  Maximize,
  PauseCircle: CirclePause,
  PlayCircle: CirclePlay,
  PlayVideo: Play,
};

type Props = {
  name: keyof typeof icons;
  size: number;
  /** "auto" means the text colour. */
  color: string;
};

export function KitIcon({ name, size, color }: Props) {
  const Icon = icons[name];
  const iconColor = color === 'auto' ? colors.text1 : color;
  return (
    <Icon
      size={size}
      color={iconColor}
      fill={name === 'PlayVideo' ? iconColor : 'none'}
      strokeWidth={size > 50 ? 1.5 : 2}
    />
  );
}

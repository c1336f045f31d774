import Svg, { Circle } from 'react-native-svg';
import { AppColors } from '@/common/theme';

type Fast = { start: string | null; end?: string | null; goalDuration: number | null } | null;

const stroke = 2;

/** A ring that fills as the fast nears its goal. It is empty without a running fast. */
export function AvatarFastRing({ fast, size, testID }: { fast?: Fast; size: number; testID?: string }) {
  const radius = (size - stroke) / 2;
  const length = 2 * Math.PI * radius;
  const circle = { cx: size / 2, cy: size / 2, r: radius, fill: 'none', strokeWidth: stroke };
  return (
    <Svg width={size} height={size} aria-hidden testID={testID}>
      <Circle {...circle} stroke={AppColors.highlight} />
      <Circle
        {...circle}
        stroke={AppColors.ovraBlue}
        strokeDasharray={[length * fastProgress(fast, new Date()), length]}
        transform={`rotate(-90 ${size / 2} ${size / 2})`}
      />
    </Svg>
  );
}

/** The fraction of its goal that the fast has reached, or 0 once it has ended. */
function fastProgress(fast: Fast | undefined, now: Date) {
  if (!fast?.start || !fast.goalDuration || fast.end) return 0;
  const seconds = (now.getTime() - new Date(fast.start).getTime()) / 1000;
  return Math.min(Math.max(seconds / fast.goalDuration, 0), 1);
}

import { memo } from 'react';
import { G, Path } from 'react-native-svg';
import { AppColors } from '@/common/theme';
import { barSizePercentage, fastArcEndAngle, fastArcStartAngle } from '@/core/pillars';

// Render the rings inside an <Svg>. They don't bring their own, so that several rings can share one.

/** The inner radius of a ring. */
const getDonutSize = (size: number) => Math.round(size * (0.5 - barSizePercentage));
/** The corner radius of a ring's ends, which is limited by the ring's thickness. */
const getEndcapRadius = (size: number) => Math.round(getDonutSize(size) * 0.3);

type SegmentProps = { size: number; from: number; to: number; color: string; testID?: string };

/** A part of the ring with round ends. Angles are in degrees, clockwise from the top. */
function RingSegment({ size, from, to, color, testID }: SegmentProps) {
  const outer = size / 2;
  const inner = getDonutSize(size);
  const thickness = outer - inner;
  const radius = (outer + inner) / 2;
  // A line's round caps extend beyond its ends, so the line is shorter than the segment.
  const cap = Math.min((Math.min(thickness / 2, getEndcapRadius(size)) / radius) * (180 / Math.PI), (to - from) / 2);
  const pointAt = (degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${outer + radius * Math.sin(angle)} ${outer - radius * Math.cos(angle)}`;
  };
  const isLarge = to - from - 2 * cap > 180 ? 1 : 0;
  return (
    <Path
      testID={testID}
      d={`M ${pointAt(from + cap)} A ${radius} ${radius} 0 ${isLarge} 1 ${pointAt(to - cap)}`}
      stroke={color}
      strokeWidth={thickness}
      strokeLinecap="round"
      fill="none"
    />
  );
}

export function BackgroundFastArc({ size, noFast }: { size: number; noFast: boolean }) {
  const color = noFast ? AppColors.progressLightBlue : AppColors.progressLightGray;
  return <RingSegment size={size} from={fastArcStartAngle} to={fastArcEndAngle} color={color} />;
}

type FastArcProps = {
  size: number;
  noFast: boolean;
  /** Where the progress ends, from `fastArcCompleteAngle`. */
  fastArcCompleteAngle: number;
  /** How much of the progress comes before ketosis, in percent. */
  fastArcKetoPercent: number;
};

export const FastArc = memo(function FastArc({ size, noFast, fastArcCompleteAngle, fastArcKetoPercent }: FastArcProps) {
  if (noFast) {
    return (
      <RingSegment size={size} from={fastArcStartAngle} to={fastArcCompleteAngle} color={AppColors.progressDark} />
    );
  }
  const ketosis = fastArcStartAngle + ((fastArcCompleteAngle - fastArcStartAngle) * fastArcKetoPercent) / 100;
  return (
    <G>
      {ketosis > fastArcStartAngle && (
        <RingSegment size={size} from={fastArcStartAngle} to={ketosis} color={AppColors.ovraBlue} />
      )}
      {fastArcCompleteAngle > ketosis && (
        <RingSegment size={size} from={ketosis} to={fastArcCompleteAngle} color={AppColors.ovraRed} />
      )}
    </G>
  );
});

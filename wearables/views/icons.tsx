/*
 * Draws small SVG icons that are hidden from screen readers, in a colour that the caller can
 * replace.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { isRightToLeft } from '@/platform/views/layoutDirection';
import { Colors } from './tokens';

/**
 * The stroke of length 0.01 becomes the dot of the i, because its round caps have the full stroke
 * width.
 */
export const InfoIcon = ({ stroke = Colors.info }: { stroke?: string }) => (
  <Svg width={21} height={21} viewBox="0 0 21 21" fill="none" stroke={stroke} strokeWidth={2} aria-hidden>
    <Circle cx={10.5} cy={10.5} r={9.5} />
    <Path d="M10.5 6.5h.01M10.5 10.5v4" strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);

export const IssueIcon = ({ stroke = Colors.issue }: { stroke?: string }) => <InfoIcon stroke={stroke} />;

/**
 * Half a turn about the centre of the 9 by 14 box makes it point left in right-to-left layouts.
 */
export const ChevronIcon = ({ fill = Colors.chevron }: { fill?: string }) => (
  <Svg width={9} height={14} viewBox="0 0 9 14" aria-hidden>
    <Path
      fill={fill}
      transform={isRightToLeft() ? 'rotate(180 4.5 7)' : undefined}
      d="M2 0l7 7-7 7-1.6-1.6L5.8 7 .4 1.6z"
    />
  </Svg>
);

import { type ReactNode, useId } from 'react';
import Svg, { Defs, LinearGradient, Stop, type SvgProps } from 'react-native-svg';
import { createIds } from '../../widget/display';
import { useGradientOffsetColors } from './useGradientOffsetColors';

interface Props extends Omit<SvgProps, 'children' | 'width' | 'height'> {
  box: [width: number, height: number];
  /** The width on screen; that of the view box by default. */
  width?: number;
  stops?: [stop?: string, offsetStop?: string];
  /** Gets the gradient as a paint. */
  children: (paint: string) => ReactNode;
}

/** An illustration in the two colours that follow the host's primary colour. */
export function GradientDrawing({ box: [boxWidth, boxHeight], width = boxWidth, stops, children, ...props }: Props) {
  const [from, to] = useGradientOffsetColors(...(stops ?? []));
  const { fill } = createIds(useId(), ['fill']);
  return (
    <Svg
      width={width}
      height={(boxHeight * width) / boxWidth}
      viewBox={`0 0 ${boxWidth} ${boxHeight}`}
      aria-hidden
      {...props}
    >
      <Defs>
        <LinearGradient id={fill.value} gradientUnits="userSpaceOnUse" x1={0} y1={boxHeight} x2={boxWidth} y2={0}>
          <Stop offset={0} stopColor={from} />
          <Stop offset={1} stopColor={to} />
        </LinearGradient>
      </Defs>
      {children(fill.url)}
    </Svg>
  );
}

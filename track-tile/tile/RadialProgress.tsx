/*
 * Draws a ring in SVG and animates it whenever the value or the target changes. `ringProgress`
 * works out the new state from the one in `shown`; the effect then moves `drawn` to the new
 * fraction, and the arc's dash offset follows it without a React render. `hasFullLap` is React
 * state, since it decides which circles exist and in which colour. It turns on before the
 * animation and off only after it.
 */
import { type Ref, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import Svg, { Circle, type CircleProps } from 'react-native-svg';
import { colors, darkenHexColor } from '../ui/colors';
import { exponentialEasing } from '../ui/easing';
import { useFlattenedStyles, useStyleOverrides } from '../ui/styleOverrides';
import { emptyRing, ringProgress } from './ringProgress';

type AnimatedProps = CircleProps & { ref?: Ref<Circle>; collapsable?: boolean };

/** Animated adds `collapsable` to every component, and on the web an SVG circle warns about it. */
const AnimatedCircle = Animated.createAnimatedComponent(({ collapsable, ...props }: AnimatedProps) => (
  <Circle {...props} />
));
const duration = 450;

type Props = {
  target: number;
  value: number;
  color?: string;
  radius?: number;
  strokeWidth?: number;
  disabled?: boolean;
};

/** The day's progress towards the target, as a ring. Past the target, a darker lap starts. */
export function RadialProgress({ target, value, color = '', radius = 25, strokeWidth = 7, disabled = false }: Props) {
  const styles = useFlattenedStyles(useStyleOverrides(defaultStyles), [
    'trackerCircleBorder',
    'trackerCircleBorderDisabled',
    'trackerOverflowProgress',
    'trackerOverflowProgressShadow',
  ]);
  // The last state that the effect aimed for. `ringProgress` compares the next value with it to
  // tell whether a new lap begins, and a ref keeps it without another render.
  const shown = useRef(emptyRing);
  const drawn = useRef(new Animated.Value(0)).current;
  const [hasFullLap, setHasFullLap] = useState(() => ringProgress(value, target).isOverTarget);

  useEffect(() => {
    shown.current = ringProgress(value, target, shown.current);
    const { fraction, beginsLap, isOverTarget } = shown.current;
    // A new lap grows from nothing. From 10 to 11 of 10, the arc restarts at 0 and runs to 0.1
    // instead of shrinking from 1.
    if (beginsLap) drawn.setValue(0);
    if (isOverTarget) setHasFullLap(true);
    const animation = Animated.timing(drawn, {
      toValue: fraction,
      duration,
      easing: exponentialEasing,
      useNativeDriver: false,
    });
    // Falling from 12 to 8 of 10, the full circle stays below the arc until the arc has arrived at
    // 0.8. An animation stopped by the cleanup reports `finished` as false, so an outdated one
    // can't change the state.
    animation.start(({ finished }) => {
      if (finished) setHasFullLap(isOverTarget);
    });
    return () => animation.stop();
  }, [drawn, value, target]);

  // The stroke lies half outside the radius on either side: 2 * 25 + 7 = 57 points.
  const side = 2 * radius + strokeWidth;
  const circumference = 2 * Math.PI * radius;
  const circle = { cx: side / 2, cy: side / 2, r: radius, fill: 'none', strokeWidth };
  // The dash and the gap are each as long as the circle, so the offset decides how much of the
  // dash shows. With a radius of 25 the circumference is about 157; at a fraction of 0.25 the
  // offset is about 118, which leaves 39 visible.
  const arc = {
    ...circle,
    // Begins at the bottom.
    transform: `rotate(90 ${side / 2} ${side / 2})`,
    strokeLinecap: 'round',
    strokeDasharray: [circumference, circumference],
    strokeDashoffset: drawn.interpolate({ inputRange: [0, 1], outputRange: [circumference, 0] }),
  } as const;
  const border = styles.trackerCircleBorder;
  const overflow = styles.trackerOverflowProgress;
  const shadow = styles.trackerOverflowProgressShadow;
  const arcColor = hasFullLap ? (overflow.color ?? darkenHexColor(color, -37)) : color;
  return (
    <Svg width={side} height={side} aria-hidden>
      <Circle
        {...circle}
        stroke={String(border.borderColor)}
        strokeWidth={border.borderWidth}
        opacity={Number(disabled ? styles.trackerCircleBorderDisabled.opacity : border.opacity)}
      />
      {!disabled && hasFullLap && <Circle {...circle} stroke={color} />}
      {!disabled && hasFullLap && (
        <AnimatedCircle {...arc} stroke={String(shadow.shadowColor)} strokeWidth={strokeWidth + 3} opacity={0.25} />
      )}
      {!disabled && value > 0 && <AnimatedCircle {...arc} stroke={arcColor} />}
    </Svg>
  );
}

/**
 * `trackerOverflowProgress` has no colour here, so unless a host sets one, the second lap gets a
 * darker shade of the tracker's own.
 */
const defaultStyles = {
  trackerCircleBorder: { borderWidth: 1, opacity: 0.4, borderColor: colors.mark },
  trackerCircleBorderDisabled: { opacity: 0.3 },
  trackerOverflowProgress: {},
  trackerOverflowProgressShadow: { shadowColor: 'black' },
};

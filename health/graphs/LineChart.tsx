/*
 * Draws values over time as a line above a gradient, with a grid, axes, bands for fasts, an
 * optional target line and a marker for today at the right edge. Dates and values are first turned
 * into positions inside the padding, and all shapes and labels use these same positions. The
 * shapes are SVG, while the labels are text views laid over it. The width comes from the layout,
 * so the chart is drawn again when its view changes size.
 */
import { scaleLinear, scaleTime } from 'd3-scale';
import { useId, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Defs, G, Line, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { useDateFormatter, useNumberFormatter } from '@/common/helpers';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import { leftToRight } from '@/platform/views/leftToRight';
import { type GraphPoint, positionBetweenPoints, type ValueRange } from './graphPoints';
import { progressGraphChartTheme as theme } from './progressGraphChartTheme';

/**
 * A missing start or end stands for the edge of the chart on that side.
 */
type Fast = { id: string; start: string | null; end: string | null };

type Props = {
  /** The line from edge to edge. Empty without values. */
  line: GraphPoint[];
  start: Date;
  /** Marked as today. */
  end: Date;
  valueRange: ValueRange;
  target: number;
  fasts?: readonly Fast[];
  startColor?: string;
  endColor?: string;
  isSmall?: boolean;
};

type Corner = readonly [x: number, y: number];
/**
 * A corner turns into text as `x,y`, so the corners (0, 10) and (5, 20) give `M0,10L5,20`.
 */
const pathThrough = (corners: Corner[]) => `M${corners.join('L')}`;

export function LineChart({
  line,
  start,
  end,
  valueRange: [low, high],
  target,
  fasts = [],
  startColor = AppColors.white,
  endColor = AppColors.white,
  isSmall,
}: Props) {
  const { numericMonthNumericDay } = useDateFormatter();
  const { format, formatFraction } = useNumberFormatter();
  // The theme's width serves for the first drawing, until the layout reports the real one.
  const [width, setWidth] = useState<number>(theme.chart.width);
  // On web, the gradients of all charts on a page share one namespace.
  const gradient = `gradientStroke${useId().replace(/\W/g, '')}`;

  const height = isSmall ? theme.chart.smallHeight : theme.chart.height;
  const { top, left } = theme.padding;
  const right = width - theme.padding.right;
  const bottom = height - theme.padding.bottom;
  const xOf = (date: Date) =>
    left + (right - left) * positionBetweenPoints(start.getTime(), end.getTime(), date.getTime());
  // SVG counts y downwards, so the position is subtracted from the bottom. With a range of 60 to
  // 80, the value 70 is halfway up.
  const yOf = (value: number) => bottom - (bottom - top) * positionBetweenPoints(low, high, value);

  // Asks for about one date per 70 points, such as 4 on a plot 280 wide, so that labels of 48
  // points have room. d3 takes the number as a hint and picks round dates.
  const dates = scaleTime([start, end], [left, right]).ticks((right - left) / 70);
  // Just the tick values are used. They are placed with `yOf`, like the line, so grid and line
  // can't drift apart.
  const values = scaleLinear([low, high], [bottom, top]).ticks(isSmall ? 3 : 5);
  // The stroke follows these corners alone. The filled area adds the two bottom corners and closes
  // the path, which gives it upright sides because the line runs from edge to edge.
  const corners = line.map(({ x, y }): Corner => [xOf(x), yOf(y)]);
  // A fast without an end reaches the right edge. The keys `x` and `width` are named as `Rect`
  // expects, since each band is spread into one.
  const bands = fasts.map((fast) => {
    const x = xOf(fast.start ? new Date(fast.start) : start);
    return { id: fast.id, x, width: xOf(fast.end ? new Date(fast.end) : end) - x };
  });
  // Undefined for an empty line. Then the line and its area are left out, the accessibility label
  // says that there are no values, and a target of 0 isn't drawn. Any target outside the value
  // range is left out in either case.
  const latest = line.at(-1);

  return (
    <View
      style={[leftToRight, { height }]}
      pointerEvents="none"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      accessible
      role="img"
      accessibilityLabel={
        latest
          ? t('Graph from {{start}} to {{end}}. Latest value: {{value}}', {
              start: numericMonthNumericDay(start),
              end: numericMonthNumericDay(end),
              value: formatFraction(latest.y),
            })
          : t('Graph from {{start}} to {{end}}, without values', {
              start: numericMonthNumericDay(start),
              end: numericMonthNumericDay(end),
            })
      }
    >
      <Svg width={width} height={height} aria-hidden>
        <Defs>
          <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={startColor} />
            <Stop offset="1" stopColor={endColor} />
          </LinearGradient>
        </Defs>
        {latest && (
          <Path d={`${pathThrough([[left, bottom], ...corners, [right, bottom]])}Z`} fill={`url(#${gradient})`} />
        )}
        <G {...theme.grid}>
          {values.map((value) => (
            <Line key={value} x1={left} x2={right} y1={yOf(value)} y2={yOf(value)} />
          ))}
        </G>
        {bands.map((band) => (
          <Rect key={band.id} {...band} y={top} height={bottom - top} fill={startColor} {...theme.fast} />
        ))}
        {latest && (
          <Path d={pathThrough(corners)} fill="none" stroke={startColor} strokeLinejoin="round" {...theme.area} />
        )}
        <G stroke={theme.axis.stroke} strokeWidth={theme.axis.strokeWidth}>
          <Line x1={left} x2={left} y1={top} y2={bottom} />
          <Line x1={left} x2={right} y1={bottom} y2={bottom} />
          {dates.map((date) => (
            <Line key={date.getTime()} x1={xOf(date)} x2={xOf(date)} y1={bottom} y2={bottom + theme.axis.tickSize} />
          ))}
        </G>
        <Line x1={right} x2={right} y1={top} y2={bottom} stroke={startColor} strokeWidth={theme.marker.strokeWidth} />
        {(latest || target !== 0) && target >= low && target <= high && (
          <Line x1={left} x2={right} y1={yOf(target)} y2={yOf(target)} {...theme.target} />
        )}
      </Svg>
      {values.map((value) => (
        <Text key={value} style={[styles.value, { top: yOf(value) }]}>
          {format(value)}
        </Text>
      ))}
      {dates.map((date) => (
        <Text key={date.getTime()} style={[styles.date, { left: xOf(date), top: bottom }]}>
          {numericMonthNumericDay(date)}
        </Text>
      ))}
      <Text style={styles.today}>{t('Today')}</Text>
    </View>
  );
}

const { labelPadding, label } = theme.axis;
/**
 * Fixed, so that a negative margin of half of it, 24, centres the label under its tick.
 */
const dateWidth = 48;

/**
 * The value labels move up by half a line to be centred on their grid lines, and they end
 * `labelPadding` before the axis. The label for today sits above the plot, 4 points clear of it.
 */
const styles = StyleSheet.create({
  value: {
    ...label,
    position: 'absolute',
    left: 0,
    width: theme.padding.left - labelPadding,
    marginTop: -label.lineHeight / 2,
    textAlign: 'right',
  },
  date: {
    ...label,
    position: 'absolute',
    width: dateWidth,
    marginLeft: -dateWidth / 2,
    marginTop: labelPadding,
    textAlign: 'center',
  },
  today: { ...theme.marker.label, position: 'absolute', right: 0, top: theme.padding.top - label.lineHeight - 4 },
});

/*
 * Draws one bar for each day of a range on a common scale, with a spinner or a retry message over
 * the plot when needed. Chart gets the ticks and the top amount from chartScale and turns each
 * amount into a share of that top, which ChartDay passes to ChartBar as the bar's height. Amounts
 * are matched to days by position, so they must be in the order of the range. The default look
 * adds an axis, grid lines and a track behind the bars, while the flat look writes amounts above
 * the bars and mutes the days other than today.
 */
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { View } from 'react-native';
import { tID } from '@/common/brand';
import { Spinner } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { upperCase } from '@/core/i18n';
import { isToday } from '../model/days';
import type { DateInterval } from '../model/types';
import { dateFormatters, numberFormatters } from '../texts/formatters';
import { t } from '../texts/i18n';
import { colors, darkenHexColor } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';
import { ChartBar, type ChartVariant } from './ChartBar';
import { chartScale } from './chartScale';

type Props = {
  /** One amount for each day of the range. */
  values: number[];
  range: DateInterval;
  /**
   * In the same unit as the values. It has no mark of its own, but it raises the top of the scale
   * so that the target fits in the chart.
   */
  target?: number;
  unit?: string;
  color?: string;
  variant?: ChartVariant;
  loading?: boolean;
  hasError?: boolean;
  onRetry: () => void;
};

/**
 * Turns a fraction into a style length: 0.25 becomes '25%'.
 */
const percent = (share: number) => `${share * 100}%` as const;

export function Chart({
  values,
  range,
  target,
  unit = '',
  color = colors.accent,
  variant = 'default',
  loading = false,
  hasError = false,
  onRetry,
}: Props) {
  const styles = useStyleOverrides(defaultStyles);
  // The top is at least the largest value and the target, so no share exceeds 1. With one value of
  // 37 and a target of 30, the top is 40 and the bar fills 0.925 of the height.
  const { ticks, top } = chartScale(values, target);
  // The tick at 0 is left out because the baseline already marks it. Without marks, the flat look
  // gets neither labels nor grid lines.
  const marks = variant === 'default' ? ticks.filter((tick) => tick > 0) : [];
  // The tick labels are positioned absolutely and take no space, so an invisible copy of the top
  // amount gives the axis its width. A share stays undefined while loading or after an error. If
  // the top is 0, the share is 0 as well, which avoids dividing 0 by 0. A day without an amount
  // counts as 0.
  return (
    <View style={styles.chart}>
      {variant === 'default' && (
        <View style={styles.chartAxis}>
          <Text style={styles.chartAxisWidth} aria-hidden>
            {numberFormatters.numberFormat(top)}
          </Text>
          {marks.map((tick) => (
            <Text
              key={tick}
              style={[styles.chartAxisLabel, { bottom: percent(tick / top) }]}
              testID={tID(`history-chart-y-axis-label-${tick}`)}
            >
              {numberFormatters.numberFormat(tick)}
            </Text>
          ))}
        </View>
      )}
      <View style={styles.chartPlot}>
        {!hasError && (
          <View style={styles.chartLines}>
            <View style={styles.chartBaseline} />
            {marks
              .filter((tick) => tick < top)
              .map((tick) => (
                <View key={tick} style={[styles.chartLine, { bottom: percent(tick / top) }]} />
              ))}
          </View>
        )}
        {eachDayOfInterval(range).map((day, index) => (
          <ChartDay
            key={day.getTime()}
            {...{ day, index, unit, color, variant, hasError }}
            value={values[index] ?? 0}
            share={loading || hasError ? undefined : top && (values[index] ?? 0) / top}
          />
        ))}
        {loading && (
          <View style={styles.chartOverlay}>
            <Spinner color={color} testID={tID('history-chart-data-loading')} />
          </View>
        )}
        {hasError && (
          <View style={styles.chartOverlay}>
            <LoadFailure isPart onRetry={onRetry} />
          </View>
        )}
      </View>
    </View>
  );
}

type ChartDayProps = {
  day: Date;
  index: number;
  /**
   * The amount itself, for the spoken label and the flat look's text. It is 0 if the day has none,
   * so share has to tell whether it is known.
   */
  value: number;
  /** The bar's fraction of the chart's height. Undefined while the value is unknown. */
  share?: number;
  unit: string;
  color: string;
  variant: ChartVariant;
  hasError: boolean;
};

/**
 * One day's column: the bar area with the weekday below it. An undefined share leaves out the
 * value bar but keeps the weekday, so the columns don't move when the amounts arrive.
 */
function ChartDay({ day, index, value, share, unit, color, variant, hasError }: ChartDayProps) {
  const styles = useStyleOverrides(defaultStyles);
  const flat = variant === 'flat';
  // In the flat look only today keeps the full color. The other bars are both darkened and made
  // translucent.
  const muted = flat && !isToday(day);
  const weekday = flat ? dateFormatters.narrowWeekday(day) : dateFormatters.shortWeekday(day);
  return (
    <View
      style={styles.chartDay}
      accessible
      role="img"
      // Don't announce an unknown value as 0.
      aria-hidden={share === undefined}
      accessibilityLabel={t('{{day}}: {{value}} {{unit}}', {
        day: dateFormatters.longWeekdayAndDay(day),
        value: numberFormatters.numberFormat(value),
        unit,
      })}
    >
      <View style={styles.chartDayBars}>
        {!flat && !hasError && <ChartBar percentComplete={1} style={styles.chartDayTrack} />}
        {flat && share !== undefined && value > 0 && (
          <Text style={styles.chartDayValue}>{numberFormatters.numberFormat(value)}</Text>
        )}
        {share !== undefined && (
          <ChartBar
            animated
            variant={variant}
            percentComplete={share}
            color={muted ? darkenHexColor(color, 45) : color}
            style={muted && { opacity: 0.35 }}
            testID={tID(`history-chart-value-bar-${index}`)}
          />
        )}
      </View>
      <Text style={styles.chartDayLabel} testID={tID(`history-chart-x-axis-label-${index}`)}>
        {upperCase(weekday)}
      </Text>
    </View>
  );
}

/**
 * The axis, the grid lines and the overlay all leave out this height at the bottom, and the
 * weekday label fills it. They must agree, because ticks and bars are percentages of the same
 * remaining height: 250 - 16 - 28 = 206, so a tick at half the top is 103 above the baseline.
 */
const labelHeight = 28;
/** Space for the amount above a full bar, and for half a label beside the top tick. */
const headroom = 16;
/**
 * The line height of 14 belongs with the bottom margin of -7 on the tick labels, which centers
 * each label on its line. Change them together.
 */
const axisLabel = { fontSize: 11, lineHeight: 14, color: colors.label } as const;

const defaultStyles = {
  chart: { height: 250, flexDirection: 'row', paddingTop: headroom },
  chartAxis: { marginBottom: labelHeight, marginEnd: 6 },
  chartAxisWidth: { ...axisLabel, opacity: 0 },
  chartAxisLabel: { ...axisLabel, position: 'absolute', end: 0, marginBottom: -7 },
  chartPlot: { flex: 1, flexDirection: 'row' },
  chartLines: { position: 'absolute', top: 0, right: 0, bottom: labelHeight, left: 0 },
  chartLine: { position: 'absolute', right: 0, left: 0, height: 1, backgroundColor: colors.line },
  chartBaseline: { position: 'absolute', right: 0, bottom: -1, left: 0, height: 1, backgroundColor: colors.faded },
  chartDay: { flex: 1 },
  chartDayBars: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  chartDayTrack: { position: 'absolute', bottom: 0 },
  chartDayValue: { ...axisLabel, marginBottom: 2 },
  chartDayLabel: { ...axisLabel, height: labelHeight, paddingTop: 10, textAlign: 'center' },
  chartOverlay: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: labelHeight,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
} as const;

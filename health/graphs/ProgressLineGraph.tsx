/*
 * Shows a measurement over time, with controls below it for the range and for overlaying fasts.
 * The start of the graph comes from `startDate` if that is a date or a fixed range, and otherwise
 * from the picked tab. That start and `endDate` then bound the line, the value axis and the query
 * for fasts, so the three agree. Picking a tab changes the state here and also tells the owner,
 * which may have to load other data for the new range.
 */
import { startOfDay } from 'date-fns/startOfDay';
import { memo, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { tID } from '@/common/brand';
import { ThemedSwitch } from '@/common/inputs';
import { Spinner } from '@/common/loading';
import { AppColors, fontSizes, fontWeights, Margin } from '@/common/theme';
import { t } from '@/core/i18n';
import { SegmentedControl } from '@/platform/views/segmentedControl';
import { type GraphPoint, graphDomain, lineThroughRange, rangeStart } from './graphPoints';
import { DateRangeOptions, type GraphSettings } from './graphSettings';
import { LineChart } from './LineChart';
import { progressGraphChartTheme } from './progressGraphChartTheme';
import { useFastingPillarFasts } from './useFastingPillarFasts';
import type { GraphDates } from './withObservationDateHistogram';

const { chart } = progressGraphChartTheme;

/** Sorted by `range`, which is also the index of its tab. */
const ranges = [
  { range: DateRangeOptions.OneWeek, label: t('1 Week') },
  { range: DateRangeOptions.OneMonth, label: t('1 Month') },
  { range: DateRangeOptions.SixMonth, label: t('6 Months') },
];
/**
 * Serves both as the visible caption and as the switch's accessible name, so that screen readers
 * announce what is seen.
 */
const overlayTitle = t('Overlay fasting data');

/**
 * The settings are optional and fall back to 0, which lets a loading graph be rendered without
 * them.
 */
export type ProgressLineGraphProps = GraphDates &
  Partial<GraphSettings> & {
    /** Sorted by date. */
    data: GraphPoint[];
    /** The goal. */
    lineValue?: number;
    /**
     * Only the chart gives way to the spinner. The controls stay, so the tabs remain usable while
     * a newly picked range loads.
     */
    isLoading?: boolean;
    small?: boolean;
    /**
     * Called when a tab is picked, not on mount, so the owner has to begin with the same range as
     * this component.
     */
    onDateRangeChange?: (range: DateRangeOptions) => void;
  };

/**
 * `memo` compares props by identity. An owner that creates a new `endDate` or `data` on each
 * render makes the graph render each time too.
 */
export const ProgressLineGraph = memo(function ProgressLineGraph({
  data,
  startDate,
  endDate,
  startColor,
  endColor,
  padding = 0,
  defaultLowValue = 0,
  defaultHighValue = 0,
  lineValue = 0,
  isLoading = false,
  small = false,
  onDateRangeChange,
}: ProgressLineGraphProps) {
  const screen = useWindowDimensions();
  // One month is also the initial range of useLineGraphData for a graph with tabs. The two states
  // are separate and only meet through `onDateRangeChange`, so change both defaults together.
  const [pickedRange, setPickedRange] = useState<DateRangeOptions>(DateRangeOptions.OneMonth);
  const [showsFasts, setShowsFasts] = useState(false);
  // The check is for a number rather than for truthiness, because OneWeek is 0.
  const range = typeof startDate === 'number' ? startDate : pickedRange;
  // A computed start moves back to midnight: a week that ends on 30 March at 15:00 starts on 23
  // March at 0:00. A given date is used unchanged.
  const start = startDate instanceof Date ? startDate : startOfDay(rangeStart(endDate, range));
  // Nothing is requested until the switch is on. The query has a single window for the whole
  // range, which is why the chart reads just the first entry of `fastHistory`.
  const fasts = useFastingPillarFasts({ from: start, until: endDate, skip: !showsFasts });

  function pickRange(picked: DateRangeOptions) {
    setPickedRange(picked);
    onDateRangeChange?.(picked);
  }

  // `data` may begin with a point older than `start`; its value becomes the line's value at the
  // left edge.
  const line = lineThroughRange(data, start, endDate);
  // Six months of fasts would be a blur.
  const tabs = showsFasts ? ranges.filter(({ range }) => range !== DateRangeOptions.SixMonth) : ranges;
  // The spinner's box has the height of the chart, so the controls don't jump when loading ends.
  // `pickedRange` can serve as the selected index even when a tab is filtered out, because six
  // months is the last one and its removal shifts no other. With tabs, fasts and six months
  // exclude each other both ways: the switch hides that tab, and that tab hides the switch.
  return (
    <View>
      <View testID={tID('graph-container')}>
        {isLoading ? (
          <View style={[styles.loading, { height: small ? chart.smallHeight : chart.height }]}>
            <Spinner testID={tID('ActivityIndicator')} />
          </View>
        ) : (
          <LineChart
            line={line}
            start={start}
            end={endDate}
            // The line may begin with a value from before the range, which the axis must include.
            valueRange={graphDomain(padding, defaultLowValue, defaultHighValue, line, start, endDate)}
            target={lineValue}
            fasts={fasts.data?.fastHistory?.[0]?.fasts ?? undefined}
            startColor={startColor}
            endColor={endColor}
            isSmall={small}
          />
        )}
      </View>
      <View testID={tID('segmented-control-tab-container')} style={styles.controls}>
        {startDate === 'choose-range-size' && (
          <SegmentedControl
            labels={tabs.map(({ label }) => label)}
            selectedIndex={pickedRange}
            onChange={(index) => tabs[index] && pickRange(tabs[index].range)}
            color={AppColors.ovraBlue}
            style={{ width: '100%', maxWidth: 0.65 * screen.width }}
          />
        )}
        {pickedRange !== DateRangeOptions.SixMonth && (
          <View style={styles.overlay}>
            <Text style={styles.caption}>{overlayTitle}</Text>
            <ThemedSwitch
              testID={tID('toggle-enable-fasting-graph')}
              accessibilityLabel={overlayTitle}
              value={showsFasts}
              onValueChange={setShowsFasts}
            />
          </View>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  loading: { alignItems: 'center', justifyContent: 'center' },
  controls: { alignItems: 'center', gap: Margin.medium, marginTop: Margin.medium },
  overlay: { flexDirection: 'row', alignItems: 'center', gap: Margin.half, minHeight: 44 },
  caption: { ...fontWeights.regular, fontSize: fontSizes.regular, color: AppColors.text.dark },
});

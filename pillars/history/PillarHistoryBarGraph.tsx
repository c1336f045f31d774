/*
 * Draws a week's totals as one pressable column per day, with the value above its bar and the
 * weekdays below. The goal and the highest value together set the scale, while the label format
 * and the colour come from helpers that know the pillar. A press hands the whole data point to the
 * parent, which owns the selected day and passes it back as a prop. Fasts get no bars, and a week
 * without points gets the empty graph.
 */
import { isFuture } from 'date-fns/isFuture';
import { memo } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { Spinner } from '@/common/loading';
import { AppColors } from '@/common/theme';
import { dateFormatters } from '@/core/format';
import { t } from '@/core/i18n';
import { PillarTypes } from '@/graphql/coding';
import { EmptyHistoryGraph } from './EmptyHistoryGraph';
import { axisHeight, axisLabel, PillarHistoryAxis } from './PillarHistoryAxis';
import type { HistoryPoint } from './pillarHistoryGraphData';
import { fillForDataPoint, getFormatFunction } from './pillarHistoryLook';

/**
 * Absent or empty data shows the empty graph, but points whose values are all 0 still draw
 * columns, which can be pressed to choose a day.
 */
type Props = {
  data?: readonly HistoryPoint[];
  pillarType: PillarTypes;
  newIndexSelected?: (point: HistoryPoint) => void;
  /** Today when absent. */
  selectedDate?: Date;
  /** The height of a full bar, unless a value is higher. */
  targetGoal: number;
};

/**
 * memo compares props by identity, so a parent has to keep the array and the callback stable to
 * spare the graph a new render.
 */
export const PillarHistoryBarGraph = memo(function PillarHistoryBarGraph({
  data = [],
  pillarType,
  newIndexSelected,
  selectedDate,
  targetGoal,
}: Props) {
  // Stays above the early returns, because React needs the same hooks in each render, even if the
  // pillar or the data changes.
  const { width } = useWindowDimensions();
  if (pillarType === PillarTypes.Fasting) return null;
  if (data.length === 0) return <EmptyHistoryGraph pillarType={pillarType} />;

  // With a goal of 30, a day of 15 fills 50%. If another day reaches 60, the scale becomes 60, so
  // the same 15 fills 25% and the 60 fills 100%.
  const scale = Math.max(targetGoal, ...data.map(({ value }) => value));
  const formatValue = getFormatFunction(pillarType);
  return (
    <>
      <View style={styles.columns}>
        {data.map((point, index) => (
          <View key={point.date.getTime()} style={styles.column}>
            {/*
                Not around the value, because screen readers would skip the value then. It fills the column, so that a
                day without entries can be pressed too.
            */}
            <Touchable
              testID={`pillar-history-graph-bar-${index}`}
              accessibilityRole="summary"
              accessibilityLabel={t('Pillar History for {{date}}', { date: dateFormatters.fullDate(point.date) })}
              disabled={isFuture(point.date)}
              onPress={() => newIndexSelected?.(point)}
              style={StyleSheet.absoluteFill}
            />
            <Text style={styles.value}>{formatValue(point)}</Text>
            <View
              style={[
                styles.bar,
                {
                  width: width * 0.06,
                  height: `${(point.value / scale) * 100}%`,
                  backgroundColor: fillForDataPoint(point, pillarType, selectedDate),
                },
              ]}
            />
          </View>
        ))}
      </View>
      <PillarHistoryAxis pillarType={pillarType} />
    </>
  );
});

/**
 * The weekdays are in the same equal columns as below the bars, so they don't move when the bars
 * replace the spinner.
 */
export const LoadingHistoryGraph = () => (
  <>
    <View style={styles.loading}>
      <Spinner testID="pillar-history-loader" />
    </View>
    <PillarHistoryAxis pillarType={PillarTypes.Activity} />
  </>
);

/**
 * The value and the bar come after the touchable and so lie on top of it. Without pointerEvents
 * 'none' they would catch presses meant for the day.
 */
const styles = StyleSheet.create({
  // The padding is room for the value above a full bar.
  columns: { flex: 1, flexDirection: 'row', paddingTop: axisHeight },
  column: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  value: { ...axisLabel, pointerEvents: 'none' },
  bar: { pointerEvents: 'none' },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: AppColors.white },
});

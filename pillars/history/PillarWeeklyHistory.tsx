import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TitleDateHeader } from '@/common/headers';
import { getRangeForOvraPoints, OvraPointsRenderer } from '@/common/people';
import { LoadFailure } from '@/common/states';
import { getAuthUserId } from '@/core/store';
import type { PillarTypes } from '@/graphql/coding';
import { LoadingHistoryGraph, PillarHistoryBarGraph } from './PillarHistoryBarGraph';
import { convertWeeklyData, type HistoryPoint, type WeeklyData } from './pillarHistoryGraphData';

type Props = {
  pillarType: PillarTypes;
  /** The result of `useProcedureHistory` or `useObservationHistory`. */
  result: {
    data?: WeeklyData;
    startDate: Date;
    /** The start of the next week. */
    endDate: Date;
    /** Set if the entries, or some of them, failed to load. */
    retry?: () => void;
  };
  targetGoal: number;
  onPrevPress: () => void;
  onNextPress: () => void;
  newIndexSelected: (point: HistoryPoint) => void;
  selectedDate: Date;
  loading: boolean;
};

const noData: WeeklyData = [];

/** The daily totals of a week, with a header that pages from week to week. */
export function PillarWeeklyHistory({ result, loading, selectedDate, onPrevPress, onNextPress, ...graph }: Props) {
  const { data = noData, startDate, endDate, retry } = result;
  const points = useMemo(() => convertWeeklyData({ data, referenceDate: startDate }), [data, startDate]);
  return (
    <View style={styles.history}>
      {loading ? (
        <LoadingHistoryGraph />
      ) : retry ? (
        <View style={styles.failure}>
          <LoadFailure isPart onRetry={retry} />
        </View>
      ) : (
        <PillarHistoryBarGraph {...graph} data={points} selectedDate={selectedDate} />
      )}
      {/* Loads the day's points into the cache, so that the points of new entries can be added to them. */}
      <OvraPointsRenderer userId={getAuthUserId()} date={getRangeForOvraPoints(selectedDate).start}>
        {() => (
          <TitleDateHeader
            startDate={startDate}
            exclusiveEndDate={endDate}
            onPrevPress={onPrevPress}
            onNextPress={onNextPress}
            prevButtonTestId="prev-week-button"
            nextButtonTestId="next-week-button"
          />
        )}
      </OvraPointsRenderer>
    </View>
  );
}

const styles = StyleSheet.create({
  history: { height: 250 },
  failure: { flex: 1, justifyContent: 'center' },
});

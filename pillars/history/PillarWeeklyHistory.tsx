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
  /** What `useProcedureHistory` returns, for example. */
  result: {
    data?: WeeklyData;
    startDate: Date;
    /** No longer part of the week. */
    endDate: Date;
    /** Present if the entries, or some of them, could not be loaded. */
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
      {/* Reads the day's points into the cache, where new entries are added to them. */}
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

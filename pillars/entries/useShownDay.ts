import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useLocalDates, useStableCallback } from '@/common/helpers';
import { getStartOfDate } from '@/core/format';
import { getPillarWeekStartDate } from '@/core/pillars';

/**
 * The day that a pillar's screen lists, and the week that its graph shows. The user can page through the weeks without
 * changing the day.
 */
export function useShownDay(referenceDate?: Date) {
  const [day, setDay] = useLocalDates(() => getStartOfDate(referenceDate));
  const [week, setWeek] = useLocalDates(() => getPillarWeekStartDate(referenceDate));
  const scrollView = useRef<ScrollView>(null);

  /** `date` can be 1 a.m.: where summer time begins at midnight, a day starts then, and the next is counted from it. */
  function showDay(date: Date) {
    setDay(getStartOfDate(date));
    setWeek(getPillarWeekStartDate(date));
  }
  /**
   * Call it when the user presses a bar of the graph. The graph is at the end of the screen, so this scrolls up to the
   * day.
   */
  const selectDay = useStableCallback(({ date }: { date: Date }) => {
    setDay(date);
    scrollView.current?.scrollTo({ y: 0, animated: false });
  });
  return { day, week, scrollView, showDay, selectDay, showWeek: setWeek };
}

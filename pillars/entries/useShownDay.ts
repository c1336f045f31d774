import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useStableCallback } from '@/common/helpers';
import { getPillarWeekStartDate } from '@/core/fasting';
import { getStartOfDate } from '@/core/format';

/** The day that a pillar's screen lists, and the week in its graph, which the user can page apart from the day. */
export function useShownDay(referenceDate?: Date) {
  const [day, setDay] = useState(() => getStartOfDate(referenceDate));
  const [week, setWeek] = useState(() => getPillarWeekStartDate(day));
  const scrollView = useRef<ScrollView>(null);

  function showDay(date: Date) {
    setDay(date);
    setWeek(getPillarWeekStartDate(date));
  }
  /** For a bar of the graph, which is at the end of the screen. */
  const selectDay = useStableCallback(({ date }: { date: Date }) => {
    setDay(date);
    scrollView.current?.scrollTo({ y: 0, animated: false });
  });
  return { day, week, scrollView, showDay, selectDay, showWeek: setWeek };
}

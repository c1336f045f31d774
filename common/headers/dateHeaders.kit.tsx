/*
 * Examples of the day and range headers, with paging buttons that do nothing.
 */
import { PillarTypes } from '@/graphql/coding';
import { DailyItemsHeader, TitleDateHeader } from './dateHeaders';

const paging = { onPrevPress: () => {}, onNextPress: () => {} };
/**
 * Months count from zero, so 4 is May. With `may(11)` as its exclusive end, the example week runs
 * from 4 to 10 May.
 */
const may = (day: number) => new Date(2026, 4, day);

export default {
  today: <DailyItemsHeader currentDate={new Date()} trackingUnit="Minutes" {...paging} />,
  'another day': <DailyItemsHeader currentDate={may(4)} trackingUnit="Minutes" {...paging} />,
  'another day of a leaderboard': <DailyItemsHeader currentDate={may(4)} trackingUnit="Leaderboard" {...paging} />,
  'a week': <TitleDateHeader startDate={may(4)} exclusiveEndDate={may(11)} {...paging} />,
  'a month of fasting': (
    <TitleDateHeader
      startDate={may(1)}
      exclusiveEndDate={new Date(2026, 5, 1)}
      pillarType={PillarTypes.Fasting}
      {...paging}
    />
  ),
};

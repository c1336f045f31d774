/*
 * Shows the leaderboard's tabs above the header that belongs to them, for several starting sorts.
 * Both read the same `sort` state, so pressing a tab also swaps the header.
 */
import { useState } from 'react';
import { CircleDailyHeader, CircleHeaderTabs } from './circleHeaders';
import { SortType } from './sortType';

const nothing = () => {};

function Leaderboard({ start }: { start: SortType }) {
  const [sort, setSort] = useState(start);
  return (
    <>
      <CircleHeaderTabs selectedSortsOption={sort} handleSelectedSortsOptionChange={setSort} />
      <CircleDailyHeader
        selectedTabOption={sort}
        itemsDate={new Date()}
        startDate={new Date(2026, 4, 4)}
        endDate={new Date(2026, 4, 11)}
        onPreviousDayPress={nothing}
        onNextDayPress={nothing}
        onPrevWeekPress={nothing}
        onNextWeekPress={nothing}
      />
    </>
  );
}

/**
 * `Fast` has no tab and no header, so the last example starts with nothing selected and nothing
 * below the tabs.
 */
export default {
  daily: <Leaderboard start={SortType.Daily} />,
  weekly: <Leaderboard start={SortType.Weekly} />,
  'all time': <Leaderboard start={SortType.Total} />,
  'none of the tabs': <Leaderboard start={SortType.Fast} />,
};

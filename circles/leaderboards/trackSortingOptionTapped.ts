/*
 * Sends an analytics event when a leaderboard sorting option is tapped.
 */
import { SortType } from '@/common/headers';
import { Analytics, Events } from '@/core/analytics';

const { daily, weekly, thirtyDayAverage, allTime } = Events.circle.sortingTabTapped;

const events = {
  [SortType.Daily]: daily,
  [SortType.Weekly]: weekly,
  [SortType.Average]: thirtyDayAverage,
  [SortType.Total]: allTime,
};

export function trackSortingOptionTapped(sortType: SortType) {
  // Fast has no entry in the map above, so tapping it sends nothing.
  if (sortType !== SortType.Fast) void Analytics.track(events[sortType]);
}

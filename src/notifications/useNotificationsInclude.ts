import { isCurrentAppZQ } from '@/core/config';
import { Feature, useFeatures } from '@/core/features';

/** The cache keeps one list of notifications for each value of this variable: all who read it ask with the same one. */
export function useNotificationsInclude() {
  const { weeklyCircleWinnersNotifications } = useFeatures(Feature.weeklyCircleWinnersNotifications);
  return { weeklyWinners: isCurrentAppZQ() && Boolean(weeklyCircleWinnersNotifications) };
}

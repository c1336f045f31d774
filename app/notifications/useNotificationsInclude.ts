import { isCurrentAppZQ } from '@/core/config';
import { Feature, useFeatures } from '@/core/features';

/** Apollo caches one list of notifications per value of this variable, so every query must use the same value. */
export function useNotificationsInclude() {
  const { weeklyCircleWinnersNotifications } = useFeatures(Feature.weeklyCircleWinnersNotifications);
  return { weeklyWinners: isCurrentAppZQ() && Boolean(weeklyCircleWinnersNotifications) };
}

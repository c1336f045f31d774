import { localISOString } from '@/core/format';
import { getAuthUserId } from '@/core/store';
import { pointsOfToday } from './cachedPoints';
import {
  useGetTotalOvraPointsForUserQueryQuery,
  useGetWeeklyOvraPointsForUserQueryQuery,
  useUserResidenceQueryQuery,
} from './leaderboards.generated';

export function useTotalOvraPointsForUser(isEnabled: boolean) {
  const { data } = useGetTotalOvraPointsForUserQueryQuery({
    variables: pointsOfToday(getAuthUserId()),
    skip: !isEnabled,
  });
  return { totalOvraPointsForUser: data?.totalOvrapointsForUser?.total };
}

export function useWeeklyOvraPointsForUser(weekStart: Date) {
  const { data } = useGetWeeklyOvraPointsForUserQueryQuery({
    variables: { userId: getAuthUserId(), date: localISOString(weekStart) },
  });
  return { weeklyOvrapointsData: data };
}

export function useUserResidence(userId?: string | null) {
  const { data } = useUserResidenceQueryQuery({ variables: { userId: userId ?? '' }, skip: !userId });
  return data?.user?.patient?.address?.[0] ?? null;
}

import { SortType } from '@/common/headers';
import { useToday } from '@/common/helpers';
import { firstPageWhileLoading, usePaging } from '@/common/lists';
import { App, currentApp } from '@/core/config';
import { reloadOnOpen } from '@/graphql/client';
import { useDocumentQuery } from '@/graphql/hooks';
import { getMembersFromCircleResult, leaderboardQuery } from '../leaderboards/leaderboardQuery';
import { useTotalOvraPointsForUser } from '../leaderboards/userQueries';

type Options = { circleId: string; sortType: SortType; currentDate: Date; isLeavingCircle?: boolean };

/** The members in the chosen order. The fasting app has only one order, whichever is chosen. */
export function useCircleData({ circleId, currentDate, isLeavingCircle: skip = false, ...options }: Options) {
  const sortType = currentApp() === App.Tarvel ? SortType.Fast : options.sortType;
  // Re-renders at midnight, because some leaderboards have today's date among their variables.
  useToday();
  const { query: document, ...request } = leaderboardQuery(circleId, sortType, currentDate);
  const query = useDocumentQuery(document, { ...request, ...reloadOnOpen(request.context), skip });
  // Caches the user's total. Without it, cache updates would put them in the wrong place on the all-time leaderboard.
  useTotalOvraPointsForUser(sortType === SortType.Total && !skip);

  const circle = query.data?.circle;
  const items = firstPageWhileLoading(
    getMembersFromCircleResult(query.data, sortType).value ?? [],
    query.networkStatus,
  );
  const members = usePaging(query, { items, pageInfo: circle?.membersConnection?.pageInfo });
  return { circle, members, sortType, loading: query.loading && !circle };
}

import type { DefaultContext, DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { startOfWeek } from 'date-fns/startOfWeek';
import { SortType } from '@/common/headers';
import { App, currentApp } from '@/core/config';
import { getDayISOString, localISOString } from '@/core/format';
import type {
  BasicUserWithOvraPointsFragment,
  BasicUserWithTotalPointsFragment,
  BasicUserWithWeeklyPointsFragment,
  UserWithFastFragment,
} from '@/graphql/mainApiFragments.generated';
import {
  ActiveCircleDetailsDocument,
  type BasicCircleFragment,
  FastingCircleQueryDocument,
  OvraPointsCircleQueryDocument,
  TotalOvraPointsCircleQueryDocument,
  WeeklyOvraPointsCircleQueryDocument,
} from './leaderboards.generated';

/** The server's sort keys. */
export const OvraPointsSortType = {
  Average: 'avgScore',
  Daily: 'zqp',
  Total: 'totalScore',
  Weekly: 'zqpWeekly',
} as const;

/** A row of any leaderboard. Which of the points it has depends on the leaderboard. */
export type LeaderboardMember = UserWithFastFragment &
  Partial<BasicUserWithOvraPointsFragment & BasicUserWithWeeklyPointsFragment & BasicUserWithTotalPointsFragment>;

export type LeaderboardEdge = { __typename: 'CircleMembersEdge'; node: LeaderboardMember };

type LeaderboardCircle = Omit<BasicCircleFragment, 'circleStats' | 'subscription' | 'managingGroups'> & {
  managingGroups?: BasicCircleFragment['managingGroups'];
  circleStats: { __typename: 'CircleStats'; memberCount: number | null; activeUserCount?: number | null } | null;
  membersConnection: { edges: LeaderboardEdge[]; pageInfo: { endCursor: string | null } } | null;
};

export type Leaderboard = { circle: LeaderboardCircle | null };

export type LeaderboardQuery = {
  query: TypedDocumentNode<Leaderboard, OperationVariables>;
  variables: OperationVariables;
  context?: DefaultContext;
};

/** Checks the variables against their own document, and then gives all leaderboards one type. */
function leaderboard<Variables extends OperationVariables>(
  document: TypedDocumentNode<Leaderboard, Variables>,
  variables: NoInfer<Variables>,
): LeaderboardQuery {
  const query: DocumentNode = document;
  return { query, variables };
}

/** The week of leaderboards and weekly points starts on Sunday, unlike the week of the pillars. */
export const leaderboardWeekStart = (date = new Date()) => startOfWeek(date, { weekStartsOn: 0 });

/** The fasting app has a single list of members, and the other apps have the four leaderboards. */
export const leaderboardSortTypes = (): SortType[] =>
  currentApp() === App.Tarvel ? [SortType.Fast] : [SortType.Daily, SortType.Average, SortType.Weekly, SortType.Total];

/**
 * The query of one leaderboard. Its variables are also its key in the cache, so screens and cache updates must both get
 * them from here. Only the daily and the weekly leaderboard depend on `date`.
 */
export function leaderboardQuery(circleId: string, sortType: SortType, date = new Date()): LeaderboardQuery {
  const today = getDayISOString();
  const byDay = (day: string, sort: string) => ({
    ...leaderboard(OvraPointsCircleQueryDocument, { circleId, date: day, sort }),
    context: { noBatch: true },
  });
  switch (sortType) {
    case SortType.Daily:
      return byDay(getDayISOString(date), OvraPointsSortType.Daily);
    case SortType.Average:
      return byDay(today, OvraPointsSortType.Average);
    case SortType.Weekly:
      return leaderboard(WeeklyOvraPointsCircleQueryDocument, {
        circleId,
        date: localISOString(leaderboardWeekStart(date)),
        currentDate: today,
      });
    case SortType.Total:
      return leaderboard(TotalOvraPointsCircleQueryDocument, { circleId, date: today });
    case SortType.Fast:
      return leaderboard(FastingCircleQueryDocument, { circleId });
  }
}

/** The daily leaderboard without the members who have no points. */
export const activeMembersQuery = (circleId: string, date = new Date()) =>
  leaderboard(ActiveCircleDetailsDocument, {
    circleId,
    date: getDayISOString(date),
    sort: OvraPointsSortType.Daily,
    activeUsersOnly: true,
  });

export const getMembersFromCircleResult = (data: Leaderboard | undefined, sortType: SortType) => ({
  sortType,
  value: data?.circle?.membersConnection?.edges.map(({ node }) => node) ?? null,
});

import type { ApolloCache, TypedDocumentNode } from '@apollo/client';
import { SortType } from '@/common/headers';
import { parseOvraPoints, parseWeeklyOvraPoints } from '@/common/people';
import fragments from '@/graphql/sharedFragments';
import { safeCacheUpdate } from '@/graphql/writes';
import { memberEdge, readMember, readUser, updateCachedMembers, withoutMember } from './cachedMembers';
import {
  getAverageOvraPointsDataForUser,
  getOvraPointsDataForUser,
  getTotalOvraPointsDataForUser,
  getWeeklyOvraPointsDataForUser,
  type PointsVariables,
  pointsOfToday,
} from './cachedPoints';
import {
  activeMembersQuery,
  type LeaderboardEdge,
  type LeaderboardMember,
  type LeaderboardQuery,
  leaderboardQuery,
} from './leaderboardQuery';
import { ActiveCircleDetails_MemberFragmentDoc, UserCirclesFragmentFragmentDoc } from './leaderboards.generated';

type Ranking = {
  board: LeaderboardQuery;
  row: TypedDocumentNode<LeaderboardMember, unknown>;
  /** The day whose points the rows show. */
  day: PointsVariables;
  score(member: LeaderboardMember): number;
};

/** The leaderboards that a change on the given day affects. */
function rankingsOf(circleId: string, changed: PointsVariables): Ranking[] {
  const date = new Date(changed.date);
  const today = pointsOfToday(changed.userId);
  return [
    {
      board: activeMembersQuery(circleId, date),
      row: ActiveCircleDetails_MemberFragmentDoc,
      day: changed,
      score: parseOvraPoints,
    },
    {
      board: leaderboardQuery(circleId, SortType.Daily, date),
      row: fragments.BasicUserWithOvraPoints,
      day: changed,
      score: parseOvraPoints,
    },
    {
      board: leaderboardQuery(circleId, SortType.Average),
      row: fragments.BasicUserWithOvraPoints,
      day: today,
      score: ({ averageOvrapoints }) => averageOvrapoints?.average ?? 0,
    },
    {
      board: leaderboardQuery(circleId, SortType.Weekly),
      row: fragments.BasicUserWithWeeklyPoints,
      day: today,
      score: parseWeeklyOvraPoints,
    },
    {
      board: leaderboardQuery(circleId, SortType.Total),
      row: fragments.BasicUserWithTotalPoints,
      day: today,
      score: ({ totalOvrapoints }) => totalOvrapoints?.total ?? 0,
    },
  ];
}

/**
 * The user's row with their latest points. It has those of every leaderboard, but Apollo writes only the fields that
 * the leaderboard's query selects.
 */
function currentRow(cache: ApolloCache, { board, row, day }: Ranking): LeaderboardMember | null {
  // If the user's own points haven't been loaded, keep those that came with a leaderboard. The leaderboards of all
  // circles share this cached user, so zeros would show in each of them.
  const known = readUser(cache, day.userId, row, board.variables);
  const member = readMember(cache, day.userId);
  return (
    member && {
      ...member,
      ovrapoints: getOvraPointsDataForUser(cache, day, known?.ovrapoints),
      averageOvrapoints: getAverageOvraPointsDataForUser(cache, day, known?.averageOvrapoints),
      weeklyOvrapoints: getWeeklyOvraPointsDataForUser(cache, day, known?.weeklyOvrapoints),
      totalOvrapoints: getTotalOvraPointsDataForUser(cache, day, known?.totalOvrapoints),
    }
  );
}

function withRow(edges: LeaderboardEdge[], row: LeaderboardMember, { board, score }: Ranking, hasNextPage: boolean) {
  const last = edges.at(-1);
  const isOnLaterPage = hasNextPage && last !== undefined && score(row) < score(last.node);
  const isInactive = board.variables.activeUsersOnly && score(row) <= 0;
  if (isOnLaterPage || isInactive) return withoutMember(edges, row.userId);
  const isListed = edges.some(({ node }) => node.userId === row.userId);
  return isListed
    ? edges.map((edge) => (edge.node.userId === row.userId ? memberEdge(row) : edge))
    : [...edges, memberEdge(row)];
}

/** Puts the user's latest points into each cached leaderboard of the circle, and sorts it. */
export function reorderCachedLeaderboards(circleId: string, cache: ApolloCache, changed: PointsVariables) {
  for (const ranking of rankingsOf(circleId, changed)) {
    updateCachedMembers(cache, ranking.board, (edges, hasNextPage) => {
      const row = currentRow(cache, ranking);
      return [...(row ? withRow(edges, row, ranking, hasNextPage) : edges)].sort(
        (a, b) => ranking.score(b.node) - ranking.score(a.node),
      );
    });
  }
}

/** Call it after the user's cached points of a day have changed. It sends no request. */
export const sortOvraPointsCircles = safeCacheUpdate((cache: ApolloCache, changed: PointsVariables) => {
  const circles = readUser(cache, changed.userId, UserCirclesFragmentFragmentDoc)?.circlesConnection?.edges ?? [];
  for (const { node } of circles) reorderCachedLeaderboards(node.id, cache, changed);
});

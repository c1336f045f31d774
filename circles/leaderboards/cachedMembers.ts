import type { ApolloCache, TypedDocumentNode } from '@apollo/client';
import fragments from '@/graphql/sharedFragments';
import type { LeaderboardEdge, LeaderboardMember, LeaderboardQuery } from './leaderboardQuery';

/** Apollo needs the fragment's name whenever the document also contains the fragments that it spreads. */
export function cacheFragmentOptions<Data, Variables>(fragment: TypedDocumentNode<Data, Variables>) {
  const fragmentName = fragment.definitions.find((definition) => definition.kind === 'FragmentDefinition')?.name.value;
  if (!fragmentName) throw new Error("Can't get fragment name from document");
  return { fragment, fragmentName };
}

/** A cached user's fields, or null unless all of them are cached. */
export const readUser = <Data>(
  cache: ApolloCache,
  userId: string,
  fragment: TypedDocumentNode<Data, unknown>,
  variables?: LeaderboardQuery['variables'],
) => cache.readFragment({ id: `User:${userId}`, variables, ...cacheFragmentOptions(fragment) });

/**
 * A cached user as a row without points. If no screen has loaded their mood, it is null, because a row that lacks a
 * field would make the cached leaderboard incomplete.
 */
export function readMember(cache: ApolloCache, userId: string): LeaderboardMember | null {
  const user = readUser(cache, userId, fragments.UserWithFast);
  return readUser(cache, userId, fragments.UserWithFast_MoodV2) ?? (user && { ...user, moodV2: null });
}

export const memberEdge = (node: LeaderboardMember): LeaderboardEdge => ({ __typename: 'CircleMembersEdge', node });

export const withoutMember = (edges: LeaderboardEdge[], userId: string) =>
  edges.filter(({ node }) => node.userId !== userId);

/**
 * Changes the rows of a leaderboard, if it is cached. `change` also gets whether there are further pages. In a list of
 * active members, the count follows the rows.
 */
export function updateCachedMembers(
  cache: ApolloCache,
  { query, variables }: LeaderboardQuery,
  change: (edges: LeaderboardEdge[], hasNextPage: boolean) => LeaderboardEdge[],
) {
  cache.updateQuery({ query, variables }, (data) => {
    if (!data?.circle?.membersConnection) return undefined;
    const { membersConnection, circleStats } = data.circle;
    const edges = change(membersConnection.edges, membersConnection.pageInfo.endCursor !== null);
    const activeUserCount = (circleStats?.activeUserCount ?? 0) + edges.length - membersConnection.edges.length;
    return {
      circle: {
        ...data.circle,
        membersConnection: { ...membersConnection, edges },
        circleStats: circleStats && variables.activeUsersOnly ? { ...circleStats, activeUserCount } : circleStats,
      },
    };
  });
}

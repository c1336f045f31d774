import type { ApolloCache, ApolloClient, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { useBusy } from '@/common/helpers';
import { App, currentApp } from '@/core/config';
import { getDayISOString } from '@/core/format';
import { getAuthUserId } from '@/core/store';
import { accepted, changeOnce, safeCacheUpdate } from '@/graphql/writes';
import { updateCachedMembers, withoutMember } from '../leaderboards/cachedMembers';
import { leaderboardQuery, leaderboardSortTypes } from '../leaderboards/leaderboardQuery';
import { evictHiddenLists } from './evictHiddenLists';
import { adjustCircleMemberStats } from './memberStats';
import {
  type AddUserToCircleCircleFragment,
  AddUserToCircleCircleFragmentDoc,
  CircleMemberIdsDocument,
  type CircleMemberIdsQueryVariables,
  RemoveUserFromCircleDocument,
  type RemoveUserFromCircleMutation,
  UpdatePublicCircles_Circle_NoDateVarFragmentDoc,
  UpdatePublicCircles_CircleFragmentDoc,
} from './membership.generated';
import { isInMyCircles, removeCircleFromMyCircles } from './myCircles';

type Removal = { circleId: string; userId: string; currentUserId: string };
type RemovalResult = { data?: RemoveUserFromCircleMutation | null };

/**
 * Screens load different counts of a circle, and Apollo reads a fragment only if all of its fields are cached. So the
 * update changes each of these that can be read.
 */
const countFragments: TypedDocumentNode<AddUserToCircleCircleFragment, unknown>[] = [
  UpdatePublicCircles_CircleFragmentDoc,
  UpdatePublicCircles_Circle_NoDateVarFragmentDoc,
  AddUserToCircleCircleFragmentDoc,
];

function updatePublicCircles({ circleId, userId, currentUserId }: Removal, cache: ApolloCache) {
  const variables = { isOvra: currentApp() === App.Tarvel, date: getDayISOString() };
  // Read all before the first write, because they share the number of members.
  const changes = countFragments.flatMap((fragment) => {
    const options = { id: `Circle:${circleId}`, fragment, variables };
    const circle = cache.readFragment(options);
    if (!circle) return [];
    const circleStats = circle.circleStats && {
      ...circle.circleStats,
      ...adjustCircleMemberStats(circle.circleStats, 'remove', userId, cache),
    };
    return { ...options, data: { ...circle, isMember: userId !== currentUserId, circleStats } };
  });
  for (const change of changes) cache.writeFragment(change);
}

/** The leaderboards of earlier days and weeks keep the member. */
const removeUserFromCircleCache = (removal: Removal) =>
  safeCacheUpdate((cache: ApolloCache, { data }: RemovalResult) => {
    if (!data?.removeFromCircle) return;
    const { circleId, userId, currentUserId } = removal;
    updatePublicCircles(removal, cache);
    if (userId === currentUserId) removeCircleFromMyCircles(circleId, userId, cache);
    for (const sortType of leaderboardSortTypes()) {
      updateCachedMembers(cache, leaderboardQuery(circleId, sortType), (edges) => withoutMember(edges, userId));
    }
  });

async function isMember(client: ApolloClient, { circleId, userId, currentUserId }: Removal) {
  // Somebody who has left a private circle can't load its members, so look at their own list of circles. Other users'
  // lists leave out private circles, so look at the circle's members.
  if (userId === currentUserId) return isInMyCircles(client, userId, circleId);
  let after: string | null = null;
  do {
    const variables: CircleMemberIdsQueryVariables = { circleId, after };
    const { data } = await client.query({ query: CircleMemberIdsDocument, variables, fetchPolicy: 'no-cache' });
    const members = data?.circle?.membersConnection;
    if (!members || members.edges.some(({ node }) => node.userId === userId)) return true;
    after = members.pageInfo.endCursor;
  } while (after);
  return false;
}

/**
 * Removes the member from the cache at once. If the request fails or is refused, they reappear and the promise rejects.
 * Resolves with false if the server has no such member, but hasn't confirmed this removal. An earlier one may have
 * lowered the cached counts already, so they can be too small now.
 */
export async function removeUserFromCircle(client: ApolloClient, { circleId, userId }: Omit<Removal, 'currentUserId'>) {
  const removal = { circleId, userId, currentUserId: getAuthUserId() };
  const update = removeUserFromCircleCache(removal);
  const data = { removeFromCircle: true };
  const send = () =>
    client.mutate({
      mutation: RemoveUserFromCircleDocument,
      variables: { circleId, userId },
      optimisticResponse: data,
      update,
    });
  const result = await changeOnce(
    () => accepted(send()),
    async () => !(await isMember(client, removal)),
  );
  if (!result) client.cache.batch({ update: (cache) => update(cache, { data }) });
  if (userId === removal.currentUserId) evictHiddenLists(circleId, client.cache);
  return result !== undefined;
}

/** `removeUserFromCircle` for the signed-in user. */
export function useLeaveCircle(circleId: string, userId: string) {
  const client = useApolloClient();
  const [loading, whileLeaving] = useBusy();
  const leave = useCallback(
    () => whileLeaving(() => removeUserFromCircle(client, { circleId, userId })),
    [client, whileLeaving, circleId, userId],
  );
  return [leave, { loading }] as const;
}

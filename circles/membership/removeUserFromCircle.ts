import type { ApolloCache, ApolloClient, TypedDocumentNode } from '@apollo/client';
import { useCallback } from 'react';
import { App, currentApp } from '@/core/config';
import { getDayISOString } from '@/core/format';
import { getAuthUserId } from '@/core/store';
import { safeCacheUpdate } from '@/graphql/writes';
import { updateCachedMembers, withoutMember } from '../leaderboards/cachedMembers';
import { leaderboardQuery, leaderboardSortTypes } from '../leaderboards/leaderboardQuery';
import { adjustCircleMemberStats } from './memberStats';
import {
  type AddUserToCircleCircleFragment,
  AddUserToCircleCircleFragmentDoc,
  RemoveUserFromCircleDocument,
  type RemoveUserFromCircleMutation,
  UpdatePublicCircles_Circle_NoDateVarFragmentDoc,
  UpdatePublicCircles_CircleFragmentDoc,
  useRemoveUserFromCircleMutation,
} from './membership.generated';
import { removeCircleFromMyCircles } from './myCircles';
import { throwIfRefused } from './throwIfRefused';

type Removal = { circleId: string; userId: string; currentUserId: string };
type RemovalResult = { data?: RemoveUserFromCircleMutation | null };

/** Screens load different counts of a circle, and a fragment can be read only if all of its fields are cached. */
const countFragments: TypedDocumentNode<AddUserToCircleCircleFragment, unknown>[] = [
  UpdatePublicCircles_CircleFragmentDoc,
  UpdatePublicCircles_Circle_NoDateVarFragmentDoc,
  AddUserToCircleCircleFragmentDoc,
];

function updatePublicCircles({ circleId, userId, currentUserId }: Removal, cache: ApolloCache) {
  const variables = { isOvra: currentApp() === App.Tarvel, date: getDayISOString() };
  for (const fragment of countFragments) {
    const options = { id: `Circle:${circleId}`, fragment, variables };
    const circle = cache.readFragment(options);
    if (!circle) continue;
    const circleStats = circle.circleStats && {
      ...circle.circleStats,
      ...adjustCircleMemberStats(circle.circleStats, 'remove', userId, cache),
    };
    cache.writeFragment({ ...options, data: { ...circle, isMember: userId !== currentUserId, circleStats } });
    return;
  }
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

const removalOptions = (circleId: string, userId: string) => ({
  variables: { circleId, userId },
  optimisticResponse: { removeFromCircle: true },
  update: removeUserFromCircleCache({ circleId, userId, currentUserId: getAuthUserId() }),
});

const requireRemoved = ({ data }: RemovalResult) => throwIfRefused(data?.removeFromCircle);

/** The member disappears at once. If the request fails or is refused, they are back and the promise rejects. */
export const removeUserFromCircle = (client: ApolloClient, { circleId, userId }: Omit<Removal, 'currentUserId'>) =>
  client.mutate({ mutation: RemoveUserFromCircleDocument, ...removalOptions(circleId, userId) }).then(requireRemoved);

/** `removeUserFromCircle` for the signed-in user, with the state of the mutation. */
export function useLeaveCircle(circleId: string, userId: string) {
  const [mutate, state] = useRemoveUserFromCircleMutation();
  const leave = useCallback(
    () => mutate(removalOptions(circleId, userId)).then(requireRemoved),
    [mutate, circleId, userId],
  );
  return [leave, state] as const;
}

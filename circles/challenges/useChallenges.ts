import { NetworkStatus } from '@apollo/client';
import { useMemo } from 'react';
import { useToday } from '@/common/helpers';
import { cachedQuery } from '@/graphql/writes';
import { buildChallengeListItemFromNode, type ChallengeListItem } from './challengeListItem';
import {
  GetChallengeInvitationsDocument,
  useGetChallengesBySourceCircleQuery,
  useGetChallengesQuery,
} from './challenges.generated';

type Query = {
  data?: unknown;
  loading: boolean;
  networkStatus: NetworkStatus;
  error?: unknown;
  observable: { refetch(): { retain(): Promise<unknown> } };
};

const listOf = (query: Query, data: ChallengeListItem[]) => ({
  data,
  /** Cached rows stay visible while they are revalidated, but not during `refetch`. */
  loading: query.loading && (!query.data || query.networkStatus === NetworkStatus.refetch),
  /** Set only if there is nothing to show. */
  error: query.data ? undefined : query.error,
  // Without `retain`, leaving the screen aborts the request, and a join that has succeeded is reported as failed.
  refetch: () => query.observable.refetch().retain(),
});

export type ChallengeList = ReturnType<typeof listOf>;

const options = { fetchPolicy: 'cache-and-network', notifyOnNetworkStatusChange: true } as const;

/** The challenges created from a circle or, without one, those of the signed-in user. */
export function useChallenges({ sourceCircleId = '' }: { sourceCircleId?: string } = {}) {
  const own = useGetChallengesQuery({ ...options, skip: Boolean(sourceCircleId) });
  const ofCircle = useGetChallengesBySourceCircleQuery({
    ...options,
    skip: !sourceCircleId,
    variables: { sourceCircleId },
  });
  const query = sourceCircleId ? ofCircle : own;
  const edges = query.data?.getChallenges?.edges;
  const today = useToday();
  const items = useMemo(
    () => edges?.map(({ node }) => buildChallengeListItemFromNode(node, today)) ?? [],
    [edges, today],
  );
  return listOf(query, items);
}

export const challengeInvitations = cachedQuery(GetChallengeInvitationsDocument, () => ({}));

export function useChallengeInvitations() {
  const query = challengeInvitations.useQuery(undefined, options);
  const edges = query.data?.userInvitations?.edges;
  const today = useToday();
  const items = useMemo(
    () =>
      edges?.flatMap(({ node: { id, challenge } }) =>
        challenge ? { ...buildChallengeListItemFromNode(challenge, today), invitationId: id } : [],
      ) ?? [],
    [edges, today],
  );
  return listOf(query, items);
}

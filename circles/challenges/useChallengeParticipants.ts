/*
 * Loads the participants of a circle's challenge page by page and tells whether the challenge has
 * begun. The query result is narrowed by `isSolo` before its participants and page info go to
 * `usePaging`.
 */
import { useMemo } from 'react';
import { useToday } from '@/common/helpers';
import { firstPageWhileLoading, usePaging } from '@/common/lists';
import { reloadOnOpen } from '@/graphql/client';
import { hasDayBegun } from './challengeDates';
import { isSolo, participantsOf } from './challengeListItem';
import { useGetChallengeQuery } from './challenges.generated';

/** `challenge` is undefined until the circle has loaded. */
export type ChallengeCircle = { challenge?: { id?: string } | null } | null;

export function useChallengeParticipants(circle?: ChallengeCircle) {
  const id = circle?.challenge?.id ?? '';
  const query = useGetChallengeQuery({ ...reloadOnOpen(), variables: { id }, skip: !id });
  const challenge = query.data?.getChallenge;
  const solo = isSolo(challenge) ? challenge : undefined;
  const participants = useMemo(() => participantsOf(solo), [solo]);
  // A skipped query is not loading, so an undefined `challenge` has to count as loading here. A
  // null one means that the circle has no challenge, and the list is simply empty.
  const list = usePaging(
    {
      ...query,
      loading: query.loading || circle?.challenge === undefined,
      fetchMore: ({ variables: pageOptions }) => query.fetchMore({ variables: { pageOptions } }),
    },
    {
      items: firstPageWhileLoading(participants, query.networkStatus),
      pageInfo: solo?.participants?.pageInfo,
    },
  );
  const hasStarted = hasDayBegun(solo?.startDate ?? null, useToday());
  return { list, hasStarted };
}

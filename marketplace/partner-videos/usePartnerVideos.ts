/*
 * Loads the partner videos page by page, but not before the screen has been focused and the caller
 * stops skipping.
 */
import { useMemo } from 'react';
import { usePaging } from '@/common/lists';
import { useHasBeenFocused } from '../learning/useHasBeenFocused';
import { useListVideosQuery } from '../partnerVideos.generated';

export function usePartnerVideos({ first, skip }: { first: number; skip: boolean }) {
  const isWaiting = !useHasBeenFocused() || skip;
  const query = useListVideosQuery({ variables: { first }, skip: isWaiting, notifyOnNetworkStatusChange: true });
  const { edges, pageInfo } = query.data?.listVideos ?? {};
  // Keeps the same array between renders until the edges change.
  const items = useMemo(() => edges?.map(({ node }) => node), [edges]);
  // A skipped query isn't loading by itself. Counting the wait as loading keeps it from looking
  // like an empty result.
  return usePaging({ ...query, loading: query.loading || isWaiting }, { items, pageInfo });
}

/*
 * Loads the paged lists of the learning library. Both list hooks work alike: they hold their query
 * back until the screen has been focused, take the nodes out of the edges and give the result to
 * `usePaging`, which makes the list that the screens draw.
 */
import { useIsFocused } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { usePaging } from '@/common/lists';
import {
  type RecentEducationContentQuery,
  type RecentEducationContentQueryVariables,
  useRecentEducationContentQuery,
} from '../learning.generated';
import { useListVideosQuery } from '../partnerVideos.generated';

/**
 * Derived from the query's result, so it follows the fields that the query selects.
 */
export type EducationItem = NonNullable<
  RecentEducationContentQuery['paginatedRecentEducationContent']
>['edges'][number]['node'];

/** A paged list of articles or videos. It loads when its screen is first focused, and stays live afterwards. */
export function useEducationContent(variables: RecentEducationContentQueryVariables) {
  const skip = !useHasBeenFocused();
  const query = useRecentEducationContentQuery({ variables, skip, notifyOnNetworkStatusChange: true });
  const { edges, pageInfo } = query.data?.paginatedRecentEducationContent ?? {};
  // The array changes only when `edges` does, so memos further down that depend on the items can
  // hold.
  const items = useMemo(() => edges?.map(({ node }) => node), [edges]);
  // A query that is held back counts as loading, so that the list isn't taken for one that
  // finished without data.
  return usePaging({ ...query, loading: query.loading || skip }, { items, pageInfo });
}

export function usePartnerVideos({ first, skip }: { first: number; skip: boolean }) {
  // Two reasons to wait are joined here. A caller that keeps passing `skip` gets a list that
  // counts as loading throughout.
  const isWaiting = !useHasBeenFocused() || skip;
  const query = useListVideosQuery({ variables: { first }, skip: isWaiting, notifyOnNetworkStatusChange: true });
  const { edges, pageInfo } = query.data?.listVideos ?? {};
  const items = useMemo(() => edges?.map(({ node }) => node), [edges]);
  return usePaging({ ...query, loading: query.loading || isWaiting }, { items, pageInfo });
}

function useHasBeenFocused() {
  const isFocused = useIsFocused();
  const [wasFocused, setWasFocused] = useState(isFocused);
  // Setting state during render makes React render again at once with the new value. The check on
  // `wasFocused` prevents a loop, and nothing sets it back, so losing focus doesn't stop the
  // query.
  if (isFocused && !wasFocused) setWasFocused(true);
  return wasFocused;
}

import { useMemo } from 'react';
import { usePaging } from '@/common/lists';
import {
  type RecentEducationContentQuery,
  type RecentEducationContentQueryVariables,
  useRecentEducationContentQuery,
} from '../learning.generated';
import { useHasBeenFocused } from './useHasBeenFocused';

export type EducationItem = NonNullable<
  RecentEducationContentQuery['paginatedRecentEducationContent']
>['edges'][number]['node'];

/** A paged list of articles or videos. It loads when its screen is first focused, and stays live afterwards. */
export function useEducationContent(variables: RecentEducationContentQueryVariables) {
  const skip = !useHasBeenFocused();
  const query = useRecentEducationContentQuery({ variables, skip, notifyOnNetworkStatusChange: true });
  const { edges, pageInfo } = query.data?.paginatedRecentEducationContent ?? {};
  const items = useMemo(() => edges?.map(({ node }) => node), [edges]);
  return usePaging({ ...query, loading: query.loading || skip }, { items, pageInfo });
}

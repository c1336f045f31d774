/*
 * Puts the search field above at most one list. Once `useSearchText` yields `terms`, the results
 * show; while the field is idle, all circles show. In between, when the field is active but its
 * text is too short or hasn't settled, neither list is drawn.
 */
import { firstPageWhileLoading } from '@/common/lists';
import { useFeatures } from '@/core/features';
import { reloadOnOpen } from '@/graphql/client';
import { publicCircles } from '../queries/cachedLists';
import { CirclesListDetails } from '../row/CirclesListDetails';
import { DebouncedSearchInput } from './DebouncedSearchInput';
import { ResultCount } from './ResultCount';
import { useCircleSearch } from './useCircleSearch';
import { useSearchText } from './useSearchText';

/** All public circles, and in their place the search results while the user is searching. */
export function PublicCirclesList({ autoFocus }: { autoFocus: boolean }) {
  const { newCircleSearchQuery } = useFeatures('newCircleSearchQuery');
  // On a screen opened for searching with the newer query, the full list is neither requested nor
  // shown, so the space stays empty until there are terms.
  const isSearchOnly = newCircleSearchQuery && autoFocus;
  const { isActive, terms, field } = useSearchText();
  const { query, connection, resultCount } = useCircleSearch(terms, newCircleSearchQuery);
  const all = publicCircles.useQuery(undefined, { ...reloadOnOpen(), skip: isSearchOnly });
  const list = all.data?.publicCircles;
  const edges = firstPageWhileLoading(list?.edges ?? [], all.networkStatus, 20);

  return (
    <>
      <DebouncedSearchInput {...field} autoFocus={autoFocus} />
      {terms && isSearchOnly && <ResultCount count={resultCount} loading={query.loading && !connection} />}
      {/* The key starts each search at the top of its results. */}
      {terms && <CirclesListDetails key={terms} query={query} connection={connection} />}
      {!isActive && !isSearchOnly && <CirclesListDetails query={all} connection={list && { ...list, edges }} />}
    </>
  );
}

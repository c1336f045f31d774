import { useEffect, useMemo } from 'react';
import { type PagedQuery, usePaging } from '@/common/lists';
import type { PillarTypes } from '@/graphql/coding';
import {
  useDeletedResourcesFromMutationCache,
  useMarkResourceFromMutationCacheProcessed,
  usePendingLocalResourcesFromMutationCache,
} from './mutationCacheHooks';
import type { EntryPeriod } from './OvraPointsFetcher';
import type { SavedRecord } from './pillarRecords';

export type HistoryOptions<Pillar extends PillarTypes> = {
  pillarType: Pillar;
  startDate: Date;
  /** The first moment after the history. */
  endDate: Date;
  /** If several views show the same week, exactly one must be primary. It adds entries that the cached list lacks. */
  primary?: boolean;
};

/** The query for a week's entries, and its list in the cache. */
type EntryList<Entry> = {
  query: PagedQuery;
  list?: { edges: { node: Entry }[]; pageInfo: { endCursor: string | null; hasNextPage: boolean } } | null;
  isCached: () => boolean;
  append: (entry: Entry) => void;
  /**
   * Declare it outside the component. If it were a new function on each render, the entries would be filtered each
   * time.
   */
  periodOf: (entry: Entry) => EntryPeriod;
};

/**
 * A pillar's entries of a week. The cached list can be older than the user's latest changes: it can lack an entry that
 * has been saved since, and still have one that has been deleted.
 */
export function useEntryHistory<Pillar extends PillarTypes>(
  { pillarType, startDate, endDate, primary = false }: HistoryOptions<Pillar>,
  { query, list, isCached, append, periodOf }: EntryList<SavedRecord<Pillar>>,
) {
  const history = usePaging(query, {
    items: list?.edges,
    pageInfo: list?.pageInfo,
    minItems: Number.POSITIVE_INFINITY,
  });
  const nextPage = history.kind === 'ready' ? history.nextPage : undefined;

  const allPending = usePendingLocalResourcesFromMutationCache(pillarType);
  const [from, until] = [startDate.getTime(), endDate.getTime()];
  const pending = useMemo(() => {
    const isWithin = ([start, end]: EntryPeriod) =>
      Date.parse(start ?? '') < until && Date.parse(end ?? start ?? '') >= from;
    return allPending.filter((entry) => isWithin(periodOf(entry)));
  }, [allPending, from, until, periodOf]);
  const markProcessed = useMarkResourceFromMutationCacheProcessed(pillarType);
  // Adds the pending entries to the cached list, once all of its pages have loaded. This runs after every render,
  // because no dependency would tell when `isCached` changes.
  useEffect(() => {
    // After a log-out the cache is empty, although `list` may still be set. That is why `isCached` asks the cache.
    if (!primary || !list || nextPage !== 'none' || query.loading || pending.length === 0 || !isCached()) return;
    for (const entry of pending) {
      append(entry);
      markProcessed(entry.id);
    }
  });

  const deleted = useDeletedResourcesFromMutationCache(pillarType);
  const data = useMemo(() => {
    const listed = (list?.edges ?? []).map(({ node }) => node).filter(({ id }) => !deleted.includes(id));
    return [...listed, ...pending.filter(({ id }) => listed.every((entry) => entry.id !== id))];
  }, [list, pending, deleted]);
  return {
    pillarType,
    startDate,
    endDate,
    data,
    loading: history.kind === 'loading' || nextPage === 'available' || nextPage === 'loading',
    /** Set if the entries, or some of them, failed to load. */
    retry: history.kind === 'failed' ? history.retry : nextPage === 'failed' ? history.fetchNextPage : undefined,
  };
}

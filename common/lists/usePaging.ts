import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Loadable } from '@/common/helpers/loadable';

export type NextPage = 'none' | 'available' | 'loading' | 'failed';

export type Paged<Item> = Loadable<{ items: readonly Item[]; nextPage: NextPage; isRefreshing: boolean }> & {
  /** Does nothing on the last page, or while another request is running. */
  fetchNextPage: () => void;
  /** Starts again from the first page. If that fails, the rows stay. */
  refetch: () => void;
};

/** The part of a `useQuery` result that paging needs. The cache's field policy appends the pages. */
export type PagedQuery = {
  loading: boolean;
  error?: unknown;
  refetch: () => Promise<unknown>;
  fetchMore: (options: { variables: { after: string } }) => Promise<unknown>;
};

type Pages<Item> = {
  /** The rows of all pages loaded so far. */
  items?: readonly Item[];
  /** Where a query doesn't select `hasNextPage`, a cursor alone means that there is more. */
  pageInfo?: { endCursor?: string | null; hasNextPage?: boolean | null } | null;
  /** Pages load without scrolling until there are this many rows: a short list has no end to scroll to. */
  minItems?: number;
};

/** Pages through a cursor connection, one request at a time. `PagedList` renders the result. */
export function usePaging<Item>(query: PagedQuery, { items = [], pageInfo, minItems = 1 }: Pages<Item>): Paged<Item> {
  const { endCursor, hasNextPage = true } = pageInfo ?? {};
  const after = (hasNextPage && endCursor) || undefined;
  const [page, setPage] = useState<{ after: string; status: 'loading' | 'failed' }>();
  const [isRefreshing, setIsRefreshing] = useState(false);
  // Refs, because two calls can come before the next render.
  const pageRequest = useRef<Promise<void>>(undefined);
  const refreshRequest = useRef<Promise<void>>(undefined);
  const filledAfter = useRef<string>(undefined);

  function fetchNextPage() {
    if (!after || query.loading || pageRequest.current || refreshRequest.current) return;
    setPage({ after, status: 'loading' });
    const finish = (result: typeof page) => {
      pageRequest.current = undefined;
      setPage(result);
    };
    pageRequest.current = query.fetchMore({ variables: { after } }).then(
      () => finish(undefined),
      () => finish({ after, status: 'failed' }),
    );
  }

  async function refresh() {
    setIsRefreshing(true);
    // A page that arrived after the new first page would be appended to it and leave a gap.
    await pageRequest.current;
    // The failure comes back as `query.error`.
    await query.refetch().catch(() => undefined);
    refreshRequest.current = undefined;
    filledAfter.current = undefined;
    setPage(undefined);
    setIsRefreshing(false);
  }
  function refetch() {
    refreshRequest.current ??= refresh();
  }

  const isBusy = query.loading || isRefreshing || page?.status === 'loading';
  const shouldFill = items.length < minItems && !isBusy;
  const fill = useEffectEvent(fetchNextPage);
  useEffect(() => {
    // Once per cursor, so that a failing page isn't requested in a loop.
    if (filledAfter.current === after) return;
    filledAfter.current = shouldFill ? after : undefined;
    if (shouldFill) fill();
  }, [shouldFill, after]);

  const actions = { fetchNextPage, refetch };
  if (items.length === 0 && query.error && !isRefreshing)
    return { kind: 'failed', error: query.error, retry: refetch, ...actions };
  if (items.length === 0 && !pageInfo && isBusy) return { kind: 'loading', ...actions };
  const nextPage = !after ? 'none' : page?.after === after ? page.status : 'available';
  return { kind: 'ready', items, nextPage, isRefreshing, ...actions };
}

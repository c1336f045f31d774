import { useEffect, useRef, useState } from 'react';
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
  /** When they change, for example to another search text, paging starts again. */
  variables?: unknown;
  observable?: { options: { fetchPolicy?: string }; reobserve: () => unknown };
  refetch: () => Promise<unknown>;
  /** Absent for a list that the server sends whole. */
  fetchMore?: (options: { variables: { after: string } }) => Promise<unknown>;
};

type Pages<Item> = {
  /** The rows of all pages loaded so far. */
  items?: readonly Item[];
  /** A query may leave out `hasNextPage`. Then a cursor means that there is another page. */
  pageInfo?: { endCursor?: string | null; hasNextPage?: boolean | null } | null;
  /** Loads pages without scrolling until there are this many rows. For lists that hide some of the loaded rows. */
  minItems?: number;
};

/** The running requests of one list. In a ref, because two calls can come before the next render. */
type Requests = {
  variables: string;
  page?: Promise<void>;
  refresh?: Promise<void>;
  /** The user has reached the end while the first page was loading again. The list reports that only once. */
  isPageWanted?: boolean;
};

type Page = { requests: Requests; after: string; status: NextPage };

/** Pages through a cursor connection, one request at a time. `PagedList` renders the result. */
export function usePaging<Item>(query: PagedQuery, { items = [], pageInfo, minItems = 1 }: Pages<Item>): Paged<Item> {
  const { endCursor, hasNextPage = true } = pageInfo ?? {};
  const after = (hasNextPage && endCursor) || undefined;

  const variables = JSON.stringify(query.variables);
  const latest = useRef<Requests>({ variables });
  if (latest.current.variables !== variables) latest.current = { variables };
  const requests = latest.current;

  const [refreshing, setRefreshing] = useState<Requests>();
  const isRefreshing = refreshing === requests;
  const [page, setPage] = useState<Page>();
  // The last page's status applies only while the list still ends at the cursor that it was requested with.
  const isPageCurrent = page?.requests === requests && (page.status === 'loading' || page.after === after);
  if (page && !isPageCurrent) setPage(undefined);
  const nextPage = !after ? 'none' : isPageCurrent ? page.status : 'available';

  function fetchNextPage() {
    if (!after || !query.fetchMore || nextPage === 'none' || requests.page || requests.refresh) return;
    requests.isPageWanted = query.loading;
    if (query.loading) return;
    setPage({ requests, after, status: 'loading' });
    const finish = (status: NextPage) => {
      requests.page = undefined;
      if (requests === latest.current) setPage({ requests, after, status });
    };
    requests.page = query.fetchMore({ variables: { after } }).then(
      // If the page has moved the cursor, `isPageCurrent` drops this status. If it hasn't, there are no more pages.
      () => finish('none'),
      () => finish('failed'),
    );
  }

  async function refresh() {
    setRefreshing(requests);
    // A page that arrived after the new first page would be appended to it and leave a gap.
    await requests.page;
    // The failure comes back as `query.error`.
    if (requests === latest.current) await query.refetch().catch(() => undefined);
    if (requests !== latest.current) return;
    requests.refresh = undefined;
    setPage(undefined);
    setRefreshing(undefined);
  }
  function refetch() {
    requests.refresh ??= refresh();
  }

  const isBusy = query.loading || isRefreshing;
  const shouldFill = (items.length < minItems || requests.isPageWanted) && nextPage === 'available' && !isBusy;
  // No dependencies: `shouldFill` can stay true from one cursor or list to the next.
  useEffect(() => {
    if (shouldFill) fetchNextPage();
  });

  // The cursor also stays the same if another query has reloaded the list during `fetchMore`: the cache then drops the
  // late page. Apollo doesn't report cache changes during `fetchMore`, so read the cache again.
  const isCursorUnmoved = after !== undefined && nextPage === 'none';
  const { observable } = query;
  useEffect(() => {
    if (isCursorUnmoved && observable?.options.fetchPolicy === 'cache-first') observable.reobserve();
  }, [isCursorUnmoved, observable]);

  const actions = { fetchNextPage, refetch };
  if (items.length === 0 && query.error && !isRefreshing)
    return { kind: 'failed', error: query.error, retry: refetch, ...actions };
  if (items.length === 0 && !pageInfo && isBusy) return { kind: 'loading', ...actions };
  return { kind: 'ready', items, nextPage, isRefreshing, ...actions };
}

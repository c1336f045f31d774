/*
 * Checks which requests paging sends, in which order, and what the list shows after each answer.
 * `List` joins the query, the first-page cut, `usePaging` and `PagedList`, and reports each
 * `Paged` value that it renders. The tests act through the latest of those values or through the
 * buttons on the page, then compare the cursors sent, the rows or the recorded values. Each test
 * opens a list with a client and cache of its own, so no pages carry over.
 */
import { ApolloClient, ApolloLink, gql, InMemoryCache, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Observable } from 'rxjs';
import { pagedList } from '@/graphql/cache/lists';
import { reloadOnOpen } from '@/graphql/client/reloadOnOpen';
import { firstPageWhileLoading, type Paged, PagedList, usePaging } from '.';

type Day = { id: string };
type Days = { days: { edges: { node: Day }[]; pageInfo: { endCursor: string; hasNextPage: boolean } } };

const document: TypedDocumentNode<Days, { after?: string; search: string }> = gql`
  query Days($after: String, $search: String) {
    days(after: $after, search: $search) { edges { node { id } } pageInfo { endCursor hasNextPage } }
  }
`;

/**
 * Shared by all tests, so a test that reads the calls has to clear them first.
 */
const onRowRender = jest.fn();

function Row({ day }: { day: Day }) {
  onRowRender(day.id);
  return <Text testID="row">{day.id}</Text>;
}

type Props = { client: ApolloClient; search: string; isReopened: boolean; onRender: (list: Paged<Day>) => void };

function List({ client, search, isReopened, onRender }: Props) {
  // Spreading `false` adds nothing, so the reload options apply only to a reopened list.
  const query = useQuery(document, { client, variables: { search }, ...(isReopened && reloadOnOpen()) });
  const { edges = [], pageInfo } = query.data?.days ?? {};
  // The size of 2 matches the pages of two rows in the test that reopens the list. A refetch or a
  // further page has a higher network status, so it doesn't cut the rows.
  const items = firstPageWhileLoading(edges, query.networkStatus, 2).map(({ node }) => node);
  const list = usePaging(query, { items, pageInfo });
  // Called while rendering and not in an effect, so that short intermediate states are recorded
  // too.
  onRender(list);
  return (
    <PagedList
      list={list}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Row day={item} />}
      initialNumToRender={2000}
      ListHeaderComponent={<Text>Header</Text>}
      empty={<Text>No days</Text>}
    />
  );
}

/** Renders a list with a real Apollo client. The test responds to each request itself, through `respond` and `fail`. */
function openList() {
  // Requests stay here after they settle. Index -1 is therefore the latest one, and index 1 the
  // second one sent, even if others came later.
  const requests: { after?: string; settle: (data?: Days) => void }[] = [];
  const link = new ApolloLink(
    ({ variables }) =>
      new Observable((observer) => {
        // Without data the request fails, which is how `fail` uses it.
        const settle = (data?: Days) => {
          if (!data) return observer.error(new Error('Server error'));
          observer.next({ data });
          observer.complete();
        };
        requests.push({ after: variables.after, settle });
      }),
  );
  // With `notifyOnNetworkStatusChange` off, Apollo triggers no render when a refetch or a further
  // page starts. The loading states then have to come from the state that `usePaging` keeps.
  const client = new ApolloClient({
    link,
    cache: new InMemoryCache({ typePolicies: { Query: { fields: { days: pagedList('search') } } } }),
    defaultOptions: { watchQuery: { notifyOnNetworkStatusChange: false } },
  });
  const renders: Paged<Day>[] = [];
  // A reopened list gets the key 'true' instead of 'false', so React mounts a new `List`. The
  // client stays the same, and with it the cached pages.
  const listFor = (search: string, isReopened = false) => (
    <List key={`${isReopened}`} {...{ client, search, isReopened }} onRender={(list) => renders.push(list)} />
  );
  const { rerender } = render(listFor(''));

  // The wait inside `act` lets promise chains, renders and the requests that follow from them
  // finish before the test goes on.
  const flush = (action: () => void) =>
    act(async () => {
      action();
      await new Promise((resolve) => setTimeout(resolve, 10));
    });
  return {
    client,
    renders,
    search: (text: string) => flush(() => rerender(listFor(text))),
    reopen: () => flush(() => rerender(listFor('', true))),
    cursors: () => requests.map(({ after }) => after),
    // All named actions are called in one go, without a render between them. With no names, this
    // only lets pending work finish.
    do: (...actions: ('fetchNextPage' | 'refetch')[]) => flush(() => actions.map((name) => renders.at(-1)?.[name]())),
    tryAgain: () => flush(() => fireEvent.click(screen.getByText('Try Again'))),
    fail: (request = -1) => flush(() => requests.at(request)?.settle()),
    // The cursor defaults to the last id: after `respond(['a', 'b'])` the next page is requested
    // with `after` set to 'b'.
    respond: (ids: string[], { endCursor = ids.at(-1) ?? '', hasNextPage = true, request = -1 } = {}) => {
      const edges = ids.map((id) => ({ node: { __typename: 'Day', id } }));
      return flush(() => requests.at(request)?.settle({ days: { edges, pageInfo: { endCursor, hasNextPage } } }));
    },
  };
}

const rows = () => screen.queryAllByTestId('row').map((row) => row.textContent);
const isSpinning = () => screen.queryByRole('progressbar', { name: 'Loading' }) !== null;

test('the header stays through loading, a failure, the retry and an empty result', async () => {
  const list = openList();
  // Kept to the end of the test. If the header were mounted again, this node would no longer be
  // connected.
  const header = screen.getByText('Header');
  expect(isSpinning()).toBe(true);
  await list.fail();
  // The retry marks the list as refreshing, which takes precedence over the query's error, so the
  // state is `loading` again and not `failed`.
  await list.tryAgain();
  expect(isSpinning()).toBe(true);
  expect(screen.queryByText('No days')).toBeNull();
  await list.respond([], { hasNextPage: false });
  screen.getByText('No days');
  expect(header.isConnected).toBe(true);
});

test('a failed page or refresh keeps the rows, and the last page ends the requests', async () => {
  const list = openList();
  await list.respond(['a']);
  await list.do('refetch');
  await list.fail();
  await list.do('fetchNextPage');
  await list.fail();
  expect(rows()).toEqual(['a']);

  // As there are rows, this button is the one in the footer. It requests the same page again, not
  // the whole list.
  await list.tryAgain();
  expect(isSpinning()).toBe(true);
  await list.respond(['b'], { hasNextPage: false });
  await list.do('fetchNextPage');
  expect(rows()).toEqual(['a', 'b']);
  expect(isSpinning()).toBe(false);
  // These are the first load, the failed refresh, the failed page and its retry. The last
  // `fetchNextPage` sent nothing, because the final page left no cursor to go on from.
  expect(list.cursors()).toEqual([undefined, undefined, 'a', 'a']);
});

test('one request runs at a time, and a refresh waits for the page that is loading', async () => {
  const list = openList();
  await list.respond(['a']);
  // No render happens between these calls, so the state can't hold back the repeated ones. The ref
  // with the running requests does.
  await list.do('fetchNextPage', 'fetchNextPage', 'refetch', 'refetch');
  expect(list.cursors()).toEqual([undefined, 'a']);
  // This ends the page, and the waiting refresh then sends its own request. That one is still open
  // below, so `fetchNextPage` does nothing.
  await list.respond(['b']);
  await list.do('fetchNextPage');
  expect(list.cursors()).toEqual([undefined, 'a', undefined]);
  await list.respond(['new']);
  expect(rows()).toEqual(['new']);
});

test('a list that opens again does not shrink when its first page has loaded, and goes on from there', async () => {
  const list = openList();
  await list.respond(['a', 'b']);
  await list.do('fetchNextPage');
  await list.respond(['c', 'd']);
  expect(rows()).toEqual(['a', 'b', 'c', 'd']);
  await list.reopen();
  // All four rows are cached, but the first page is loading again, so only the first two show.
  expect(rows()).toEqual(['a', 'b']);
  // Nothing is sent yet, as the first page is still loading. The wish is remembered, and the page
  // after 'a' is requested once that first page has arrived.
  await list.do('fetchNextPage');
  await list.respond(['new', 'a']);
  expect(rows()).toEqual(['new', 'a']);
  await list.respond(['b', 'c']);
  expect(rows()).toEqual(['new', 'a', 'b', 'c']);
  expect(list.cursors()).toEqual([undefined, 'b', undefined, 'a']);
});

test('empty pages are skipped, but a cursor that does not move is requested only once', async () => {
  const list = openList();
  await list.respond([], { endCursor: 'one' });
  await list.respond([], { endCursor: 'two' });
  // The empty message shows as soon as `nextPage` is 'none', so even one such render would flash
  // it between two pages.
  expect(list.renders).not.toContainEqual(expect.objectContaining({ nextPage: 'none' }));
  // The page requested after 'two' ends at 'two' again, so it counts as the last one although
  // `hasNextPage` is true.
  await list.respond([], { endCursor: 'two' });
  await list.do('fetchNextPage');
  expect(list.cursors()).toEqual([undefined, 'one', 'two']);
  screen.getByText('No days');
});

test('other variables start a list of their own, even with the same cursors', async () => {
  const list = openList();
  await list.respond(['a'], { endCursor: '1' });
  // The page is sent as request 1, and the refresh waits for it. Both are still pending when the
  // search changes.
  await list.do('fetchNextPage', 'refetch');
  await list.search('x');
  await list.respond(['x1'], { endCursor: '1' });
  expect(list.renders.at(-1)).toMatchObject({ nextPage: 'available', isRefreshing: false });

  await list.do('fetchNextPage');
  // Request 1 belongs to the old search. Its failure must not mark the new list's page as failed,
  // and the refresh that waited for it must not run for the new search.
  await list.fail(1);
  expect(list.renders.at(-1)).toMatchObject({ nextPage: 'loading' });
  expect(list.cursors()).toEqual([undefined, '1', undefined, '1']);
  await list.respond(['x2']);
  expect(rows()).toEqual(['x1', 'x2']);
});

test('a page leaves no gap when another query reloads the list during its request', async () => {
  const list = openList();
  await list.respond(['b', 'c']);
  await list.do('fetchNextPage');
  // Not awaited, because it can't finish before the test responds to it below.
  void list.client.query({ query: document, variables: { search: '' }, fetchPolicy: 'network-only' });
  await list.do();
  await list.respond(['a', 'b']);
  // Request 1 asked for the rows after 'c'. Appended to the reloaded 'a' and 'b', its 'd' would
  // hide that 'c' is missing, so the late page must be dropped.
  await list.respond(['d'], { request: 1 });
  expect(rows()).toEqual(['a', 'b']);
  await list.do('fetchNextPage');
  await list.respond(['c', 'd']);
  expect(rows()).toEqual(['a', 'b', 'c', 'd']);
});

test('with 1,000 rows mounted, a further page renders only its own', async () => {
  const list = openList();
  await list.respond(Array.from({ length: 1000 }, (_, index) => String(index)));
  expect(rows()).toHaveLength(1000);
  onRowRender.mockClear();
  await list.do('fetchNextPage');
  await list.respond(['new']);
  await screen.findByText('new');
  // The row memo compares props shallowly. The old rows are skipped only if their `day` objects
  // keep their identity when a page is added.
  expect(onRowRender.mock.calls).toEqual([['new']]);
});

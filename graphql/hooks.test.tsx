import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { of, Subject, switchMap } from 'rxjs';
import { useGetIncompleteActivitiesCountQuery as useCount } from './mainApiDocuments.generated';
import { ScreenOpenings } from './screenOpenings';

let client: ApolloClient;
let count: number;
beforeEach(() => {
  count = 3;
  const link = new ApolloLink(() => of({ data: { getIncompleteActivitiesCount: count } }));
  client = new ApolloClient({ cache: new InMemoryCache(), link });
});
const wrapper = ({ children }: { children: ReactNode }) => <ApolloProvider client={client}>{children}</ApolloProvider>;

test('a query calls onCompleted once, even when the result comes from the cache', async () => {
  const onCompleted = jest.fn();
  const first = renderHook(() => useCount({ onCompleted }), { wrapper });
  await waitFor(() => expect(onCompleted).toHaveBeenCalledWith({ getIncompleteActivitiesCount: 3 }));
  first.rerender();
  expect(onCompleted).toHaveBeenCalledTimes(1);
  renderHook(() => useCount({ onCompleted }), { wrapper });
  await waitFor(() => expect(onCompleted).toHaveBeenCalledTimes(2));
});

test('a skipped query has no data, whatever it had before', async () => {
  const { result, rerender } = renderHook(({ skip }) => useCount({ skip }), { wrapper, initialProps: { skip: false } });
  await waitFor(() => expect(result.current.data).toBeDefined());
  rerender({ skip: true });
  expect(result.current).toMatchObject({ data: undefined, loading: false });
});

test('a "cache-and-network" query loads again when its mounted screen is opened again, if need be after the next page', async () => {
  let openings = 0;
  const screen = ({ children }: { children: ReactNode }) =>
    wrapper({ children: <ScreenOpenings value={openings}>{children}</ScreenOpenings> });
  const options = { fetchPolicy: 'cache-and-network', notifyOnNetworkStatusChange: true } as const;
  const { result, rerender } = renderHook(() => useCount(options), { wrapper: screen });
  await waitFor(() => expect(result.current.loading).toBe(false));
  count = 4;
  openings++;
  rerender();
  await waitFor(() => expect(result.current.data).toEqual({ getIncompleteActivitiesCount: 4 }));

  const response = new Subject<void>();
  const page = { data: { getIncompleteActivitiesCount: count } };
  client.setLink(new ApolloLink(() => response.pipe(switchMap(() => of(page)))));
  act(() => void result.current.fetchMore({}));
  await waitFor(() => expect(result.current.loading).toBe(true));
  openings++;
  rerender();
  client.setLink(new ApolloLink(() => of({ data: { getIncompleteActivitiesCount: 5 } })));
  act(() => {
    response.next();
    response.complete();
  });
  await waitFor(() => expect(result.current.data).toEqual({ getIncompleteActivitiesCount: 5 }));
});

/*
 * Checks how the Apollo cache and its queries behave when the session in the store changes. A
 * session that ends must leave an empty cache at once, a refresh for the same user must not, and
 * the next user's first query must survive the change.
 */
import { useApolloClient } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react';
import { authExpiredSession, authSignIn, authSignOut, store } from '@/core/store';
import { GetAccountsQueryDocument } from '@/graphql/mainApiDocuments.generated';
import { openCloud } from '@/testing';
import { GraphQLClientProvider } from './GraphQLClientProvider';

test.each([
  ['emptied at once by a sign-out', authSignOut(), null],
  ['emptied at once by an expired session', authExpiredSession({ userId: 'ana' }), null],
  ['emptied at once by another user', authSignIn({ userId: 'ben' }), null],
  ['kept through a refresh', authSignIn({ userId: 'ana', email: 'new@example.org' }), { accounts: [] }],
])('the cache is %s', (_, action, expected) => {
  // Each action needs a session to end or refresh, so ana signs in first.
  store.dispatch(authSignIn({ userId: 'ana' }));
  const client = renderHook(() => useApolloClient(), { wrapper: GraphQLClientProvider }).result.current;
  client.writeQuery({ query: GetAccountsQueryDocument, data: { accounts: [] } });
  act(() => void store.dispatch(action));
  // Read without awaiting anything, so a cache that is emptied a moment later fails the test.
  expect(client.readQuery({ query: GetAccountsQueryDocument })).toEqual(expected);
});

test('a query that the next user makes at once is not cancelled with those of the first', async () => {
  const cloud = await openCloud();
  const client = renderHook(() => useApolloClient(), { wrapper: GraphQLClientProvider }).result.current;
  // The query below starts in the same tick as the new session, which is when a delayed reset
  // would cancel it.
  act(() => void cloud.openSession('jonas'));
  const { data } = await client.query({ query: GetAccountsQueryDocument });
  expect(data?.accounts).toEqual(expect.any(Array));
});

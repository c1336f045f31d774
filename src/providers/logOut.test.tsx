/*
 * Signs out through the real auth context, store and Apollo client, against a local cloud with a
 * fake authorizer. It loads accounts into the cache, lets one sign-out fail, then lets one
 * succeed, and compares the cache after each.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { type AppCloud, startAppCloud } from '@/testing/startAppCloud';

let cloud: AppCloud;
beforeAll(async () => {
  cloud = await startAppCloud();
});
afterAll(() => cloud.close());

test('signing out ends at once and forgets what was shown, unless it fails', async () => {
  // Imported inside the test, so these modules load after `beforeAll` has started the cloud.
  const { Provider } = await import('react-redux');
  const { store } = await import('@/core/store');
  const { AuthorizerProvider } = await import('@/core/shared');
  const { useAuth } = await import('@/common/contexts');
  const { useGetAccountsQueryQuery } = await import('@/graphql/mainApiDocuments.generated');
  const { createTestClient } = await import('@/testing/createTestClient');
  const { AuthContextProvider } = await import('./AuthContextProvider');

  cloud.openSession();
  const client = createTestClient();
  // From then on, requests wait for the next session.
  const signOut = jest.fn(async () => cloud.closeSession());
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <AuthorizerProvider authorizer={{ signOut, bypassesSignIn: () => false } as never}>
        <ApolloProvider client={client}>
          <AuthContextProvider>{children}</AuthContextProvider>
        </ApolloProvider>
      </AuthorizerProvider>
    </Provider>
  );
  const { result } = renderHook(() => ({ auth: useAuth(), accounts: useGetAccountsQueryQuery().data }), { wrapper });
  // The cache has to hold something first, or finding it empty at the end would prove nothing.
  await waitFor(() => expect(result.current.accounts).toBeDefined());

  // Holds for one call only and leaves the session open. The second `logOut` gets the
  // implementation above, which closes it.
  signOut.mockRejectedValueOnce(new Error('No keychain'));
  await expect(result.current.auth.logOut()).rejects.toThrow('No keychain');
  expect(client.extract()).toHaveProperty('ROOT_QUERY');

  // No `waitFor` follows: the user and the cached data must be gone by the time `logOut` resolves.
  await act(() => result.current.auth.logOut());
  expect(result.current.auth).toMatchObject({ isLoggedIn: false, userId: '' });
  expect(client.extract()).toEqual({});
});

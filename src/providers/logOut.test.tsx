import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { startCloud, type TestCloud } from '@/cloud/testing';
import { nativeConfiguration } from '@/platform/nativeConfiguration.fake';

let cloud: TestCloud;
beforeAll(async () => {
  cloud = await startCloud();
  nativeConfiguration.apiOrigin = cloud.address;
});
afterAll(() => cloud.close());

test('signing out ends at once and forgets what was shown, unless it fails', async () => {
  const { Provider } = await import('react-redux');
  const { authSignIn, authSignOut, store } = await import('@/core/store');
  const { restApiClient } = await import('@/core/rest');
  const { AuthorizerProvider } = await import('@/core/shared');
  const { useAuth } = await import('@/common/contexts');
  const { useGetAccountsQueryQuery } = await import('@/graphql/mainApiDocuments');
  const { createTestClient } = await import('@/src/testing/createTestClient');
  const { AuthContextProvider } = await import('./AuthContextProvider');

  const { userId, accessToken } = cloud.signIn();
  restApiClient._setAuthToken(accessToken);
  store.dispatch(authSignIn({ userId }));
  const client = createTestClient();
  const signOut = jest.fn(async () => {
    // From here on, requests wait for the next session.
    restApiClient._setAuthToken();
    store.dispatch(authSignOut());
  });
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
  await waitFor(() => expect(result.current.accounts).toBeDefined());

  signOut.mockRejectedValueOnce(new Error('No keychain'));
  await expect(result.current.auth.logOut()).rejects.toThrow('No keychain');
  expect(client.extract()).toHaveProperty('ROOT_QUERY');

  await act(() => result.current.auth.logOut());
  expect(result.current.auth).toMatchObject({ isLoggedIn: false, userId: '' });
  expect(client.extract()).toEqual({});
});

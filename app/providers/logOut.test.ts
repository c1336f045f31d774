/*
 * Tests logging out through the auth context, with the real hooks and a fake cloud. They cover a
 * sign-out that fails, one that succeeds, and work that has to be done before the session is gone.
 */
import { act, waitFor } from '@testing-library/react';
import { mayaId } from '@/cloud/seeds/people';
import { useAuth } from '@/common/contexts';
import { onLastMoment } from '@/core/async';
import { restApiClient } from '@/core/rest';
import { useGetAccountsQueryQuery } from '@/graphql/mainApiDocuments.generated';
import { authManager } from '@/platform/services/authentication';
import { openHook } from '@/testing';

test('logging out ends the session and empties the cache, unless it fails', async () => {
  const { result, client } = await openHook(() => ({ auth: useAuth(), accounts: useGetAccountsQueryQuery().data }));
  await waitFor(() => expect(result.current.accounts).toBeDefined());

  // Fails once only, so the second attempt below reaches the actual `signOut`.
  jest.spyOn(authManager, 'signOut').mockRejectedValueOnce(new Error('No keychain'));
  await expect(result.current.auth.logOut()).rejects.toThrow('No keychain');
  // Apollo keeps query results under `ROOT_QUERY`, so after the failure the accounts are still
  // cached.
  expect(client.extract()).toHaveProperty('ROOT_QUERY');

  await act(() => result.current.auth.logOut());
  expect(result.current.auth).toMatchObject({ isLoggedIn: false, userId: '' });
  expect(client.extract()).toEqual({});
});

test('what the user has entered just before logging out is saved first, and a second press changes nothing', async () => {
  const { result, cloud } = await openHook(useAuth);
  const path = '/v1/consent/directives/me/1';
  // The user id recorded with this request shows that it was sent while the session was still
  // open.
  onLastMoment(() => restApiClient.client.patch(path, { status: 'active' }));
  const signOut = jest.spyOn(authManager, 'signOut');
  // Both calls start before either has finished, like a double press.
  await act(() => Promise.all([result.current.logOut(), result.current.logOut()]));
  expect(signOut).toHaveBeenCalledTimes(1);
  expect(cloud.requests(path)).toMatchObject([{ body: { status: 'active' }, userId: mayaId }]);
});

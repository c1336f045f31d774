/*
 * Accepts an invitation with a real Apollo client over a canned link, then waits for the tiles to
 * arrive in the app's store. The test doesn't start the fetch itself, so the accepted invitation
 * has to trigger it.
 */
import { ApolloClient, ApolloLink } from '@apollo/client';
import { waitFor } from '@testing-library/react';
import { of } from 'rxjs';
import { acceptInvite } from '@/circles/invitations';
import { store } from '@/core/store';
import { createCache } from '@/graphql/client';
import { openComponent } from '@/testing';

test('the installed tiles are fetched after the user has joined an organisation, and not before', async () => {
  const { cloud } = await openComponent(null);
  // A fetch at the start would also fill the store, and the last expectation would then prove
  // nothing.
  expect(cloud.requests('GetInstalledTiles')).toEqual([]);
  // The stand-in has no invitations of this kind.
  const link = new ApolloLink(() =>
    of({ data: { acceptInvitation: { __typename: 'OrgInviteResult', account: null } } }),
  );
  await acceptInvite({ client: new ApolloClient({ cache: createCache(), link }), id: '1' });
  await waitFor(() => expect(store.getState().marketplace?.installedResources.values.ids).toEqual(['recipe-box']));
});

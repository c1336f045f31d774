import { useEffect } from 'react';
import { organizationInviteAccepted$ } from '@/circles';
import { errorClient } from '@/core/monitoring';
import { store } from '@/core/store';
import { AddMode } from './marketplaceTypes';

/** Fetches the installed tiles again when the user has joined an organisation. */
export function useInstalledTilesRefresh() {
  useEffect(() => {
    const subscription = organizationInviteAccepted$.subscribe(() => refresh().catch(errorClient.notify));
    return () => subscription.unsubscribe();
  }, []);
}

async function refresh() {
  // Loaded on demand, because the home screen needs none of the marketplace's state.
  const { fetchInstalledResources } = await import('./marketplaceSlice');
  await store.dispatch(fetchInstalledResources(AddMode.Replace));
}

import { QueryClient } from '@tanstack/react-query';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

/** The kit's own cache. The hooks pass it to the library themselves, so a host needs no provider for it. */
export const queryClient = new QueryClient({
  // By default the library holds requests back while the device is offline, and a screen would wait without an end.
  defaultOptions: { queries: { networkMode: 'always', retry: false } },
});

/** Reads again what the present screens could not load. */
export const retryFailedReads = () =>
  void queryClient.refetchQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' });

resetBeforeTest(() => queryClient.clear());

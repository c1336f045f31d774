import { QueryClient } from '@tanstack/react-query';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

// By default the library holds requests back while the device is offline, and would send a booking long after the user
// has given up.
const sentAtOnce = { networkMode: 'always', retry: false } as const;

/** The widget's own cache. Every hook gets it as an argument, so that hosts need no provider. */
export const queryClient = new QueryClient({ defaultOptions: { queries: sentAtOnce, mutations: sentAtOnce } });

resetBeforeTest(() => queryClient.clear());

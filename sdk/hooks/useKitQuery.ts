import { QueryClient, type QueryKey, type UseQueryResult, useQuery } from '@tanstack/react-query';
import type { AxiosInstance } from 'axios';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import { useHttpClient } from './useHttpClient';

/** The kit's own cache. The hooks pass it on themselves, so a host needs no provider for it. */
export const queryClient = new QueryClient({
  // By default, the library holds requests back while the device is offline, so that nothing would ever fail.
  defaultOptions: { queries: { networkMode: 'always', retry: false } },
});

resetBeforeTest(() => queryClient.clear());

type Read<Data> = {
  key: QueryKey;
  enabled: boolean;
  read: (httpClient: AxiosInstance) => Promise<Data>;
};

export function useKitQuery<Data>({ key, enabled, read }: Read<Data>): UseQueryResult<Data> {
  const { httpClient } = useHttpClient();
  return useQuery({ queryKey: key, enabled, queryFn: () => read(httpClient) }, queryClient);
}

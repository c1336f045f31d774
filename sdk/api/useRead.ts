import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import type { AccountHeaders } from '../account/useActiveAccount';
import { queryClient } from './queryClient';
import { useHttpClient } from './useHttpClient';

type Read<Response, Data> = {
  key: readonly (string | undefined)[];
  path: string;
  headers?: AccountHeaders;
  enabled: boolean;
  /** May return undefined. */
  select?: (response: Response) => Data;
};

/** Loads a path of the API once for all components that use the key. */
export function useRead<Response, Data = Response>(read: Read<Response, Data>): UseQueryResult<Data> {
  const { httpClient } = useHttpClient();
  const { key, path, headers, enabled, select } = read;
  const queryFn = async () => (await httpClient.get<Response>(path, { headers })).data;
  return useQuery({ queryKey: key, queryFn, enabled, select }, queryClient);
}

import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import { isRecord } from '@/core/validation/untrustedData';
import { queryClient } from '../queryClient';
import { useHttpClient } from './useHttpClient';

type Read<Response, Data> = {
  key: readonly (string | undefined)[];
  path: string;
  headers?: Record<string, string>;
  enabled: boolean;
  /** May return undefined. If it throws, the read has failed. */
  parse: (response: Response) => Data;
};

/** Loads a path of the API once for all components that use the key. */
export function useRead<Response, Data>(read: Read<Response, Data>): UseQueryResult<Data> {
  const { httpClient } = useHttpClient();
  const { key, path, headers, enabled, parse } = read;
  return useQuery(
    {
      queryKey: key,
      // Wrapped, because the library takes undefined for a failure.
      queryFn: async () => ({ data: parse((await httpClient.get<Response>(path, { headers })).data) }),
      select: ({ data }) => data,
      enabled,
    },
    queryClient,
  );
}

/** For use in `parse`. A malformed list then fails the request, instead of the render of the screen that shows it. */
export function requireList<Item>(list: Item[]): Item[] {
  if (!Array.isArray(list) || !list.every(isRecord)) throw new Error('The response lacks its list');
  return list;
}

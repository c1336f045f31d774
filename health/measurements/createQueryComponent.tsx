import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { emptyPageCursor, fetchMoreForResult } from './fetchMoreForResult';

/** Skips pages without items, which the server sends when it has filtered out a whole page. */
function useFirstItems<Data, Variables extends OperationVariables>(
  result: useQuery.Result<Data, Variables>,
  path: string | undefined,
) {
  const { data, loading, fetchMore } = result;
  const [failedCursor, setFailedCursor] = useState<string>();
  const cursor = path === undefined || loading ? undefined : emptyPageCursor(data, path);
  const loadNext = useEffectEvent(() => {
    // The client reports the failure. The list then ends here instead of loading forever.
    if (path) fetchMoreForResult(data, fetchMore, loading, path)?.().catch(() => setFailedCursor(cursor));
  });
  useEffect(() => {
    if (cursor) loadNext();
  }, [cursor]);
  return cursor && cursor !== failedCursor ? { ...result, loading: true } : result;
}

type Props<Data, Variables extends OperationVariables> = Omit<
  useQuery.Options<Data, Variables>,
  'variables' | 'fetchPolicy' | 'pollInterval'
> & {
  variables?: Partial<Variables>;
  /** Asks the server even if the result is cached. */
  forceFetch?: boolean;
  children: (result: useQuery.Result<Data, Variables>) => ReactNode;
};

/** Builds a component that runs the query and passes the result to its children. */
export const createQueryComponent =
  <Data, Variables extends OperationVariables>(
    query: TypedDocumentNode<Data, Variables>,
    defaultVariables: Partial<Variables>,
    pollInterval?: number,
    /** To the paged list in the result, such as "patient.observationsConnection". */
    connectionPath?: string,
  ) =>
  ({ children, variables, forceFetch, ...options }: Props<Data, Variables>) => {
    const result = useQuery(query, {
      ...options,
      // A further page must not count as a new load, or a failed one would be requested forever.
      notifyOnNetworkStatusChange: false,
      variables: { ...defaultVariables, ...variables } as Variables,
      pollInterval,
      fetchPolicy: forceFetch ? 'cache-and-network' : undefined,
    });
    return children(useFirstItems(result, connectionPath));
  };

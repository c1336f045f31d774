import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { fetchMoreForResult, isEmptyPageBeforeOthers } from './fetchMoreForResult';

/** Skips pages without items, which the server sends when it has filtered out a whole page. */
function useFirstItems<Data, Variables extends OperationVariables>(
  result: useQuery.Result<Data, Variables>,
  path: string | undefined,
) {
  const { data, loading, fetchMore } = result;
  const [failure, setFailure] = useState<{ data: unknown }>();
  const isEmpty = path !== undefined && failure?.data !== data && isEmptyPageBeforeOthers(data, path);
  const loadNext = isEmpty ? fetchMoreForResult(data, fetchMore, loading, path) : undefined;
  const start = useEffectEvent(() => {
    // The client has reported the failure. Without this, the list would seem to load forever.
    loadNext?.().catch(() => setFailure({ data }));
  });
  const isLoadingNext = Boolean(loadNext);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the next page can be empty too
  useEffect(() => {
    if (isLoadingNext) start();
  }, [isLoadingNext, data]);
  return isLoadingNext ? { ...result, loading: true } : result;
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
      variables: { ...defaultVariables, ...variables } as Variables,
      pollInterval,
      fetchPolicy: forceFetch ? 'cache-and-network' : undefined,
    });
    return children(useFirstItems(result, connectionPath));
  };

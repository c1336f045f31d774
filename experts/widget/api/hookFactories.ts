/*
 * Turns a GraphQL document into a React Query hook for a query, a paged query or a mutation. The
 * outer call fixes the document, and the hook it returns takes what varies per component. All
 * three send through one shared function, which reports a failure to the widget's analytics before
 * passing it on.
 */
import type { TypedDocumentNode } from '@apollo/client';
import {
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
  type UseMutationOptions,
  type UseQueryOptions,
  useInfiniteQuery,
  useMutation,
  useQuery,
} from '@tanstack/react-query';
import { buildErrorData, useAnalyticsContext } from '../analytics';
import { useRequester, type WithAccount } from '../client';
import { queryClient } from './queryClient';

/** Returns a function that sends an operation and reports its failure. */
function useReportingRequest() {
  const request = useRequester();
  const { onAnalyticsEvent } = useAnalyticsContext();
  return async <Data, Variables>(
    failureMessage: string,
    document: TypedDocumentNode<Data, Variables>,
    variables: WithAccount<Variables>,
    retry = false,
  ) => {
    try {
      return (await request(document, variables, retry)).data;
    } catch (error) {
      onAnalyticsEvent(buildErrorData({ error, message: failureMessage }));
      // Thrown again so that React Query records a failure; without this a failed mutation would
      // count as a success.
      throw error;
    }
  };
}

const queryFailure = (key: QueryKey) => `Error running query for ${JSON.stringify(key)}`;

type QueryOptions<Data> = Omit<UseQueryOptions<Data>, 'queryKey' | 'queryFn'>;

export const makeQueryHook =
  <Data, Variables>(document: TypedDocumentNode<Data, Variables>) =>
  (key: QueryKey, variables: WithAccount<Variables>, options?: QueryOptions<Data>) => {
    const send = useReportingRequest();
    // The cache knows a query by its key alone, so the key must hold every variable that changes
    // the result. The spread comes first, so options can't replace the key or the function.
    return useQuery(
      { ...options, queryKey: key, queryFn: () => send(queryFailure(key), document, variables) },
      queryClient,
    );
  };

type Cursor = string | null | undefined;
type PageRequest = { first: number; after: Cursor };

/** `getNextPageParam` finds the next page's cursor in the last page. */
type PagedQueryOptions<Data> = Omit<
  UseInfiniteQueryOptions<Data, Error, InfiniteData<Data, Cursor>, QueryKey, Cursor>,
  'queryKey' | 'queryFn' | 'initialPageParam'
>;

export const makeInfiniteQueryHook =
  <Data, Variables>(
    document: TypedDocumentNode<Data, Variables>,
    pageVariables: (page: PageRequest) => Partial<Variables>,
    pageSize: number,
  ) =>
  (key: QueryKey, variables: WithAccount<Variables>, options: PagedQueryOptions<Data>) => {
    const send = useReportingRequest();
    return useInfiniteQuery(
      {
        ...options,
        queryKey: key,
        initialPageParam: undefined,
        // The first page has no cursor: with a pageSize of 20, pageVariables gets { first: 20,
        // after: undefined }, and later the cursor that getNextPageParam returned. Page variables
        // come last, so they win over the caller's.
        queryFn: ({ pageParam }) =>
          send(queryFailure(key), document, {
            ...variables,
            ...pageVariables({ first: pageSize, after: pageParam }),
          }),
      },
      queryClient,
    );
  };

type MutationOptions<Data, Variables> = {
  /** Sends a failed request again, so only for a write that the service may receive twice. */
  retry?: boolean;
  mutationConfig?: Omit<UseMutationOptions<Data, Error, WithAccount<Variables>>, 'mutationFn'>;
};

export const makeMutationHook =
  <Data, Variables>(document: TypedDocumentNode<Data, Variables>) =>
  (name: string, { retry, mutationConfig }: MutationOptions<Data, Variables> = {}) => {
    const send = useReportingRequest();
    return useMutation(
      {
        ...mutationConfig,
        // An omitted retry arrives as undefined, so the sending function's default of false
        // applies. The name serves only the failure message.
        mutationFn: (variables: WithAccount<Variables>) =>
          send(`Error running mutation for ${name}`, document, variables, retry),
      },
      queryClient,
    );
  };

import type { ApolloCache, ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { Unmasked } from '@apollo/client/masking';
import type { useQuery } from '@apollo/client/react';
import { type DocumentNode, Kind } from 'graphql';
import { queryHook } from '../hooks';
import { safeCacheUpdate } from './safeCacheUpdate';

const nameOf = ({ definitions }: DocumentNode) =>
  definitions.map((each) => each.kind === Kind.OPERATION_DEFINITION && each.name?.value).find(Boolean);

type HookOptions<Data, Variables extends OperationVariables> = Omit<
  useQuery.Base.Options<Data, Variables>,
  'variables'
> & { onCompleted?: (data: Data) => void };

/**
 * A query whose cached result is also updated by hand. The cache keeps one result for each combination of variables,
 * and an update with other variables than the screen's changes a list that nobody shows. So screens and updates only
 * name the subject, such as a circle's id, and `variablesFor` makes the variables for both.
 */
export function cachedQuery<Data, Variables extends OperationVariables, Subject = void>(
  query: TypedDocumentNode<Data, Variables>,
  variablesFor: (subject: Subject) => NoInfer<Variables>,
) {
  const useData = queryHook(query);
  const optionsFor = (subject: Subject) => ({ query, variables: variablesFor(subject) });

  return {
    optionsFor,

    useQuery: (subject: Subject, options?: HookOptions<Data, Variables>) =>
      useData({ ...options, variables: variablesFor(subject) }),

    /** Null if any field of the result is missing in the cache. */
    read: (cache: ApolloCache, subject: Subject) => cache.readQuery(optionsFor(subject)),

    /**
     * Loads the result from the server into the cache, which also updates the screens that show it. It doesn't join an
     * identical request in flight, which may have been sent before the write that the caller looks for.
     *
     * Resolves with the cached result without optimistic changes. While one of them waits for its response, Apollo's own
     * result lacks everything that was stored after it.
     */
    async reload(client: ApolloClient, subject: Subject) {
      // The variables can contain today's date, so don't make them again after the request.
      const options = optionsFor(subject);
      const context = { queryDeduplication: false, includesOwnChanges: true };
      await client.query({ ...options, fetchPolicy: 'network-only', context });
      return client.cache.readQuery(options);
    },

    /**
     * Does nothing if the result isn't cached: a screen that needs it will load it with the change. Never throws, so
     * that one failed update doesn't prevent the next. It reports the failure instead.
     */
    update: safeCacheUpdate(
      (cache: ApolloCache, subject: Subject, change: (data: Unmasked<Data>) => Unmasked<Data> | null | undefined) => {
        cache.updateQuery(optionsFor(subject), (data) => {
          if (data) return change(data);
          if (__DEV__) console.debug(`There is no cached ${nameOf(query)} to update for`, subject);
          return undefined;
        });
      },
    ),
  };
}

import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { usePaging } from '@/common/lists';
import { asRecord, asString } from '@/core/validation/untrustedData';
import { CurrentFastQuery, EducationContentQuery, GetPatientIdQuery, UserFastsQuery } from '@/graphql/sharedQueries';
import { FastingPillarFastsQueryDocument } from '../fasts/fasts.generated';

/** The items and the page info of the paged list at a path such as "patient.observationsConnection". */
function listAt(data: unknown, path: string) {
  const list = path.split('.').reduce<unknown>((value, name) => asRecord(value)?.[name], data);
  const { edges, pageInfo } = asRecord(list) ?? {};
  const { endCursor, hasNextPage } = asRecord(pageInfo) ?? {};
  return {
    items: Array.isArray(edges) ? edges : [],
    pageInfo: { endCursor: asString(endCursor), hasNextPage: hasNextPage === true },
  };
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
    /** The path of the paged list in the result, such as "patient.observationsConnection". */
    connectionPath?: string,
  ) =>
  ({ children, variables, forceFetch, ...options }: Props<Data, Variables>) => {
    const result = useQuery(query, {
      ...options,
      // Loading another page must not set `loading`.
      notifyOnNetworkStatusChange: false,
      variables: { ...defaultVariables, ...variables } as Variables,
      pollInterval,
      fetchPolicy: forceFetch ? 'cache-and-network' : undefined,
    });
    // The server can filter out all items of a page. `usePaging` then loads the next one, and that still counts as
    // loading.
    const list = usePaging(
      { ...result, fetchMore: (page) => result.fetchMore<Data, { after: string }>(page) },
      connectionPath === undefined ? {} : listAt(result.data, connectionPath),
    );
    const isSkipping =
      list.kind === 'ready' && !list.items.length && (list.nextPage === 'available' || list.nextPage === 'loading');
    return children(isSkipping ? { ...result, loading: true } : result);
  };

export const QueryCurrentFast = createQueryComponent(CurrentFastQuery, {});
export const QueryUserFasts = createQueryComponent(UserFastsQuery, {});
export const QueryEducationContent = createQueryComponent(EducationContentQuery, {});
export const QueryGetPatientId = createQueryComponent(GetPatientIdQuery, {});
export const QueryFastingPillarData = createQueryComponent(FastingPillarFastsQueryDocument, {});

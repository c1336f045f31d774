import type { OperationVariables } from '@apollo/client';
import type { useQuery } from '@apollo/client/react';
import { asRecord, asString } from '@/core/shared/readers';

/** The connection at a path such as "patient.observationsConnection". */
function connectionAt(data: unknown, path: string) {
  const connection = path.split('.').reduce<unknown>((value, name) => asRecord(value)?.[name], data);
  const { edges, pageInfo } = asRecord(connection) ?? {};
  const { endCursor, hasNextPage } = asRecord(pageInfo) ?? {};
  return { isEmpty: !Array.isArray(edges) || !edges.length, endCursor: asString(endCursor), hasNextPage };
}

/** The end of a page without items that isn't the last one. */
export function emptyPageCursor(data: unknown, path: string) {
  const { isEmpty, endCursor, hasNextPage } = connectionAt(data, path);
  return isEmpty && hasNextPage === true ? endCursor : undefined;
}

/** Returns a function that loads the next page, or nothing if there is none or the query is still loading. */
export function fetchMoreForResult<Data, Variables extends OperationVariables>(
  data: unknown,
  fetchMore: useQuery.Result<Data, Variables>['fetchMore'],
  loading: boolean,
  path: string,
) {
  const { endCursor } = connectionAt(data, path);
  if (!endCursor || loading) return undefined;
  // The list's cache policy joins the pages.
  return () => fetchMore<Data, { after: string }>({ variables: { after: endCursor } });
}

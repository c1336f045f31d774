import { ApolloLink } from '@apollo/client';
import { ServerError, ServerParseError } from '@apollo/client/errors';
import { BaseBatchHttpLink } from '@apollo/client/link/batch-http';
import { SetContextLink } from '@apollo/client/link/context';
import {
  catchError,
  defer,
  finalize,
  mergeMap,
  NEVER,
  type Observable,
  of,
  takeUntil,
  throwError,
  timeout,
} from 'rxjs';
import { APIConfig } from '@/core/config';
import { SessionEndedError } from '@/core/errors/SessionEndedError';
import { apiGraphQLURL, REQUEST_TIME_LIMIT, restApiClient } from '@/core/rest';
import { requestOwner } from '@/core/session';
import { sessionEndedObservable$ } from '@/core/store';
import { isInBackground } from '@/platform/device/appState';
import { ConnectionError } from '@/platform/device/connectionError';
import { uuidV4 } from '@/platform/device/crypto';
import { GraphQlEndpoint } from './context';

/** For debugging: logs the name of each operation. */
export const LoggerLink = (enabled = false) =>
  new ApolloLink((operation, forward) => {
    if (enabled) console.debug('GraphQL', operation.operationName);
    return forward(operation);
  });

const sessionEnded$ = sessionEndedObservable$.pipe(mergeMap(() => throwError(() => new SessionEndedError())));

/**
 * Cancels an operation, wherever it is in the link chain, when its user signs out. A query is also cancelled when the
 * session expires, because the cache is cleared then. A mutation waits in case the same user signs in again.
 */
export const sessionLink = new ApolloLink((operation, forward) =>
  defer(() => forward(operation)).pipe(
    takeUntil(requestOwner()),
    takeUntil(operation.operationType === 'mutation' ? NEVER : sessionEnded$),
  ),
);

/**
 * A mutation updates the cache itself. The response to a query that was under way at the same time can lack the change,
 * and would undo it: a new post would disappear from its list. That includes a mutation that fails, because the server
 * can have stored it.
 */
export function ownChangesLink() {
  let changes = 0;
  return new ApolloLink((operation, forward) => {
    if (operation.operationType === 'mutation') return forward(operation).pipe(finalize(() => void changes++));
    if (!operation.getContext().includesOwnChanges) return forward(operation);
    const load = (): Observable<ApolloLink.Result> => {
      const before = changes;
      return forward(operation).pipe(mergeMap((result) => (changes > before ? load() : of(result))));
    };
    return load();
  });
}

/** Retries an operation once after a 401. The second response is final. */
export const retryLink = () =>
  new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      catchError((failure) => {
        if (!ServerError.is(failure) || failure.statusCode !== 401) return throwError(() => failure);
        void restApiClient.gqlRequestFailed(operation.getContext().headers?.Authorization);
        operation.setContext(({ headers: { Authorization: _, ...headers } = {} }) => ({
          headers,
          response: undefined,
        }));
        return forward(operation);
      }),
    ),
  );

/** Adds the headers that REST requests have too, and waits for the token like them. */
export const headersLink = () =>
  new SetContextLink(async ({ headers, owningAccountId }) => {
    const common = await restApiClient.graphqlOperationHeaders();
    return { headers: { ...headers, ...common, ...(owningAccountId && { 'Norvale-Account': owningAccountId }) } };
  });

export const queryURLLink = new ApolloLink((operation, forward) => {
  const { endPoint } = operation.getContext();
  if (endPoint === GraphQlEndpoint.Marketplace)
    operation.setContext({ uri: APIConfig.marketplacePublicURL, credentials: 'omit' });
  else if (endPoint === GraphQlEndpoint.MarketplaceAuthed)
    operation.setContext({ uri: APIConfig.marketplaceAuthedURL });
  else operation.setContext({ uri: apiGraphQLURL });
  return forward(operation);
});

/** Also reads the body, because the connection can break after the headers have arrived. */
async function fetchWhole(url: RequestInfo | URL, request?: RequestInit) {
  try {
    const response = await fetch(url, request);
    const body = await response.text();
    return Object.assign(response, { text: async () => body });
  } catch (failure) {
    throw new ConnectionError(failure);
  }
}

export const timeLimitLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(timeout({ first: REQUEST_TIME_LIMIT, with: () => throwError(() => new ConnectionError()) })),
);

/** If the connection breaks while a response arrives, Android passes on what it has as if it were all. */
export const brokenResponseLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    catchError((failure) => {
      throw ServerParseError.is(failure) ? new ConnectionError(failure) : failure;
    }),
  ),
);

/** One request has one set of headers, so operations of different accounts never share a batch. */
export function batchKey(operation: ApolloLink.Operation): string {
  const { noBatch, uri, owningAccountId = '' } = operation.getContext();
  return noBatch ? uuidV4() : `${uri}preserve${owningAccountId}`;
}

const httpLink = (batchMax?: number) =>
  new BaseBatchHttpLink({
    batchKey,
    batchMax,
    credentials: 'include',
    fetch: fetchWhole,
    // With Apollo's default, `application/graphql-response+json`, a 401 would be treated as a GraphQL result.
    headers: { accept: 'application/json' },
  });

/**
 * The queries of a screen share a request, which is sent by a timer. Android fires no timer while the app is in the
 * background, and the system may end it there. So mutations and queries with `noBatch` don't wait for others, and in the
 * background nothing does.
 */
export const batchLink = () =>
  ApolloLink.split(
    (operation) =>
      operation.operationType === 'mutation' || Boolean(operation.getContext().noBatch) || isInBackground(),
    httpLink(1),
    httpLink(),
  );

import { ApolloLink } from '@apollo/client';
import { type GraphQLFormattedError, print } from 'graphql';
import { tap } from 'rxjs';
import { failureParts } from '@/core/errors/failureParts';
import { errorClient, reducedFailure } from '@/core/monitoring';
import { getAuthUserId } from '@/core/store';
import { tokenClaims } from '@/platform/device/crypto';

export type OperationFailure = {
  operation: ApolloLink.Operation;
  networkError?: unknown;
  graphQLErrors?: readonly GraphQLFormattedError[] | undefined;
};

/** The details of an operation that are safe to report: never its variables or its token. */
export function operationDetails(operation: ApolloLink.Operation) {
  const { headers = {}, response } = operation.getContext();
  return {
    operationName: operation.operationName,
    request: {
      userId: getAuthUserId() || '<NONE>',
      correlationId: headers['Norvale-Correlation-Id'] ?? '',
      systemTimeOfRequest: headers['Norvale-Device-System-Time'] ?? '',
      ...claimsOf(headers.Authorization),
    },
    response: { status: response?.status ?? '', headers: response ? readableHeaders(response.headers) : '' },
  };
}

const readableHeaders = (headers: Headers) =>
  Object.fromEntries([...headers].filter(([name]) => name !== 'set-cookie'));

function claimsOf(authorization: string | undefined) {
  try {
    return authorization && tokenClaims(authorization);
  } catch {
    return undefined; // Send the report without them if they can't be parsed.
  }
}

/** Server errors can echo the request's values, so anything that may be personal data is masked. */
export const sanitizeGraphQLError = (message: string) =>
  message
    .replace(/"(?:\\.|[^"\\])*"|(?<!\w)'[^']*'(?!\w)|`[^`]*`/g, '<text>')
    .replace(/[^\s@<>]+@[^\s@<>]+/g, '<e-mail>')
    .replace(/[\da-f]{8}(?:-[\da-f]{4}){3}-[\da-f]{12}/gi, '<id>')
    .replace(/\d+(?:[.,]\d+)*/g, '<number>');

export function onApolloError({ operation, networkError, graphQLErrors }: OperationFailure): void {
  const { operationName, request, response } = operationDetails(operation);
  if (networkError)
    errorClient.notify(networkError, (report) => {
      report.addMetadata('request', request);
      report.addMetadata('response', response);
    });
  if (graphQLErrors)
    errorClient.notify(new Error(`${operationName} operation failed`), (report) => {
      report.groupingHash = operationName;
      report.addMetadata('request', request);
      report.addMetadata('response', response);
      report.addMetadata('graphql', {
        operation: print(operation.query),
        errors: graphQLErrors.map(({ message, path, extensions }) => ({
          message: sanitizeGraphQLError(message),
          path,
          code: extensions?.code,
        })),
      });
    });
}

/** Reports failed operations. The caller receives the failure unchanged, even if the reporter throws. */
export function reportLink(onError: (failure: OperationFailure) => void) {
  const report = (failure: OperationFailure) => {
    try {
      onError(failure);
    } catch (ownFailure) {
      console.error('The report of a failed operation failed', reducedFailure(ownFailure));
    }
  };
  return new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      tap({
        next: (result) => {
          if ('errors' in result && result.errors) report({ operation, graphQLErrors: result.errors });
        },
        error: (failure) => report({ operation, ...failureParts(failure) }),
      }),
    ),
  );
}

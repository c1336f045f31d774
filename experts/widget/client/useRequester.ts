/*
 * Combines the environment's host and version with the session id, so that callers pass just an
 * operation, its variables and whether to retry.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { useCallback } from 'react';
import { useEnvironment } from './environment';
import { request, type WithAccount } from './request';
import { useSession } from './session';

/** Returns a function that sends an operation to the current environment. */
export function useRequester() {
  const { targetApiHost, widgetVersion, widgetHash } = useEnvironment();
  const sessionId = useSession();
  // The function keeps its identity until a host, version or session changes, which is what lets
  // `useApi` keep its calls.
  return useCallback(
    <Data, Variables>(document: TypedDocumentNode<Data, Variables>, variables: WithAccount<Variables>, retry = true) =>
      request({
        apiHost: targetApiHost,
        version: `${widgetVersion} (${widgetHash})`,
        sessionId,
        document,
        variables,
        retry,
      }),
    [targetApiHost, widgetVersion, widgetHash, sessionId],
  );
}

export type Requester = ReturnType<typeof useRequester>;

import type { DefaultContext } from '@apollo/client';

/**
 * The options of a screen's query that shows what is cached at once, and loads it again each time the screen opens.
 * Afterwards the screen follows the cache, without further requests.
 */
export const reloadOnOpen = (context?: DefaultContext) =>
  ({
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    context: { ...context, includesOwnChanges: true },
  }) as const;

import type { DefaultContext } from '@apollo/client';

/**
 * The options of a screen's query that shows what is cached at once, and loads it again each time the screen opens, even
 * if it has stayed mounted.
 *
 * Don't add a `nextFetchPolicy` of "cache-first": the screen would ignore cache updates, such as the user's own new post,
 * until it has loaded.
 */
export const reloadOnOpen = (context?: DefaultContext) =>
  ({
    fetchPolicy: 'cache-and-network',
    context: { ...context, includesOwnChanges: true },
  }) as const;

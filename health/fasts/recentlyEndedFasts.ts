/**
 * The fasts that were ended on this device since the app started. The server can still report one of them as running,
 * because the request that ends it is on its way.
 */
const recentlyEndedFasts = new Set<string>();

export const markFastAsRecentlyEnded = (fastId: string) => void recentlyEndedFasts.add(fastId);

/** Call it when the request that ends a fast has failed. */
export const unmarkFastAsRecentlyEnded = (fastId: string) => void recentlyEndedFasts.delete(fastId);

export const wasRecentlyEnded = (fastId: string) => recentlyEndedFasts.has(fastId);

/**
 * The fasts that were ended on this device since the app started. The server can still report one of them as running,
 * because the request that ends it is on its way.
 */
const recentlyEndedFasts = new Set<string>();

export const markFastAsRecentlyEnded = (fastId: string) => void recentlyEndedFasts.add(fastId);

export const wasRecentlyEnded = (fastId: string) => recentlyEndedFasts.has(fastId);

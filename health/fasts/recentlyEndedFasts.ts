/**
 * The fasts that were ended on this device since the app started. The server can still report one of them as running,
 * because its end is on the way.
 */
const recentlyEndedFasts = new Set<string>();

export const markFastAsRecentlyEnded = (fastId: string) => void recentlyEndedFasts.add(fastId);

export const wasRecentlyEnded = (fastId: string) => recentlyEndedFasts.has(fastId);

const DAY = 86_400_000;

/** A backfill covers the last 30 days. */
export const backfillStart = (now = new Date()) => new Date(now.getTime() - 30 * DAY);

/** A regular sync starts when the integration was turned on, but no earlier than midnight UTC seven days ago. */
export function regularSyncStart(syncBeginTimestamp: string, now = new Date()) {
  const limit = (Math.floor(now.getTime() / DAY) - 7) * DAY;
  return Date.parse(syncBeginTimestamp) >= limit ? syncBeginTimestamp : new Date(limit).toISOString();
}

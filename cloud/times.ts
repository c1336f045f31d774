/** In milliseconds. */
export const minute = 60_000;
export const hour = 60 * minute;
export const day = 24 * hour;

/** Calendar days in local time. */
export function daysBetween(from: Date, to: Date) {
  const midnight = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());
  return (midnight(to) - midnight(from)) / day;
}

/** The calendar date in UTC, as "yyyy-MM-dd". */
export const dateOf = (time: number) => new Date(time).toISOString().slice(0, 10);

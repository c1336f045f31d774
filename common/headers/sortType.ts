/** The sort orders of a circle's leaderboard. */
export const SortType = {
  Daily: 'daily',
  Weekly: 'weekly',
  Average: 'average',
  Total: 'total',
  Fast: 'fast',
} as const;
export type SortType = (typeof SortType)[keyof typeof SortType];

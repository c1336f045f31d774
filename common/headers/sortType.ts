/** The orders of a circle's leaderboard. */
export enum SortType {
  Daily = 'daily',
  Weekly = 'weekly',
  Average = 'average',
  Total = 'total',
  Fast = 'fast',
}

/*
 * Builds a user's fasts: a running one that has no end and the id suffix 0, and finished ones
 * numbered from 1, going back in time from the evening before last.
 */
import type { Fast } from '../rows';
import { hour } from '../times';

const goalDuration = 16 * 3600;

export const runningFast = (userId: string, start: number): Fast => ({
  id: `${userId}-fast-0`,
  userId,
  start: new Date(start).toISOString(),
  end: null,
  goalDuration,
});

/** Nightly fasts of the past weeks, and one that is running since last evening. */
export function nightlyFasts(userId: string, now: Date, nights = 28): Fast[] {
  const evening = (ago: number) => new Date(now.getFullYear(), now.getMonth(), now.getDate() - ago, 19, 30).getTime();
  const past = Array.from({ length: nights }, (_, index): Fast => {
    const start = evening(index + 2) + (index % 3) * 0.5 * hour;
    // Between 13 and 16 hours, in half-hour steps: index 1 gives 5 % 7 / 2 = 2.5, so 15.5 hours.
    const end = start + (13 + ((index * 5) % 7) / 2) * hour;
    return {
      id: `${userId}-fast-${index + 1}`,
      userId,
      start: new Date(start).toISOString(),
      end: new Date(end).toISOString(),
      goalDuration,
    };
  });
  return [runningFast(userId, Math.min(evening(1), now.getTime() - hour)), ...past];
}

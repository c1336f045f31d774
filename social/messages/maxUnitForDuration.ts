/*
 * Reduces a duration to its largest non-zero unit, with seconds as the fallback when everything
 * from years to minutes is zero or absent.
 */
import type { Duration } from 'date-fns';

const units = ['year', 'month', 'day', 'hour', 'minute'] as const;

export function maxUnitForDuration(duration: Duration) {
  const unit = units.find((each) => duration[`${each}s`]) ?? 'second';
  return { unit, value: duration[`${unit}s`] ?? 0 } as const;
}

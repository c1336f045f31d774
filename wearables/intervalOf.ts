/*
 * Extracts a sample's start and end, both undefined if it has no interval.
 */
import type { HealthKitSample } from '@/platform/device/healthStoreTypes';

export function intervalOf({ body }: HealthKitSample) {
  const { start_date_time: start, end_date_time: end } = body?.effective_time_frame?.time_interval ?? {};
  return { start, end };
}

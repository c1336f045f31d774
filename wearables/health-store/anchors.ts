import { createTaskQueue } from '@/core/async';
import { ZQWearablesSync } from '@/platform/device/healthStore';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { WearableReadResult } from '../WearablesSync';

/** One of HealthKit's read positions. */
export type Anchors = {
  read(start: string, types: string[]): Promise<WearableReadResult[]>;
  /** Runs `readAndPost`, and commits if it succeeds. */
  commitAfter<Result>(readAndPost: () => Promise<Result>): Promise<Result>;
};

const SAMPLES_PER_READ = 25;
const BACKFILL_KEY = 'backfill';

/**
 * A commit covers the last read, whoever made it, so overlapping syncs could commit samples that haven't been posted.
 * The queue is module state because a sync outlives its provider when the session expires and the user signs in again.
 */
function oneAtATime(commit: () => Promise<void>): Anchors['commitAfter'] {
  let inTurn = createTaskQueue();
  resetBeforeTest(() => {
    inTurn = createTaskQueue();
  });
  return (readAndPost) =>
    inTurn(async () => {
      const result = await readAndPost();
      await commit();
      return result;
    });
}

export const defaultAnchors: Anchors = {
  read: (start, types) => ZQWearablesSync.getNewLimitedHealthKitData(start, types, {}, SAMPLES_PER_READ),
  commitAfter: oneAtATime(() => ZQWearablesSync.commitLastHealthKitAnchors()),
};

export const backfillAnchors: Anchors = {
  read: (start, types) =>
    ZQWearablesSync.getNewLimitedHealthKitDataForQueryKey(BACKFILL_KEY, start, types, {}, SAMPLES_PER_READ),
  commitAfter: oneAtATime(() => ZQWearablesSync.commitLastHealthKitAnchorsForQueryKey(BACKFILL_KEY)),
};

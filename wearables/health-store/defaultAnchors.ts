import { ZQWearablesSync } from '@/platform/device/healthStore';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';

let queue: Promise<unknown> = Promise.resolve();

resetBeforeTest(() => {
  queue = Promise.resolve();
});

/**
 * Runs `readAndPost` and then commits HealthKit's default anchors, one caller at a time. A commit covers the last read,
 * whoever made it, so overlapping syncs could commit samples that haven't been posted.
 */
export function withDefaultAnchors<Result>(readAndPost: () => Promise<Result>) {
  const turn = queue.then(async () => {
    const result = await readAndPost();
    await ZQWearablesSync.commitLastHealthKitAnchors();
    return result;
  });
  // A failure goes to its own caller, and must not stop those who wait.
  queue = Promise.allSettled([turn]).then(() => undefined);
  return turn;
}
